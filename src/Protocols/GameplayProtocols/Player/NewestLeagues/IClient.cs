/*
 * Declares the server's one league push, which sends the whole ServerContext, so the client needs
 * no earlier message to read it.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.NewestLeagues;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetNewState(RpcBatch batch, ServerContext serverContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetNewState(ServerContext serverContext);
    }
}
