/*
 * Tells whether the premium nickname is active. The server switches it by pushes, and there is no
 * request to send. Each push writes the flag before its event, so a listener reads the new value.
 */
using Common.GameplayProtocols.Player.PremiumNickname;

namespace Client.Player.PremiumNickname;

public interface IModel
{
    /// <summary>The name is written in gold.</summary>
    bool isActive { get; }
}

public interface IEvents
{
    event Action? onActivated;
    event Action? onDeactivated;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action? onActivated;
    public event Action? onDeactivated;

    public bool isActive => state.isActive;

    void IClient.IReceiver.Activate()
    {
        state.isActive = true;
        onActivated?.Invoke();
    }

    void IClient.IReceiver.Deactivate()
    {
        state.isActive = false;
        onDeactivated?.Invoke();
    }
}
