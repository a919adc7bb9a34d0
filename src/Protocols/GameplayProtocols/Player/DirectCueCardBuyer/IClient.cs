/*
 * Updates the client's card offers, either with a whole new active state or with one slot by
 * index, which spares resending the rest of the row.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.DirectCueCardBuyer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, ServerContext.ActiveState activeState);
        void RefreshSlot(RpcBatch batch, int slotIndex, ServerContext.ISlot slot);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate(ServerContext.ActiveState activeState);
        void RefreshSlot(int slotIndex, ServerContext.ISlot slot);
    }
}
