/*
 * Declares the collection progress messages sent to the client, with the receiver mirroring the
 * batched sender. AddPoints and AddCollectedRewards extend the existing state, whereas SetRank,
 * SetLastWatchedPoints and UpdateRewardsList replace it. Stage and rank indexes refer to the
 * arrays in ServerContext, so those must match on both sides.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesCollectionProgression;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AddPoints(RpcBatch batch, int pointsDiff);
        void AddCollectedRewards(RpcBatch batch, HashSet<int> stageIndexes);
        void SetRank(RpcBatch batch, int rankIndex);
        void SetLastWatchedPoints(RpcBatch batch, int points);
        void UpdateRewardsList(RpcBatch batch, ServerContext.Stage[] newStages);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddPoints(int pointsDiff);
        void AddCollectedRewards(HashSet<int> stageIndexes);
        void SetRank(int rankIndex);
        void SetLastWatchedPoints(int points);
        void UpdateRewardsList(ServerContext.Stage[] newStages);
    }
}
