/*
 * Write side of the action history, which can add entries but not remove them.
 */
namespace Common.Core.Pool8Match.Participant.HistoryTriggerActionsRepository;

public interface IController
{
    void Add(IHistoryTriggerAction action);
}
