namespace Common.Core.Replay.HistoryActions.Repository;

public interface IConsumeActionController
{
    /// <summary>Hands over all actions since the last call, in their order.</summary>
    IHistoryAction[] ConsumeActions();
}
