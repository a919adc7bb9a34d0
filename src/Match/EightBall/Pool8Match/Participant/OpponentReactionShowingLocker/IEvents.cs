/*
 * Tells that the lock changed; the new state is read from IModel.
 */
namespace Common.Core.Pool8Match.Participant.OpponentReactionShowingLocker;

public interface IEvents
{
    event Action? onLockChanged;
}
