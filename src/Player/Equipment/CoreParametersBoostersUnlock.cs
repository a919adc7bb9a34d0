/*
 * Exposes one flag for the whole boosters feature, which the server's Unlock call sets before
 * onUnlocked is raised, so handlers already read true; nothing here resets it.
 */
using Common.GameplayProtocols.Player.CoreParametersBoostersUnlock;

namespace Client.Player.CoreParametersBoostersUnlock;

public interface IModel
{
    bool unlocked { get; }
}

public interface IEvents
{
    event Action? onUnlocked;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action? onUnlocked;

    public bool unlocked => state.unlocked;

    void IClient.IReceiver.Unlock()
    {
        state.unlocked = true;
        onUnlocked?.Invoke();
    }
}
