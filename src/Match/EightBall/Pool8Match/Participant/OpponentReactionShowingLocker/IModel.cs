namespace Common.Core.Pool8Match.Participant.OpponentReactionShowingLocker;

public interface IModel
{
    /// <summary>This side doesn't want to see the other side's reactions.</summary>
    bool isLocked { get; }
}
