/*
 * Holds whether the opponent is connected, first from the initial context and then from the
 * server's pushes.
 */
using Client.Player;
using Common.Matchmaking.Protocols.OpponentConnectionState;

namespace Client.PvpClubMatch.OpponentParticipantConnectionState;

public interface IModel
{
    bool isConnected { get; }
}

public interface IEvents
{
    event Action? onStateChanged;
}

public sealed class Component(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action? onStateChanged;

    public IModel model => this;
    public IEvents events => this;

    public bool isConnected { get; private set; } = state.isConnected;

    public void SetConnected(bool isConnected)
    {
        this.isConnected = isConnected;
        // Raised after the value is stored, and also when the push repeats the value that was
        // there.
        onStateChanged?.Invoke();
    }
}
