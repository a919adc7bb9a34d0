/*
 * Defines the messages and state for patch notes that come with goods. The client reports watching
 * and consumes the goods through IServer, and IClient carries the matching changes to the client.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.PatchNotes;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetWatched(RpcBatch batch);
        void SetConsumed(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetWatched();
        void SetConsumed();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> Consume();
        IAsyncOperation SetWatched();
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// The applied goods are returned through result, as the enumerator cannot return them.
        /// </summary>
        IEnumerator Consume(RpcResult<IAppliedGood[]> result);
        IEnumerator SetWatched();
    }
}

public sealed class ServerContext
{
    public required IClientGood[] goods;
    /// <summary>
    /// Independent of consumed: the type permits any combination of the two flags.
    /// </summary>
    public bool watched;
    public bool consumed;
    public DateTime creationUtc;
}
