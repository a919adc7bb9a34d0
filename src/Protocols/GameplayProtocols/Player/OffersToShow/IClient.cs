/*
 * Declares the server-to-client message that sends a whole ServerContext at once rather than a
 * change to a single offer.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.OffersToShow;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void ResetContext(RpcBatch batch, ServerContext serverContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ResetContext(ServerContext serverContext);
    }
}
