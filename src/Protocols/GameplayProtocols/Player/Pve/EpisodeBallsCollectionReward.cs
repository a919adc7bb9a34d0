/*
 * Tracks the reward each episode gives for its ball collection and lets the client claim it. The
 * server announces every step by episode key, from start through progress to ready and collected.
 * The client then calls CollectReward and receives the applied good.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.EpisodeBallsCollectionReward;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void BecomeAvailable(RpcBatch batch);
        void RewardStartProgress(RpcBatch batch, string episodeKey);
        /// <summary>
        /// Brings no step size or new total, so the receiver has to work out the new progress from
        /// the call itself.
        /// </summary>
        void RewardIncreaseProgress(RpcBatch batch, string episodeKey);
        void RewardReadyToCollect(RpcBatch batch, string episodeKey);
        void RewardCollected(RpcBatch batch, string episodeKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void BecomeAvailable();
        void RewardStartProgress(string episodeKey);
        void RewardIncreaseProgress(string episodeKey);
        void RewardReadyToCollect(string episodeKey);
        void RewardCollected(string episodeKey);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> CollectReward(string episodeKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator CollectReward(RpcResult<IAppliedGood> result, string episodeKey);
    }
}

public sealed class ServerContext : EpisodeRewardsContext<ServerContext.Reward>
{
    public sealed class Reward : BaseEpisodeReward<Reward.State, Reward.Progress>
    {
        /// <summary>
        /// The members follow the order of the reward calls, and Locked is 0, the default for an
        /// unset state.
        /// </summary>
        public enum State { Locked = 0, InProgress = 1, ReadyToCollect = 2, Collected = 3 }

        public sealed class Progress : BaseEpisodeRewardProgress;
    }
}
