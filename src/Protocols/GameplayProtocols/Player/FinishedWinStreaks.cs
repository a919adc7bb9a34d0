/*
 * Tracks finished win streaks whose goods the player can consume. Entries are addressed by
 * winStreakId in every message and request, and consuming returns the goods that were applied.
 * Watched and consumed are separate flags, and the goods of an existing entry can be replaced
 * without adding it again.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.FinishedWinStreaks;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Add(RpcBatch batch, ServerContext.FinishedWinStreak finishedWinStreak);
        void Remove(RpcBatch batch, string winStreakId);
        void SetConsumed(RpcBatch batch, string winStreakId);
        void SetWatched(RpcBatch batch, string winStreakId);
        /// <summary>
        /// Swaps only the goods; the entry's flags and times are not part of the message.
        /// </summary>
        void RefreshRewards(RpcBatch batch, string winStreakId, IClientGood[] clientGoods);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Add(ServerContext.FinishedWinStreak finishedWinStreak);
        void Remove(string winStreakId);
        void SetConsumed(string winStreakId);
        void SetWatched(string winStreakId);
        void RefreshRewards(string winStreakId, IClientGood[] clientGoods);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string winStreakId);
        IAsyncOperation<IAppliedGood[]> Consume(string winStreakId);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string winStreakId);
        IEnumerator Consume(RpcResult<IAppliedGood[]> result, string winStreakId);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// An array, not a dictionary, so finding an entry means comparing winStreakId.
    /// </summary>
    public required FinishedWinStreak[] finishedWinStreaks;

    public sealed class FinishedWinStreak
    {
        public required string winStreakId;
        /// <summary>
        /// Carried as data only: no call here takes it, so do not pass it where an id is expected.
        /// </summary>
        public required string winStreakKey;
        public DateTime finishUtc;
        public required IClientGood[] goods;
        public bool isWatched;
        public bool isConsumed;
        public DateTime expirationUtc;
    }
}

public sealed class WinStreakExpiredException : SoftProtocolException;
