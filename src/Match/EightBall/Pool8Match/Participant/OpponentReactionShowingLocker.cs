/*
 * Holds the flag that hides the other side's reactions, and raises an event when it changes.
 */
namespace Common.Core.Pool8Match.Participant.OpponentReactionShowingLocker;

public interface IModel
{
    /// <summary>This side doesn't want to see the other side's reactions.</summary>
    bool isLocked { get; }
}

public interface IController
{
    void ChangeLocked(bool isLocked);
}

public interface IEvents
{
    event Action? onLockChanged;
}

public sealed class ParticipantComponent : IModel, IController, IEvents
{
    public event Action? onLockChanged;

    public bool isLocked { get; private set; }

    public void ChangeLocked(bool isLocked)
    {
        // Repeating the current state is an error: ChangeLocked(false) on a new component throws,
        // as the flag starts as false.
        if (this.isLocked == isLocked)
            throw new InvalidOperationException("showing lock already set");
        this.isLocked = isLocked;
        // Raised after the flag is stored, because handlers get no value and have to read
        // isLocked.
        onLockChanged?.Invoke();
    }
}
