using System.Collections;
using System.Numerics;
using Art.Theme;
using Client.StaticContainers;
using Client.Ui.Roads;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Rewards.CuesCollectionProgression;
using Common.Helpers;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.RewardsScreen.CuesCollectionProgression;

/// <summary>The cue collection: the player's rank with its bonuses, above the road of stages.</summary>
public sealed class MainWidget : KelvoBehavior
{
    public const float ScrollDelay = .5f;

    internal const string PointsIcon = "cue";

    private const float FillProgressBarDuration = 1;
    private const float ParameterTrailsFlyingDuration = 1;
    private const float ParameterCountingDuration = 1;
    private const float ShowFrameWindowDelay = 1;
    private const float PanelHeight = 120;

    private RankPanelWidget _rankPanel;
    private ProgressRoad _road;
    private UiInputClickRegistrator _infoClickRegistrator;
    private GoodSlot _goodPrefab;
    private RankRewardCardWidget _rankPrefab;
    private Trail _trailPrefab;
    private StageView[] _stages = [];

    public RankPanelWidget rankPanel => _rankPanel;
    public ProgressRoad road => _road;
    public IClickRegistrator infoClickRegistrator => _infoClickRegistrator;
    public IReadOnlyList<RoadStop> stageWidgets { get; private set; } = [];

    public void Prepare(CuesCollectionProgressionView view)
    {
        Fill(view);
        _road.CenterOnPoints(view.stagesPanel.currentPoints);
    }

    public void Fill(CuesCollectionProgressionView view)
    {
        _rankPanel.Fill(view.rankPanel);
        RefreshStagesPanel(view.stagesPanel.stagesList);
        _road.SetProgress(view.stagesPanel.currentPoints);
    }

    /// <summary>The bar stays as it is.</summary>
    public void RefreshStagesPanel(StagesListView list)
    {
        _stages = list.stages;
        _road.Fill(stageWidgets = [.. _stages.Select(CreateStop)], [.. list.navigation.sortedToolTips.Select(ToLandmark)]);
    }

    /// <summary>Goods are unlocked on the way; a rank waits for its own animation.</summary>
    public IAsyncOperation StartApplyProgressAnimation(int startPoints, int endPoints, Pace pace)
        => this.StartOperation(_road.Move(startPoints, endPoints, FillProgressBarDuration, pace, MathF.Ceiling, index =>
        {
            if (_stages[index].rewardView is not CuesCollectionRankGoodView)
                _rankPanel.SetLevel(_stages[index].stageLevelNumber);
        }));

    public IAsyncOperation StartApplyRankAnimation(int stageIndex, Pace pace)
    {
        _road.ForceRebuildLayout();
        var stop = stageWidgets[stageIndex];
        var card = stop.widget as RankRewardCardWidget ?? throw new Exception("Failed to play unlock stage animation: stageWidget is null");
        stop.TurnTo(RewardLook.Reached, pace);
        SoundsConfigContainer.Play(static sounds => sounds.cuesCollectionRankStageUnlockSoundName);
        return this.StartOperation(ApplyRank(stop, card, pace));
    }

    protected override Node Build()
    {
        Original(static () => new GoodSlot(Palette.azure, PointsIcon), out _goodPrefab);
        Original(out _rankPrefab);
        Original(out _trailPrefab);
        return Box(
            RoundButton(OnDark, "info").At(Anchor.TopRight).As(out _infoClickRegistrator),
            Box(New(out _rankPanel).Anchor(0, 1, 1, 1).Pivot(.5f, 1).Height(PanelHeight),
                New(static () => new ProgressRoad(PointsIcon), out _road).Fill(-Space.Margin, PanelHeight + Space.Row, -Space.Margin, -Space.Margin))
                .Anchor(0, .5f, 1, .5f).Pivot(.5f, .562f).Height(804));
    }

    private static RoadLandmark ToLandmark(StagesNavigationView.BaseToolTip toolTip) => new(
        toolTip.targetStageIndex,
        toolTip switch
        {
            StagesNavigationView.FirstUnclaimedToolTip => "gift",
            StagesNavigationView.FirstLockedRankToolTip => "crown",
            _ => PointsIcon,
        },
        (toolTip as StagesNavigationView.BaseTitledToolTip)?.titleText ?? "");

    private RoadStop CreateStop(StageView stage)
    {
        var isLocked = stage.rewardState == StageView.RewardState.Locked;
        if (stage.rewardView is not CuesCollectionRankGoodView rank)
            return Stop(_goodPrefab, stage.rewardState == StageView.RewardState.Collected ? RewardLook.Collected : RewardLook.ReadyToCollect,
                slot => slot.Fill(stage.rewardView));
        var stop = Stop(_rankPrefab, RewardLook.Reached, slot => slot.Fill(rank));
        stop.unlockedLook = RewardLook.Locked;
        return stop;

        RoadStop Stop<T>(T prefab, RewardLook look, Action<T> fill) where T : RoadSlot
            => _road.CreateStop(prefab, stage.stageLevelNumber, stage.pointsToUnlock, isLocked ? RewardLook.Locked : look, fill);
    }

    private IEnumerator ApplyRank(RoadStop stop, RankRewardCardWidget card, Pace pace)
    {
        var flights = card.parameters.Zip(_rankPanel.parameters).Where(static pair => pair.First.highlighted)
            .Select(pair => (start: pair.First.GetValueWorldPosition(), from: pair.Second.formattedValue, to: pair.First.formattedValue,
                end: pair.Second, trail: _trailPrefab.Instantiate(transform))).ToArray();
        yield return pace.Play(ParameterTrailsFlyingDuration, progress =>
        {
            foreach (var flight in flights)
            {
                var way = flight.end.GetValueWorldPosition() - flight.start;
                flight.trail.MoveTo(flight.start + way * progress + new Vector3(way.Y, -way.X, 0) * progress * (1 - progress));
            }
        });
        foreach (var flight in flights)
        {
            flight.trail.Fade();
            flight.end.PlayUpgradeEffect();
        }
        yield return pace.Play(ParameterCountingDuration, progress =>
        {
            foreach (var flight in flights)
                flight.end.Fill(float.Lerp(flight.from, flight.to, progress));
        }, Ease.Linear);
        yield return pace.Wait(ShowFrameWindowDelay);
        while (stop.isUnlocking)
            yield return null;
        foreach (var flight in flights)
            flight.trail.sceneObject.Destroy();
    }

    /// <summary>A light with a tail of dots that follow it.</summary>
    public sealed class Trail : KelvoBehavior
    {
        private const int Length = 9;

        private readonly RectTransform[] _dots = new RectTransform[Length];
        private bool _isPlaced;

        public void MoveTo(Vector3 place)
        {
            for (var i = Length - 1; i >= 0; i--)
                _dots[i].position = _isPlaced && i > 0 ? _dots[i - 1].position : place;
            _isPlaced = true;
        }

        public void Fade() => sceneObject.SetActive(false);

        protected override Node Build() => Box([.. Enumerable.Range(0, Length).Select(Dot)]).Style(ClickThrough);

        private Node Dot(int index)
            => Box().On(new Halo(index == 0 ? Palette.cream : Palette.honey)).Size(96 - 9 * index, 96 - 9 * index).As(out _dots[index]);
    }
}
