using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve;

namespace Client.Player.Pve.EpisodeRewards
{
    public interface IModel
    {
        /// <summary>By the key of the episode.</summary>
        IReadOnlyDictionary<string, IEpisodeReward> rewards { get; }
    }

    public interface IController
    {
        IAsyncOperation<IAppliedGood> CollectReward(string episodeKey);
    }

    public interface IEvents
    {
        event Action<string>? onRewardProgressIncreased;
        event Action<string>? onRewardReadyToCollect;
        event Action<string>? onRewardCollected;
    }

    /// <summary>The rewards for winning an episode's levels and for collecting its balls alike.</summary>
    public abstract class PlayerComponent<TClient, TReward>(
        PlayerContext context, EpisodeRewardsContext<TReward> state, Func<string, IAsyncOperation<IAppliedGood>> collect)
        : ServerRpcHandler<TClient>(context), IModel, IController, IEvents where TReward : class, IEpisodeReward
    {
        public event Action<string>? onRewardProgressIncreased;
        public event Action<string>? onRewardReadyToCollect;
        public event Action<string>? onRewardCollected;

        public IReadOnlyDictionary<string, IEpisodeReward> rewards { get; } = state.rewards.ToDictionary(pair => pair.Key, IEpisodeReward (pair) => pair.Value);

        public IAsyncOperation<IAppliedGood> CollectReward(string episodeKey) => collect(episodeKey);

        public void BecomeAvailable() => state.available = true;

        public void RewardStartProgress(string episodeKey) => rewards[episodeKey].state = EpisodeRewardState.InProgress;

        public void RewardIncreaseProgress(string episodeKey)
        {
            rewards[episodeKey].progress.current++;
            onRewardProgressIncreased?.Invoke(episodeKey);
        }

        public void RewardReadyToCollect(string episodeKey)
        {
            rewards[episodeKey].state = EpisodeRewardState.ReadyToCollect;
            onRewardReadyToCollect?.Invoke(episodeKey);
        }

        public void RewardCollected(string episodeKey)
        {
            rewards[episodeKey].state = EpisodeRewardState.Collected;
            onRewardCollected?.Invoke(episodeKey);
        }
    }
}

namespace Client.Player.Pve.EpisodeReward
{
    using global::Common.GameplayProtocols.Player.Pve.EpisodeReward;

    public sealed class PlayerComponent(PlayerContext context, ServerContext state)
        : EpisodeRewards.PlayerComponent<IClient, ServerContext.Reward>(context, state, context.GetSender<IServer.ISender>().CollectReward), IClient.IReceiver;
}

namespace Client.Player.Pve.EpisodeBallsCollectionReward
{
    using global::Common.GameplayProtocols.Player.Pve.EpisodeBallsCollectionReward;

    public sealed class PlayerComponent(PlayerContext context, ServerContext state)
        : EpisodeRewards.PlayerComponent<IClient, ServerContext.Reward>(context, state, context.GetSender<IServer.ISender>().CollectReward), IClient.IReceiver;
}
