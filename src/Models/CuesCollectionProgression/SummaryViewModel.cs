/*
 * Sums up the player's current place in the cue collection for a progress widget. The summary
 * joins the level reached with the progress through the segment that follows it, and the widget's
 * context is built from that summary.
 */
using Client.DataModels.CuesCollectionProgression;
using Client.Ui.Base;
using Client.Ui.Views.CuesCollectionProgression;

namespace Client.ViewModels.CuesCollectionProgression;

public sealed class SummaryViewModel(StagesDataModel stagesDataModel, Player.CuesCollectionProgression.IModel model)
{
    public SummaryView GetSummaryView()
    {
        var reached = stagesDataModel.GetMaxUnlockedStageIndex(model.points);
        // Before the first stage reached is -1, so next is 0. At the end next stays on the last
        // stage, whose segment then shows as full: with four stages and reached 3, next is 3.
        var next = int.Min(reached + 1, model.stages.Length - 1);
        return new()
        {
            currentRewardLevel = stagesDataModel.GetLevelNumberByStageIndex(reached),
            currentRewardPoints = stagesDataModel.GetStageSegmentPointsProgress(next, model.points),
            nextRewardRequiredPoints = stagesDataModel.GetStageSegmentMaxPoints(next),
            availableToCollectRewards = stagesDataModel.GetReadyToCollectStagesCount()
        };
    }

    public CuesCollectionProgressWidget.Context GenerateCuesCollectionProgressContext()
    {
        var summary = GetSummaryView();
        // Compares total points with the last threshold, so reaching it exactly already counts as
        // maximum progress.
        return new(summary.currentRewardLevel, model.points < stagesDataModel.GetMaxProgressPoints()
            ? new CuesCollectionProgressWidget.Context.PartialProgress(summary.currentRewardPoints, summary.nextRewardRequiredPoints)
            : new CuesCollectionProgressWidget.Context.MaxProgress());
    }
}
