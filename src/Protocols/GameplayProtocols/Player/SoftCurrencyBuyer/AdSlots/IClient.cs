/*
 * Sends ad slot changes to the client: readiness and cooldown address one slot by index, while
 * amounts arrive as a whole array, where position ties each one to its slot.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SoftCurrencyBuyer.AdSlots;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetReady(RpcBatch batch, int slotIndex);
        void SetCooldown(RpcBatch batch, int slotIndex, DateTime readyUtc);
        void SetSoftAmounts(RpcBatch batch, long[] softAmounts);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetReady(int slotIndex);
        void SetCooldown(int slotIndex, DateTime readyUtc);
        void SetSoftAmounts(long[] softAmounts);
    }
}
