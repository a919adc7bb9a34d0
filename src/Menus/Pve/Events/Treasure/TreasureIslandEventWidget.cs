using System.Collections;
using Art.Episodes;
using Art.Theme;
using Client.StaticContainers;
using Client.Ui.Pve.Events;
using Client.Ui.Roads;
using Client.Ui.ToolTips;
using Client.Ui.Views.Pve.Events.RewardLine;
using Common.Ui.Buttons;
using Common.CancellationToken;
using Orvex;
using Ui.Templates;
using static Client.Ui.Pve.PveParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.Treasure;

[Original("Prefabs/Menus/PveTreasureEventMenu")]
public sealed class PveTreasureEventMenu : BaseEventMenu<TreasureIslandEventWidget>;

[Original("Prefabs/Pve/TreasureIsland/Preview")]
public sealed class TreasurePreviewWidget() : RewardLinePreviewWidget(treasureColor, "boat", "PveTreasureTitle")
{
    private Text _nextRewardRewardNumber;

    public override IEnumerator AddProgress(int newPoints, ICancellationToken token)
    {
        SoundsConfigContainer.PlayUi(sounds => sounds.tokensIntoButtonSoundName);
        return base.AddProgress(newPoints, token);
    }

    protected override void ShowNextReward(BaseRunningState view) => _nextRewardRewardNumber.text = $"{view.progressView.nextStageProgress.stageIndex + 1}";

    protected override Node BuildNextReward() =>
        Box(Icon("chest ruby", 80), Ball(Palette.azure, 40, out _nextRewardRewardNumber).At(Anchor.BottomRight, Space.Snug)).Size(80, 80);
}

[Original("Prefabs/Pve/TreasureIsland/Info")]
public sealed class TreasureIslandEventInfoWidget() : EventInfoWidget("PveTreasure", Palette.azure, "goal any ball", "boat", "chest ruby");

/// <summary>A boat on its way past three islands, each with a chest.</summary>
[Original("Prefabs/Pve/TreasureIsland/Event")]
public sealed class TreasureIslandEventWidget : BaseEventWidget
{
    private TreasureIslandAnimationsWidget _animationsWidget;
    private RewardWidget[] _rewardWidgets;
    private UiInputClickRegistrator _skipClick;

    public IReadOnlyList<RewardWidget> rewardWidgets => _rewardWidgets;
    public TreasureIslandAnimationsWidget animationsWidget => _animationsWidget;

    public override void Prepare(BaseRunningState view)
    {
        _animationsWidget.Reset(GetBoatPosition(view, view.progressView.currentPointsPositiveProgressOnProgress));
        Refresh(view);
    }

    public override void Refresh(BaseRunningState view)
    {
        base.Refresh(view);
        foreach (var reward in view.rewardViews)
            ShowReward(reward, reward.stateProgress);
    }

    /// <summary>The islands come up, and the boat sails as far as the new points take it. A click skips the show.</summary>
    public IEnumerator PlayStateAnimation(BaseRunningState view, ICancellationToken backToken)
    {
        using var pace = Pace.Start(_skipClick, backToken);
        yield return _animationsWidget.PlayMapStart(pace);
        var (seen, points) = (view.progressView.currentPointsPositiveProgressOnProgress, view.progressView.points);
        if (seen != points)
            yield return _animationsWidget.PlayBoatPath(
                GetBoatPosition(view, seen), GetBoatPosition(view, points), index => OnChestReached(view.rewardViews[index]), pace);
    }

    public override void ShowExample()
    {
        Prepare(PveExamples.RewardLine(12, 4, 10, 18));
        StartProcedure(_animationsWidget.PlayMapStart(Pace.calm));
    }

    protected override Node Build()
    {
        var island = New(out _animationsWidget).At(Anchor.Center);
        island.Add(Many(3, static index => new RewardWidget(index), out _rewardWidgets));
        foreach (var (index, reward) in _rewardWidgets.Index())
            _animationsWidget.ShowAtStart(new Node(reward.sceneObject), index);
        return Box(
            island,
            TopShade(),
            StageProgress(treasureColor, "boat", "PveTreasureStage", "PveTreasureToolTip", Direction.Up).At(Anchor.BottomRight, -Space.Margin, Space.Margin),
            ClickArea().Name("Skip").Active(false).As(out _skipClick),
            Header("PveTreasureTitle")).Fill().On(EventPictures.sea);
    }

    /// <summary>From 0 at the start; each chest is one further.</summary>
    private static float GetBoatPosition(BaseRunningState view, int points) => view.rewardViews
        .Select((reward, index) => (lower: index == 0 ? 0 : view.rewardViews[index - 1].unlockPoints, upper: reward.unlockPoints))
        .Sum(stage => Math.Clamp((float)(points - stage.lower) / (stage.upper - stage.lower), 0, 1));

    private void OnChestReached(RewardView reward)
    {
        // a boat that sets out from a chest passes it once more
        if (reward.stateProgress != RewardView.State.NotReached)
            return;
        SoundsConfigContainer.PlayUi(sounds => sounds.treasureIslandsRewardSoundName);
        ShowReward(reward, reward.state);
    }

    private void ShowReward(RewardView reward, RewardView.State state)
    {
        _rewardWidgets[reward.stageIndex].Refresh(reward.unlockPoints, state);
        _animationsWidget.SetRewardState(reward.stageIndex, state);
    }
}

/// <summary>What can be clicked and read at one chest.</summary>
public sealed class RewardWidget(int index) : KelvoBehavior
{
    private UiInputClickRegistrator _rewardInfoClickRegistrator;
    private UiInputClickRegistrator _rewardCollectClickRegistrator;
    private SceneObject _rewardCollectedGo;
    private SceneObject _pointsGo;
    private Text _pointsText;

    public IClickRegistrator rewardInfoClickRegistrator => _rewardInfoClickRegistrator;
    public IClickRegistrator rewardCollectClickRegistrator => _rewardCollectClickRegistrator;
    public GoodToolTipSetup rewardToolTipSetup { get; private set; }

    public void Refresh(int unlockPoints, RewardView.State state)
    {
        _pointsText.text = $"{unlockPoints}";
        _pointsGo.SetActive(state == RewardView.State.NotReached);
        _rewardCollectClickRegistrator.sceneObject.SetActive(state == RewardView.State.ReadyToCollect);
        _rewardCollectedGo.SetActive(state == RewardView.State.Collected);
    }

    protected override Node Build()
    {
        var place = TreasureIslandAnimationsWidget.GetChestPlace(index);
        var chest = ClickArea().As(out _rewardInfoClickRegistrator);
        rewardToolTipSetup = new(chest.rect, Direction.Down);
        return Box(chest, Stack(
                Amount("boat", out _pointsText, RowNumber).On(new Paper(Corner.Price, false), true).Padding(Space.Row, 0).Height(52).As(out _pointsGo),
                Button(Receive, "RewardClaim").With<Popping>().As(out _rewardCollectClickRegistrator),
                Check(52).As(out _rewardCollectedGo)).At(Anchor.Top, 0, 76).Size(200, 70))
            .At(Anchor.Center, place.X, place.Y).Size(TreasureIslandAnimationsWidget.ChestSize, TreasureIslandAnimationsWidget.ChestSize);
    }
}
