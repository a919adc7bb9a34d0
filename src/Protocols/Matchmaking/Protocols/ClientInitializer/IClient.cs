/*
 * Declares the call that hands a client its first ServerContext. The sender gets an operation to
 * follow, while the receiver handles the call and returns nothing.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.ClientInitializer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Initialize(ServerContext initialServerContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Initialize(ServerContext initialServerContext);
    }
}
