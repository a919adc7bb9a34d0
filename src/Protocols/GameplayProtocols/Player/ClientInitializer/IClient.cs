/*
 * Defines the call that delivers the full starting state: the sender can wait for it, while the
 * receiver handles it synchronously.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClientInitializer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Initialize(ServerContext serverContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Initialize(ServerContext serverContext);
    }
}
