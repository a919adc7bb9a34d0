/*
 * Tracks whose turn it is and when that turn ends. Set starts a turn and announces it; the
 * remaining time is worked out on each read from the stored deadline and the external timer. A
 * timeout is not detected here: the caller reports it through SetTimeOutReached, which disables
 * control through the control state controller.
 */
using Common.Core.Pool8.Api;

namespace Common.Core.Components.ControllingParticipant;

public interface IModel : IIsPlayerTurn
{
    int localPlayerIndex { get; }
    int opponentPlayerIndex { get; }
    int controllingIndex { get; }

    /// <summary>Negative after the deadline.</summary>
    TimeSpan turnTimeLeft { get; }
    bool isTimeoutReached { get; }
}

public interface IController
{
    void Set(int controllingIndex, DateTime turnTimeOutUtc);
    void SetTimeOutReached();
}

public interface IEvents
{
    event Action? onChanged;
}

public interface IIsPlayerTurn
{
    bool isPlayerTurn { get; }
}

public sealed class Component(
    int localPlayerIndex,
    IExternalCommandsTimer externalCommandsTimer,
    ControlState.IController controlStateController,
    int controllingIndex,
    DateTime turnTimeOutUtc) : IModel, IController, IEvents
{
    private DateTime _turnTimeOutUtc = turnTimeOutUtc;

    public event Action? onChanged;

    public int localPlayerIndex { get; } = localPlayerIndex;
    public int opponentPlayerIndex => GetAnotherPlayerIndex(localPlayerIndex);
    public int controllingIndex { get; private set; } = controllingIndex;
    public bool isPlayerTurn => controllingIndex == localPlayerIndex;
    /// <summary>
    /// With a deadline of 12:00:30 and a timer at 12:00:32 this gives minus two seconds; it does
    /// not set isTimeoutReached.
    /// </summary>
    public TimeSpan turnTimeLeft => _turnTimeOutUtc - externalCommandsTimer.fixedUtcNow;
    public bool isTimeoutReached { get; private set; }

    /// <summary>
    /// Two players are assumed, with indices 0 and 1: 0 gives 1, and 1 gives 0.
    /// </summary>
    public static int GetAnotherPlayerIndex(int index) => index == 0 ? 1 : 0;

    public void Set(int controllingIndex, DateTime turnTimeOutUtc)
    {
        this.controllingIndex = controllingIndex;
        _turnTimeOutUtc = turnTimeOutUtc;
        // Cleared before the event, so handlers see a fresh turn. The control state is left alone
        // here.
        isTimeoutReached = false;
        onChanged?.Invoke();
    }

    public void SetTimeOutReached()
    {
        // Stays set until the next Set; onChanged is not raised, though listeners of the control
        // state may be.
        isTimeoutReached = true;
        controlStateController.SetState(ControlState.State.Disabled);
    }
}
