/*
 * Write side of the lock; the value passed must differ from the current one.
 */
namespace Common.Core.Pool8Match.Participant.OpponentReactionShowingLocker;

public interface IController
{
    void ChangeLocked(bool isLocked);
}
