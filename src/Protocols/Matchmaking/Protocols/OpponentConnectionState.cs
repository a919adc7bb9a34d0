/*
 * Tells a client whether its opponent is connected: ServerContext holds the state, and
 * SetConnected carries a change, awaitable for the sender only.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.OpponentConnectionState;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetConnected(bool isConnected);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetConnected(bool isConnected);
    }
}

public sealed class ServerContext
{
    public bool isConnected;
}
