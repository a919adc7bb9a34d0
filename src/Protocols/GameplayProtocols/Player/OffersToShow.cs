/*
 * Defines the messages and state for the list of offers to show. The server replaces the client's
 * state through ResetContext, and the client reports watching, either without a key or for one
 * offer. The state is an IState, so readers test its concrete type to reach the offer keys.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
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

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched();
        IAsyncOperation SetOfferWatched(string offerKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched();
        IEnumerator SetOfferWatched(string offerKey);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Can be null as well as ActiveState or InactiveState, so a type switch needs a null case.
    /// </summary>
    public IState? state;
}

public interface IState;

public sealed class ActiveState : IState
{
    /// <summary>In the order in which they are shown.</summary>
    public required string[] offerKeys;
}

public sealed class InactiveState : IState;
