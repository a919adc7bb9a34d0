/*
 * Shows the likes event as a poster, an info widget and a road of rewards. Prepare on the road's
 * widget first runs Refresh, which builds the stops, landmarks and progress from the running
 * state, and then chooses where the road is centred. PlayProgressAnimation afterwards moves the
 * road on from the points shown. Stops are made from a slot prefab that Build creates, and each
 * Refresh replaces them all.
 */
using System.Collections;
using Art.Theme;
using Client.Ui.Pve.Events;
using Client.Ui.Roads;
using Client.Ui.ToolTips;
using Client.Ui.Views.Pve.Events.RewardLine;
using Orvex;
using static Client.Ui.Pve.PveParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.LikesEvent;

[Original("Prefabs/Menus/PveLikesEventMenu")]
public sealed class PveLikesEventMenu : BaseEventMenu<EventWidget>;

[Original("Prefabs/Pve/Likes/Preview")]
public sealed class LikesPreviewWidget() : RewardLinePreviewWidget(likesColor, "heart", "PveLikesTitle")
{
    private RewardGoodMiniCardWidget _nextRewardGoodCard;

    /// <summary>
    /// The first reward ready to collect wins over the next stage: with stage 1 ready and stage 4
    /// next, the poster shows stage 1. With none ready, the next stage's index must lie within
    /// rewardViews.
    /// </summary>
    protected override void ShowNextReward(BaseRunningState view)
    {
        var reward = view.rewardViews.FirstOrDefault(reward => reward.state == RewardView.State.ReadyToCollect)
            ?? view.rewardViews[view.progressView.nextStageProgress.stageIndex];
        _nextRewardGoodCard.Fill(reward.goodView, reward.state == RewardView.State.ReadyToCollect, isCollected: false);
    }

    // only the card's picture: its words would be too small to read
    protected override Node BuildNextReward() =>
        Box(New(static () => new RewardGoodMiniCardWidget(.36f), out _nextRewardGoodCard).At(Anchor.Top, 0, 6)).Size(80, 80).Rounded(Corner.Price);
}

[Original("Prefabs/Pve/Likes/Info")]
public sealed class LikesInfoWidget() : EventInfoWidget("PveLikes", Palette.Of(Rarity.Epic), "bounce", "heart", "gift");

/// <summary>The rewards for likes, along a road.</summary>
[Original("Prefabs/Pve/Likes/Event")]
public sealed class EventWidget : BaseEventWidget
{
    public const float ScrollDelay = .6f;

    /// <summary>
    /// The same for a gain of 5 points as for one of 500.
    /// </summary>
    private const float ProgressBarAnimationDuration = 2;

    private ProgressRoad _road;
    private GoodSlot _rewardSlotPrefab;
    private RewardGoodMiniCardWidget _nextRewardGoodCardWidget;

    public ProgressRoad road => _road;
    /// <summary>
    /// Empty before the first Refresh. Each Refresh puts new stops here, so one kept from an
    /// earlier list is no longer on the road.
    /// </summary>
    public IReadOnlyList<RoadStop> slotWidgetProxies { get; private set; } = [];

    public override void Prepare(BaseRunningState view)
    {
        // Comes first because centring needs the stops that Refresh puts on the road.
        Refresh(view);
        // With no new points to show and rewards waiting at 2 and 4, the road opens at 4, the
        // furthest one. In the other cases it opens at the points last shown, where an advance
        // would begin.
        if (view.progressView is { hasCurrentPointsPositiveProgressOnProgress: false, uncollectedRewardsIndexes: [_, ..] waiting })
            _road.CenterOnStop(waiting.Max());
        else
            _road.CenterOnPoints(view.progressView.currentPointsPositiveProgressOnProgress);
    }

    public override void Refresh(BaseRunningState view)
    {
        base.Refresh(view);
        var next = view.rewardViews[view.progressView.nextStageProgress.stageIndex];
        _nextRewardGoodCardWidget.Fill(next.goodView, next.state == RewardView.State.ReadyToCollect, next.state == RewardView.State.Collected);
        // The assignment inside the call keeps the very stops the road gets, so that both lists
        // hold the same objects.
        _road.Fill(slotWidgetProxies = [.. view.rewardViews.Select(CreateStop)], [.. FindLandmarks(view)]);
        _road.SetProgress(view.progressView.currentPointsPositiveProgressOnProgress);
    }

    public IEnumerator PlayProgressAnimation(int startPoints, int targetPoints, Pace pace) =>
        _road.Advance(startPoints, targetPoints, ProgressBarAnimationDuration, pace);

    public override void ShowExample() => Prepare(PveExamples.RewardLine(104, 20, 50, 90, 140, 200, 260, 330, 400, 480));

    protected override Node Build()
    {
        // Refresh makes each stop from this slot, so it has to exist before the first one.
        Original(static () => new GoodSlot(Palette.cherry, "heart"), out _rewardSlotPrefab);
        return Box(
            New(static () => new ProgressRoad("heart", beginsAtFirstStop: true), out _road).Anchor(0, .5f, 1, .5f).Pivot(.5f, .76f).Height(RoadSlot.Height + 110),
            StageProgress(
                likesColor, "heart", "PveLikesStage", "PveLikesToolTip", Direction.Down,
                New(static () => new RewardGoodMiniCardWidget(.5f), out _nextRewardGoodCardWidget))
                .At(Anchor.Top, 0, -160),
            Header("PveLikesTitle")).Fill().Tinted(likesColor.Darker(9));
    }

    /// <summary>
    /// Yields a landmark for the first waiting reward, if there is one, and one more in every case.
    /// Both may point at the same stop.
    /// </summary>
    private static IEnumerable<RoadLandmark> FindLandmarks(BaseRunningState view)
    {
        if (view.progressView.uncollectedRewardsIndexes is [var firstUnclaimed, ..])
            yield return new(firstUnclaimed, "gift", $"{firstUnclaimed + 1}");
        // Counting gives the last index only if the reached rewards come first without gaps. With
        // 3 reached it is 2, labelled "3"; with none it would be -1, so it is held at 0.
        var lastUnlocked = Math.Max(0, view.rewardViews.Count(reward => reward.state != RewardView.State.NotReached) - 1);
        yield return new(lastUnlocked, "heart", $"{lastUnlocked + 1}");
    }

    private RoadStop CreateStop(RewardView reward)
    {
        // The stop starts with the look of stateProgress, which belongs to the points shown so
        // far.
        var stop = _road.CreateStop(_rewardSlotPrefab, reward.stageIndex + 1, reward.unlockPoints, GetLook(reward.stateProgress), slot =>
        {
            slot.Fill(reward.goodView);
            slot.card.answersAfterwards = true;
        });
        // Carries the look of the actual state beside the first one. A reward not reached in
        // stateProgress but ready in state starts locked and has ReadyToCollect here.
        stop.unlockedLook = GetLook(reward.state);
        return stop;
    }

    private static RewardLook GetLook(RewardView.State state) => state switch
    {
        RewardView.State.ReadyToCollect => RewardLook.ReadyToCollect,
        RewardView.State.Collected => RewardLook.Collected,
        _ => RewardLook.Locked
    };
}
