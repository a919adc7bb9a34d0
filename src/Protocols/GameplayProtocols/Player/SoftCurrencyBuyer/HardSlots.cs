/*
 * Sells soft currency in slots at a set price. The context supplies the slots, UpdateSlots hands
 * the client a new array, and Buy picks a slot by its position.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SoftCurrencyBuyer.HardSlots;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void UpdateSlots(RpcBatch batch, Slot[] slots);
    }

    public interface IReceiver : IRpcReceiver
    {
        void UpdateSlots(Slot[] slots);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Sends only the index, not the price or amount, so the receiver resolves the purchase
        /// against its own slots.
        /// </summary>
        IAsyncOperation<IAppliedGood> Buy(int slotIndex);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Buy(RpcResult<IAppliedGood> result, int slotIndex);
    }
}

public sealed class ServerContext
{
    public required Slot[] slots;
}

public sealed class Slot
{
    public long softAmount;
    public long price;
}
