/*
 * Declares the last chance offer exchange. The client is told of an offer with Add, of its
 * withdrawal with Recall and of its viewing with SetWatched; the server takes SetWatched and
 * ApplyPurchase. ServerContext holds at most one offer, tied to a season key.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.LastChance;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetWatched(RpcBatch batch);
        void Recall(RpcBatch batch);
        void Add(RpcBatch batch, ServerContext.LastChance lastChance);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetWatched();
        void Recall();
        void Add(ServerContext.LastChance lastChance);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string seasonKey);
        /// <summary>
        /// Takes no season key, unlike SetWatched, so the call itself does not say which offer is
        /// meant.
        /// </summary>
        IAsyncOperation<IAppliedGood[]> ApplyPurchase();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string seasonKey);
        IEnumerator ApplyPurchase(RpcResult<IAppliedGood[]> result);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Null when there is no offer, so check it before reading goods.
    /// </summary>
    public LastChance? lastChance;

    public sealed class LastChance
    {
        public required string seasonKey;
        public required IClientGood[] goods;
    }
}

public sealed class WrongSeasonException : SoftProtocolException;
