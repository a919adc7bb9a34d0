/*
 * Sends the client the whole array of slots in one call; no call here changes a single slot.
 */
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
