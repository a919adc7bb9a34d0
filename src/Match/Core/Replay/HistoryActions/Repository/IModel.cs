/*
 * Tells through a read-only flag whether there is an action.
 */
namespace Common.Core.Replay.HistoryActions.Repository;

public interface IModel
{
    bool hasAction { get; }
}
