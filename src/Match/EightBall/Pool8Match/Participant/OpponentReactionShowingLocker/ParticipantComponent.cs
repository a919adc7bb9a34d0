/*
 * Stores the lock flag, which starts as false, and raises onLockChanged after each change.
 */
namespace Common.Core.Pool8Match.Participant.OpponentReactionShowingLocker;

public sealed class ParticipantComponent : IModel, IController, IEvents
{
    public event Action? onLockChanged;

    public bool isLocked { get; private set; }

    public void ChangeLocked(bool isLocked)
    {
        // Setting the state it already has throws, so the event always stands for a real change.
        if (this.isLocked == isLocked)
            throw new InvalidOperationException("showing lock already set");
        this.isLocked = isLocked;
        onLockChanged?.Invoke();
    }
}
