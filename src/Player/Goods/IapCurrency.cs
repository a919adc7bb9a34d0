/*
 * Mirrors on the client the list of paid purchases whose goods are still due: the server's AddIap
 * and RemoveIap calls edit the list in ServerContext, and iapKeys shows that same list.
 */
using Common.GameplayProtocols.Player.IapCurrency;

namespace Client.Player.IapCurrency;

public interface IModel
{
    /// <summary>Purchases that are paid and whose goods haven't been taken yet, oldest first.</summary>
    IReadOnlyList<string> iapKeys { get; }
}

public interface IEvents
{
    event Action<string>? onIapAdded;
    event Action<string>? onIapRemoved;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action<string>? onIapAdded;
    public event Action<string>? onIapRemoved;

    public IReadOnlyList<string> iapKeys => state.iapKeys;

    void IClient.IReceiver.AddIap(string iapKey)
    {
        // The list changes before the event, so a handler that reads iapKeys already finds the new
        // key.
        state.iapKeys.Add(iapKey);
        onIapAdded?.Invoke(iapKey);
    }

    void IClient.IReceiver.RemoveIap(string iapKey)
    {
        state.iapKeys.Remove(iapKey);
        // Raised whether or not the key was in the list.
        onIapRemoved?.Invoke(iapKey);
    }
}
