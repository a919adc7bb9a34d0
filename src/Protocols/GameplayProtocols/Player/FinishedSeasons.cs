/*
 * Tracks seasons that have ended but may still hold goods for the player. The client protocol
 * adds, removes and flags entries by season key; the server protocol marks one as watched or
 * consumes it for goods. Watched and consumed are separate flags, so seeing a season does not use
 * up its goods.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.FinishedSeasons;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// The key travels beside the season because FinishedSeason does not contain it.
        /// </summary>
        void Add(RpcBatch batch, string seasonKey, ServerContext.FinishedSeason finishedSeason);
        void Remove(RpcBatch batch, string seasonKey);
        void SetConsumed(RpcBatch batch, string seasonKey);
        void SetWatched(RpcBatch batch, string seasonKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Add(string seasonKey, ServerContext.FinishedSeason finishedSeason);
        void Remove(string seasonKey);
        void SetConsumed(string seasonKey);
        void SetWatched(string seasonKey);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string seasonKey);
        IAsyncOperation<IAppliedGood[]> Consume(string seasonKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string seasonKey);
        /// <summary>
        /// The applied goods leave through result, since an enumerator cannot return them.
        /// </summary>
        IEnumerator Consume(RpcResult<IAppliedGood[]> result, string seasonKey);
    }
}

public sealed class ServerContext
{
    public required Dictionary<string, FinishedSeason> finishedSeasons;

    public sealed class FinishedSeason
    {
        public DateTime finishUtc;
        public bool isPassActive;
        public required IClientGood[] goods;
        public bool isWatched;
        public bool isConsumed;
        /// <summary>
        /// Kept apart from finishUtc, which leaves a period between the season's end and its
        /// expiry.
        /// </summary>
        public DateTime expirationUtc;
    }
}

public sealed class SeasonExpiredException : SoftProtocolException;
