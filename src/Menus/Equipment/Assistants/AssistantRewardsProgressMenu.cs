using System.Collections;
using Art.Theme;
using Client.Ui.Equipment;
using Client.Ui.Roads;
using Client.Ui.Views.Equipment;
using Common.Helpers;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.AssistantRewardsProgressMenu;

/// <summary>The road of one assistant's rewards.</summary>
[Original("Prefabs/Menus/AssistantRewardsProgressMenu")]
public sealed class AssistantRewardsProgressMenu : BaseMenu, IMenu<AssistantRewardsProgressMenu.Context>
{
    private const string PointsIcon = "heart";
    private const float FillProgressBarDuration = 2;
    private const float ScrollToRewardDuration = 1.25f;
    private const float SideWidth = 520;
    private const float SideHeight = 904;
    private const float RoadScale = 1.4f;

    private Image _assistantIcon;
    private Text _title;
    private SceneObject _inProgressHeader;
    private SceneObject _maxLevelHeader;
    private SceneObject _finalCongratsWidget;
    private ProgressRoad _road;
    private GoodSlot _goodPrefab;

    public ProgressRoad road => _road;

    /// <summary>One for each stage; each refresh makes new ones.</summary>
    public IReadOnlyList<RoadStop> stops { get; private set; } = [];

    /// <summary>Opens at the points of the view.</summary>
    public void Prepare(Context context)
    {
        Refresh(context);
        _road.CenterOnPoints(context.assistantView.baseState.points);
    }

    /// <summary>Stays where it is scrolled to.</summary>
    public void Refresh(Context context)
    {
        var state = context.assistantView.baseState;
        (_assistantIcon.sprite, _title.text) = (state.assistantIcon, state.assistantFullName);
        var isDone = state is AssistantView.AvailableState { progressState: AssistantProgressState.MaxPointsReached };
        _inProgressHeader.SetActive(state is AssistantView.AvailableState { progressState: AssistantProgressState.Default });
        _maxLevelHeader.SetActive(isDone);
        _finalCongratsWidget.SetActive(isDone);

        stops = [.. state.rewardViews.Select(CreateStop)];
        var target = FindTarget();
        _road.Fill(stops, target < 0 ? [] : [new(target, stops[target].look == RewardLook.ReadyToCollect ? "gift" : PointsIcon)]);
        _road.SetProgress(state.points);
    }

    public IAsyncOperation ShowProgressAnimation(int startPoints, int targetPoints, Pace pace)
        => this.StartOperation(_road.Advance(startPoints, targetPoints, FillProgressBarDuration, pace));

    public IAsyncOperation ScrollToFirstUnclaimedReward(Pace pace) => this.StartOperation(ScrollProcess(pace));

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare(new(EquipmentExamples.assistant));
    }

    protected override Node Build()
    {
        Original(static () => new GoodSlot(Palette.violet, PointsIcon), out _goodPrefab);
        return LobbyScreen(
            Panel(
                    PictureField(Rarity.Premium, Box().Size(480, 480).As(out _assistantIcon)).Align(Anchor.Bottom).Flex(1, 1),
                    Text("", Title).Style(Centered, Wrapped).As(out _title),
                    Text("AssistantProgressHint", Body).Style(Centered).As(out _inProgressHeader),
                    Row(Icon("crown", 56), Text("OnboardingDoneTitle", Heading)).Spacing(Space.Snug).As(out _maxLevelHeader),
                    Text("AssistantProgressDone", Body).Style(Centered).As(out _finalCongratsWidget))
                .Stretch().Padding(Space.Row, Space.Row, Space.Row, Space.Cards).Spacing(Space.Row).At(Anchor.Left).Size(SideWidth, SideHeight),
            Box(New(static () => new ProgressRoad(PointsIcon), out _road)
                    .Anchor(0, .5f, 1 / RoadScale, .5f).Pivot(0, .5f).Height(RoadSlot.Height + Space.Wide).Scale(RoadScale))
                .Fill(SideWidth, 0, -Space.Margin));
    }

    private static RewardLook GetLook(BaseAssistantStageView.State rewardState) => rewardState switch
    {
        BaseAssistantStageView.State.Locked or BaseAssistantStageView.State.Unlocked => RewardLook.Locked,
        BaseAssistantStageView.State.ReadyToCollect => RewardLook.ReadyToCollect,
        BaseAssistantStageView.State.Collected => RewardLook.Collected,
        _ => throw new ArgumentOutOfRangeException(nameof(rewardState)),
    };

    /// <summary>An assistant begins at level 1, so the first stage is level 2.</summary>
    private RoadStop CreateStop(BaseAssistantStageView stage, int index)
        => _road.CreateStop(_goodPrefab, index + 2, stage.pointsToUnlock, GetLook(stage.state), slot => slot.Fill(((GoodAssistantStageView)stage).goodView));

    /// <summary>The first reward that waits, else the last that was taken; -1 without either.</summary>
    private int FindTarget()
    {
        var looks = stops.Select(stop => stop.look).ToList();
        return looks.IndexOf(RewardLook.ReadyToCollect) is >= 0 and var ready ? ready : looks.LastIndexOf(RewardLook.Collected);
    }

    private IEnumerator ScrollProcess(Pace pace)
    {
        if (FindTarget() is >= 0 and var target)
            yield return _road.ScrollTo(target, pace, seconds: ScrollToRewardDuration);
    }

    public sealed record Context(AssistantView assistantView);
}
