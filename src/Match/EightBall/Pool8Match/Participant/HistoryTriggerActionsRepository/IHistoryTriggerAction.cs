namespace Common.Core.Pool8Match.Participant.HistoryTriggerActionsRepository;

/// <summary>Something the server has to learn of after the match.</summary>
public interface IHistoryTriggerAction;
