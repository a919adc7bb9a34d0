/*
 * Appends actions to a private list and exposes that same list for reading, so a reader also sees
 * later additions.
 */
namespace Common.Core.Pool8Match.Participant.HistoryTriggerActionsRepository;

public sealed class ParticipantComponent : IModel, IController
{
    private readonly List<IHistoryTriggerAction> _actions = [];

    public IReadOnlyList<IHistoryTriggerAction> actions => _actions;

    public void Add(IHistoryTriggerAction action) => _actions.Add(action);
}
