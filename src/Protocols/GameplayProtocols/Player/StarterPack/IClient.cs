/*
 * Moves the client's starter pack offer between states. Each call carries a full offer object; the
 * two Set calls are typed to one state, while DisableOffer takes the base type and so admits
 * others.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.StarterPack;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetFirstWatchOffer(RpcBatch batch, ServerContext.FirstWatchOffer offerContext);
        void SetActiveOffer(RpcBatch batch, ServerContext.ActiveOffer offerContext);
        void DisableOffer(RpcBatch batch, ServerContext.BaseOffer newContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetFirstWatchOffer(ServerContext.FirstWatchOffer offerContext);
        void SetActiveOffer(ServerContext.ActiveOffer offerContext);
        void DisableOffer(ServerContext.BaseOffer newContext);
    }
}
