/*
 * Defines the calls that tell a client about changes to its offer. The sender queues each call
 * with an RpcBatch and gets nothing back to wait on, while the receiver sees the same payload
 * without the batch. The parameter type limits which offer state each call can deliver; only
 * DiscardNeedShow accepts any BaseOffer.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.BankruptcyOffer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void ActivateOffer(RpcBatch batch, ServerContext.ActiveOffer offerContext);
        void DeactivateOffer(RpcBatch batch, ServerContext.InactiveOffer newContext);
        void SetNeedShow(RpcBatch batch, ServerContext.FirstWatchOffer firstWatchOffer);
        void DiscardNeedShow(RpcBatch batch, ServerContext.BaseOffer newContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ActivateOffer(ServerContext.ActiveOffer offerContext);
        void DeactivateOffer(ServerContext.InactiveOffer newContext);
        void SetNeedShow(ServerContext.FirstWatchOffer firstWatchOffer);
        void DiscardNeedShow(ServerContext.BaseOffer newContext);
    }
}
