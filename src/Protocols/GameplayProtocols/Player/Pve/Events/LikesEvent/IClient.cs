/*
 * Keeps the client's copy of the likes event up to date. The three Set...State calls and Finish
 * bring a whole new state, while the others bring small changes to the points, the rewards and the
 * watched marks. Receiver methods match the sender's, less the batch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Events.LikesEvent;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetProgressState(RpcBatch batch, ServerContext.ProgressState progressStateContext);
        void SetLastChanceState(RpcBatch batch, ServerContext.LastChanceState lastChanceStateContext);
        void SetFinishedState(RpcBatch batch, ServerContext.FinishedState finishedStateContext);
        void Finish(RpcBatch batch, ServerContext.InactiveState inactiveStateContext);
        /// <summary>
        /// Sends the points gained, not the total: at 40 points, a delta of 5 stands for 45.
        /// Applying a call twice would count the gain twice.
        /// </summary>
        void UpdateProgress(RpcBatch batch, int pointsDelta, int[] newUnlockedRewardsIndexes);
        /// <summary>
        /// Takes a single index, though the parameter's name is plural.
        /// </summary>
        void SetRewardCollected(RpcBatch batch, int collectedRewardsIndexes);
        void SetLastWatchedTokensPreview(RpcBatch batch, int points);
        void SetLastWatchedTokensProgress(RpcBatch batch, int points);
        void MarkBadgeAsWatched(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetProgressState(ServerContext.ProgressState progressStateContext);
        void SetLastChanceState(ServerContext.LastChanceState lastChanceStateContext);
        void SetFinishedState(ServerContext.FinishedState finishedStateContext);
        void Finish(ServerContext.InactiveState inactiveStateContext);
        void UpdateProgress(int pointsDelta, int[] newUnlockedRewardsIndexes);
        void SetRewardCollected(int collectedRewardsIndexes);
        void SetLastWatchedTokensPreview(int points);
        void SetLastWatchedTokensProgress(int points);
        void MarkBadgeAsWatched();
    }
}
