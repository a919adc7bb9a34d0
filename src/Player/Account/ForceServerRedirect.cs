/*
 * Remembers that the server has called for a redirect and tells the listeners.
 */
using Common.GameplayProtocols.Player.ForceServerRedirect;

namespace Client.Player.ForceServerRedirect;

public interface IModel
{
    bool isActivated { get; }
}

public interface IEvents
{
    event Action? onActivated;
}

public sealed class PlayerComponent(PlayerContext context) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action? onActivated;

    public bool isActivated { get; private set; }

    void IClient.IReceiver.Activate()
    {
        // Nothing here resets the flag, so whoever subscribes after the event can still learn of
        // it from isActivated.
        isActivated = true;
        onActivated?.Invoke();
    }
}
