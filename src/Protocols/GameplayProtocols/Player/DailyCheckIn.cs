/*
 * Defines the daily check-in exchange: the state, the messages that update it on the client, and
 * the requests made to the server. The state is either unavailable, with a required club, or
 * available with a minor and a major line of rewards. Collecting is a request that returns the
 * applied goods, while the client messages name the collected reward only by its index.
 */
using System.Collections;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.DailyCheckIn;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetNewDailyCheckIn(RpcBatch batch, ServerContext.AvailableState availableState);
        void SetNewRewardLine(RpcBatch batch, ServerContext.AvailableState availableState);
        /// <summary>
        /// Unlocking and moving the timer travel in one message, so the receiver need not wait for
        /// a separate SetTimer.
        /// </summary>
        void UnlockNextMajorReward(RpcBatch batch, DateTime? newRefreshUtc);
        void UnlockNextMinorReward(RpcBatch batch, DateTime? newRefreshUtc);
        void SetTimer(RpcBatch batch, DateTime? newRefreshUtc);
        void SetWatched(RpcBatch batch);
        void CollectMajorReward(RpcBatch batch, int rewardIndex);
        void CollectMinorReward(RpcBatch batch, int rewardIndex);
        /// <summary>
        /// Carries both lines whole, so an index kept from before may point at a different reward
        /// afterwards.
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

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched();
        IAsyncOperation<IAppliedGood> CollectMajorReward(int rewardIndex);
        IAsyncOperation<IAppliedGood[]> CollectMinorReward(int rewardIndex, AnalyticSource analyticSource);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched();
        /// <summary>
        /// An enumerator cannot return a value to the caller, so the applied good is handed back
        /// through the result argument.
        /// </summary>
        IEnumerator CollectMajorReward(RpcResult<IAppliedGood> result, int rewardIndex);
        IEnumerator CollectMinorReward(RpcResult<IAppliedGood[]> result, int rewardIndex, AnalyticSource analyticSource);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Holds one of the two sealed states below, so readers must test the concrete type before
    /// using its fields.
    /// </summary>
    public required BaseState state;

    public abstract class BaseState;

    public sealed class UnavailableState : BaseState
    {
        public int requiredClubIndex;
    }

    public sealed class AvailableState : BaseState
    {
        public DateTime? nextRefreshUtc;
        /// <summary>
        /// Minor and major rewards are indexed apart: index 0 here and index 0 in majorRewards are
        /// different rewards.
        /// </summary>
        public required Reward[] minorRewards;
        public required Reward[] majorRewards;
        public bool isWatched;
    }

    public sealed class Reward
    {
        public RewardState rewardState;
        public required IClientGood[] goods;
    }
}

/// <summary>Where the player collected a reward.</summary>
public enum AnalyticSource
{
    RewardsScreen = 0,
    Popup = 1,
}
