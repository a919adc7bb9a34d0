/*
 * Shows how many in-app purchases the server has counted and raises an event when it sends a new
 * count.
 */
using Common.GameplayProtocols.Player.IapPurchasesCounter;

namespace Client.Player.IapPurchasesCounter;

public interface IModel
{
    int iapPurchasesCount { get; }
}

public interface IEvents
{
    event Action? onIapPurchasesCounterChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action? onIapPurchasesCounterChanged;

    public int iapPurchasesCount => state.iapPurchasesCount;

    void IClient.IReceiver.IapPurchasesCounterChanged(int iapBoughtCount)
    {
        // Overwritten, not added to, because the push holds the whole count; the event comes
        // after, so listeners read the new one.
        state.iapPurchasesCount = iapBoughtCount;
        onIapPurchasesCounterChanged?.Invoke();
    }
}
