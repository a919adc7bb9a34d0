/*
 * Takes in recorded actions one at a time, from BaseInputController.Record.
 */
namespace Common.Core.Replay.HistoryActions.Repository;

public interface IHolderController
{
    void AddAction(IHistoryAction historyAction);
}
