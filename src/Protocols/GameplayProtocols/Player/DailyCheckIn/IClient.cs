/*
 * Pushes daily check-in changes to the client, from a whole new available state down to a single
 * collected reward. The receiver repeats each sender call without the batch, so both signatures
 * must change together. Minor and major rewards have separate messages because an index alone does
 * not tell which line it belongs to.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.DailyCheckIn;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetNewDailyCheckIn(RpcBatch batch, ServerContext.AvailableState availableState);
        void SetNewRewardLine(RpcBatch batch, ServerContext.AvailableState availableState);
        /// <summary>
        /// A null time says that no next refresh is set.
        /// </summary>
        void UnlockNextMajorReward(RpcBatch batch, DateTime? newRefreshUtc);
        void UnlockNextMinorReward(RpcBatch batch, DateTime? newRefreshUtc);
        void SetTimer(RpcBatch batch, DateTime? newRefreshUtc);
        void SetWatched(RpcBatch batch);
        void CollectMajorReward(RpcBatch batch, int rewardIndex);
        void CollectMinorReward(RpcBatch batch, int rewardIndex);
        /// <summary>
        /// Both arrays come whole, so no merging by index is needed.
        /// </summary>
        void RefreshRewards(RpcBatch batch, ServerContext.Reward[] minorRewards, ServerContext.Reward[] majorRewards);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetNewDailyCheckIn(ServerContext.AvailableState availableState);
        void SetNewRewardLine(ServerContext.AvailableState availableState);
        void UnlockNextMajorReward(DateTime? newRefreshUtc);
        void UnlockNextMinorReward(DateTime? newRefreshUtc);
        void SetTimer(DateTime? newRefreshUtc);
        void SetWatched();
        void CollectMajorReward(int rewardIndex);
        void CollectMinorReward(int rewardIndex);
        void RefreshRewards(ServerContext.Reward[] minorRewards, ServerContext.Reward[] majorRewards);
    }
}
