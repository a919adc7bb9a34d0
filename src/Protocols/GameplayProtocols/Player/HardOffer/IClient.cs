/*
 * Pushes state changes of the hard currency offer to the client. Each call passes a whole context
 * of the class that matches the new state, not a difference from the old one.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.HardOffer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// The batch is the sender's alone; the receiver's method takes just the context.
        /// </summary>
        void SetFirstWatchOffer(RpcBatch batch, ServerContext.FirstWatchOffer offerContext);
        void ActivateOffer(RpcBatch batch, ServerContext.ActiveOffer offerContext);
        void DeactivateOffer(RpcBatch batch, ServerContext.InactiveOffer newContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetFirstWatchOffer(ServerContext.FirstWatchOffer offerContext);
        void ActivateOffer(ServerContext.ActiveOffer offerContext);
        void DeactivateOffer(ServerContext.InactiveOffer newContext);
    }
}
