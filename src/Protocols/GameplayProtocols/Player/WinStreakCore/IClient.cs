/*
 * Declares how the server keeps the client's win streak data up to date after the first snapshot.
 * Sender methods take an RpcBatch and return nothing, and the receiver twins drop that argument.
 * Some calls replace a whole part of the state, others make a small step, so the order in which
 * they are applied matters.
 */
using Common.GameplayProtocols.Player.Prices;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.WinStreakCore;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Null clears the current match.
        /// </summary>
        void InMatchChanged(RpcBatch batch, ServerContext.Match? matchContext);
        void Activate(RpcBatch batch, ServerContext.ActiveState activeState);
        void Deactivate(RpcBatch batch, ServerContext.BaseState nextState);
        void OnInactiveBecameAvailable(RpcBatch batch, ServerContext.BaseState nextState);
        void SetStartMenuWatched(RpcBatch batch);
        void ConsumeLife(RpcBatch batch);
        void AddLife(RpcBatch batch);
        /// <summary>
        /// Adds one step rather than sending the total, so the receiver must already hold the right
        /// count.
        /// </summary>
        void IncrementStreakCount(RpcBatch batch);
        void UnlockStageReward(RpcBatch batch, int stageIndex);
        /// <summary>
        /// Identifies the stage by index only; the goods themselves come from CollectStageReward.
        /// </summary>
        void SetStageRewardCollected(RpcBatch batch, int stageIndex);
        void RefreshRewards(RpcBatch batch, ServerContext.ActiveState.StagesReward stagesReward);
        void RefreshAttemptPrice(RpcBatch batch, HardCurrencyClientPrice price);
    }

    public interface IReceiver : IRpcReceiver
    {
        void InMatchChanged(ServerContext.Match? matchContext);
        void Activate(ServerContext.ActiveState activeState);
        void Deactivate(ServerContext.BaseState nextState);
        void OnInactiveBecameAvailable(ServerContext.BaseState nextState);
        void SetStartMenuWatched();
        void ConsumeLife();
        void AddLife();
        void IncrementStreakCount();
        void UnlockStageReward(int stageIndex);
        void SetStageRewardCollected(int stageIndex);
        void RefreshRewards(ServerContext.ActiveState.StagesReward stagesReward);
        void RefreshAttemptPrice(HardCurrencyClientPrice price);
    }
}
