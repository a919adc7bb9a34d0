/*
 * Collects a participant's actions in the order in which they were added. Writers get IController
 * and readers IModel, both backed by one list.
 */
namespace Common.Core.Pool8Match.Participant.HistoryTriggerActionsRepository;

public interface IModel
{
    IReadOnlyList<IHistoryTriggerAction> actions { get; }
}

public interface IController
{
    void Add(IHistoryTriggerAction action);
}

/// <summary>Something the server has to learn of after the match.</summary>
public interface IHistoryTriggerAction;

public sealed class ParticipantComponent : IModel, IController
{
    private readonly List<IHistoryTriggerAction> _actions = [];

    /// <summary>
    /// A live view, not a snapshot: a list obtained earlier also shows the actions added later.
    /// </summary>
    public IReadOnlyList<IHistoryTriggerAction> actions => _actions;

    public void Add(IHistoryTriggerAction action) => _actions.Add(action);
}
