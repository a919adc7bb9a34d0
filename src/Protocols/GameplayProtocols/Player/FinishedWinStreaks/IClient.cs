/*
 * Keeps the client's finished win streaks current. Add needs no separate id because the entry
 * contains its own, while the other messages name an entry by that id. RefreshRewards sends a full
 * goods array, so the receiver can replace the old one instead of merging.
 */
using Common.GameplayProtocols.Player.Goods;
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
