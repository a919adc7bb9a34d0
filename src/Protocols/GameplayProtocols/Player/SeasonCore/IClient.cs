/*
 * Pushes season changes from server to client. The sender's methods take a batch and return
 * nothing, so several changes can go together and the caller gets no answer from the call itself.
 * Calls with a season, rewards or assistant object replace that part as a whole; those without
 * data leave the client to change its own copy.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SeasonCore;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// The index is a stage position in the basic line; the pass line has its own call because
        /// its collected indices are kept apart.
        /// </summary>
        void SetBasicRewardCollected(RpcBatch batch, int index);
        void SetPassRewardCollected(RpcBatch batch, int index);
        void SetPassPurchaseLocked(RpcBatch batch);
        void SetBonusRewardsCollected(RpcBatch batch);
        void RefreshBonusRewards(RpcBatch batch, ServerContext.BonusRewards bonusRewards);
        void RefreshRewards(RpcBatch batch, ServerContext.Rewards rewards);
        void Activate(RpcBatch batch, ServerContext.ActiveSeason activeSeason);
        /// <summary>
        /// Hands over the season that comes next, with its key and start, so the client needs no
        /// further request for them.
        /// </summary>
        void Deactivate(RpcBatch batch, ServerContext.UpcomingSeason upcomingSeason);
        void OnInactiveSeasonBecameAvailable(RpcBatch batch, ServerContext.UpcomingSeason upcomingSeason);
        /// <summary>
        /// Adds to the count, unlike SetLastWatchedTokens, which sends the value itself.
        /// </summary>
        void AddTokens(RpcBatch batch, int delta);
        void ActivatePass(RpcBatch batch);
        void RefreshAssistant(RpcBatch batch, ServerContext.Assistant assistant);
        void SetLastWatchedTokens(RpcBatch batch, int tokens);
        void SetWatched(RpcBatch batch);
        void SetStartMenuWatched(RpcBatch batch);
        void SetFirstActivationWatched(RpcBatch batch);
        void SetPassActivationWatched(RpcBatch batch);
        /// <summary>
        /// A null time goes with a count that has no refill end to wait for.
        /// </summary>
        void SetAvailableMatchTokens(RpcBatch batch, int count, DateTime? finishRefillStepUtc);
        void SetNextNeedWatchProgressionStageIndex(RpcBatch batch, int? nextNeedWatchProgressionStageIndex);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetBasicRewardCollected(int index);
        void SetPassRewardCollected(int index);
        void SetPassPurchaseLocked();
        void SetBonusRewardsCollected();
        void RefreshBonusRewards(ServerContext.BonusRewards bonusRewards);
        void RefreshRewards(ServerContext.Rewards rewards);
        void Activate(ServerContext.ActiveSeason activeSeason);
        void Deactivate(ServerContext.UpcomingSeason upcomingSeason);
        void OnInactiveSeasonBecameAvailable(ServerContext.UpcomingSeason upcomingSeason);
        void AddTokens(int delta);
        void ActivatePass();
        void RefreshAssistant(ServerContext.Assistant assistant);
        void SetLastWatchedTokens(int tokens);
        void SetWatched();
        void SetStartMenuWatched();
        void SetFirstActivationWatched();
        void SetPassActivationWatched();
        void SetAvailableMatchTokens(int count, DateTime? finishRefillStepUtc);
        void SetNextNeedWatchProgressionStageIndex(int? nextNeedWatchProgressionStageIndex);
    }
}
