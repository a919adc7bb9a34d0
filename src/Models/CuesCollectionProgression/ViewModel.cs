/*
 * Builds the screen of the cue collection from a rank and a number of points. GenerateView uses
 * the current ones and GenerateLastWatchedView those last seen, and both go through the same
 * private method, so the two views differ only in what they are given. The stages model decides
 * each stage's state, and the tooltips and starting focus come from its searches. Nothing here
 * changes the model.
 */
using Client.DataModels.CuesCollectionProgression;
using Client.Scenarios;
using Client.Ui.Views.Rewards.CuesCollectionProgression;
using Common.GameplayProtocols.Player.Goods;
using static Client.Ui.Views.Rewards.CuesCollectionProgression.StagesNavigationView;

namespace Client.ViewModels.Rewards.CuesCollectionProgression;

/// <summary>The cue collection at any points, so that the screen can replay the way from those last seen.</summary>
public sealed class ViewModel(ScenariosContext context)
{
    private readonly Player.CuesCollectionProgression.IModel _model = context.player.cuesCollectionProgressionModel;
    private readonly StagesDataModel _stages = context.cuesCollectionProgressionStagesDataModel;

    public CuesCollectionProgressionView GenerateView() => GenerateView(_model.rankIndex, _model.points);

    public CuesCollectionProgressionView GenerateLastWatchedView()
    {
        // The rank is worked out from the last rank stage open at those points. If there is none
        // the index is -1, ElementAtOrDefault gives null for it, and the rank falls back to 0.
        var rankStage = _model.stages.ElementAtOrDefault(_stages.GetLastUnlockedRankStageIndex(_model.lastWatchedPoints));
        return GenerateView((rankStage?.reward as CuesCollectionRankClientGood)?.rankIndex ?? 0, _model.lastWatchedPoints);
    }

    public RankPanelView GenerateRankPanelView(int rankIndex, int points)
    {
        var avatar = context.playerAvatar.CreateCurrentProfileAvatar();
        // The frame is set from the rank asked for, which in the last watched view can differ from
        // the current one.
        avatar.frame = context.configuration.avatarFramesConfig.GetAvatarFrameSprite(rankIndex);
        return new()
        {
            avatar = avatar,
            level = _stages.GetLevelNumberByPoints(points),
            bonuses = context.cuesCollectionRankBonusesViewModel.GenerateRankBonusesView(rankIndex)
        };
    }

    public StagesListView GenerateStagesListView(int points) => new()
    {
        stages = [.. _model.stages.Select((_, index) => GenerateStageView(index, points))],
        navigation = new() { sortedToolTips = [.. GenerateToolTips(points)] }
    };

    /// <summary>
    /// Starts from the points last seen: the first reward ready at that time, else the last stage
    /// open then. The Math.Max turns -1, for no open stage, into stage 0.
    /// </summary>
    public int GetStartFocusStageIndex() => _stages.TryGetFirstReadyToCollectStageIndex(_model.lastWatchedPoints, out var ready)
        ? ready
        : Math.Max(_stages.GetMaxUnlockedStageIndex(_model.lastWatchedPoints), 0);

    private CuesCollectionProgressionView GenerateView(int rankIndex, int points) => new()
    {
        rankPanel = GenerateRankPanelView(rankIndex, points),
        stagesPanel = new() { stagesList = GenerateStagesListView(points), currentPoints = points }
    };

    /// <summary>
    /// Collected is tested first and does not depend on the points, so a stage collected by now
    /// shows as collected even in a view of earlier points that would leave it locked.
    /// </summary>
    private StageView GenerateStageView(int stageIndex, int points) => new()
    {
        rewardView = context.goodsViewModel.GetView(_model.stages[stageIndex].reward),
        rewardState = _stages.IsStageCollected(stageIndex) ? StageView.RewardState.Collected
            : _stages.IsStageLocked(stageIndex, points) ? StageView.RewardState.Locked : StageView.RewardState.ReadyToCollect,
        stageIndex = stageIndex,
        stageLevelNumber = _stages.GetLevelNumberByStageIndex(stageIndex),
        pointsToUnlock = _stages.GetPointsToUnlock(stageIndex)
    };

    /// <summary>
    /// Yields from none to three tooltips, and the list keeps the order of the yields. Two can
    /// point at the same stage: if only stage 0 is open and its reward is unclaimed, both the first
    /// unclaimed and the last unlocked target it with the title 2.
    /// </summary>
    private IEnumerable<BaseToolTip> GenerateToolTips(int points)
    {
        if (_stages.TryGetFirstReadyToCollectStageIndex(points, out var ready))
            yield return new FirstUnclaimedToolTip { targetStageIndex = ready, titleText = $"{_stages.GetLevelNumberByStageIndex(ready)}" };
        // Once the points have opened all rank stages, this tooltip is left out.
        if (_stages.TryGetFirstLockedRankStageIndex(points, out var rank))
            yield return new FirstLockedRankToolTip { targetStageIndex = rank };
        if (_stages.TryGetMaxUnlockedStageIndex(points, out var last))
            yield return new LastUnlockedToolTip { targetStageIndex = last, titleText = $"{_stages.GetLevelNumberByStageIndex(last)}" };
    }
}
