/*
 * Read side of the action history, with the oldest entry first.
 */
namespace Common.Core.Pool8Match.Participant.HistoryTriggerActionsRepository;

public interface IModel
{
    IReadOnlyList<IHistoryTriggerAction> actions { get; }
}
