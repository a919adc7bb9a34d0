/*
 * Defines the treasure event, in which points unlock a line of rewards: its state, the server's
 * messages and the client's requests. The context builds on RewardLineContext, which holds the
 * running state's fields, and adds the concrete types. Calls that change the stage bring a full
 * state; the others change points, rewards or watched marks. Rewards are named by index in the
 * calls, so both sides must hold them in the same order.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Events.TreasureEvent;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetProgressState(RpcBatch batch, ServerContext.ProgressState progressStateContext);
        void SetLastChanceState(RpcBatch batch, ServerContext.LastChanceState lastChanceStateContext);
        void SetFinishedState(RpcBatch batch, ServerContext.FinishedState finishedStateContext);
        void Finish(RpcBatch batch, ServerContext.InactiveState inactiveStateContext);
        /// <summary>
        /// Points come as a gain, not a total: at 10 points, a delta of 5 stands for 15.
        /// </summary>
        void UpdateProgress(RpcBatch batch, int pointsDelta, int[] newUnlockedRewardsIndexes);
        /// <summary>
        /// Takes one index, though the name is plural.
        /// </summary>
        void SetRewardCollected(RpcBatch batch, int collectedRewardsIndexes);
        void SetLastWatchedTokensPreview(RpcBatch batch, int points);
        void SetLastWatchedTokensProgress(RpcBatch batch, int points);
        void MarkInfoAsWatched(RpcBatch batch);
        void UpdateRewards(RpcBatch batch, ServerContext.Reward[] newRewards);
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
        void MarkInfoAsWatched();
        void UpdateRewards(ServerContext.Reward[] newRewards);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> CollectReward(int rewardIndex);
        IAsyncOperation SetLastWatchedTokensPreview(int points);
        IAsyncOperation SetLastWatchedTokensProgress(int points);
        IAsyncOperation MarkInfoAsWatched();
        IAsyncOperation CloseEvent();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator CollectReward(RpcResult<IAppliedGood[]> result, int rewardIndex);
        IEnumerator SetLastWatchedTokensPreview(int points);
        IEnumerator SetLastWatchedTokensProgress(int points);
        IEnumerator MarkInfoAsWatched();
        IEnumerator CloseEvent();
    }
}

public sealed class ServerContext : RewardLineContext
{
    public IState? state;

    /// <summary>
    /// Marks what may be stored in state. RunningState does not implement it, so BaseRunningState
    /// adds it.
    /// </summary>
    public interface IState;

    /// <summary>
    /// Groups the last chance and finished states, but does not extend IState.
    /// </summary>
    public interface IResultState;

    public sealed class InactiveState : IState;

    /// <summary>
    /// Inherits progress as null and rewards as an empty array. Neither is required, so the
    /// compiler does not insist on them, and progress must be set before it is read.
    /// </summary>
    public abstract class BaseRunningState : RunningState, IState
    {
        /// <summary>
        /// Reads the inherited field under this event's name; to change it, set watched.
        /// </summary>
        public bool infoWatched => watched;
    }

    public sealed class ProgressState : BaseRunningState;

    public sealed class LastChanceState : BaseRunningState, IResultState, ILastChanceState;

    public sealed class FinishedState : BaseRunningState, IResultState, IFinishedState;

    /// <summary>
    /// The inherited progress field has the base type, so reading it as Progress takes a cast.
    /// </summary>
    public sealed class Progress : BaseProgress;

    public sealed class Reward : BaseReward;
}

public sealed class ProgressStoppedSoftProtocolExecption : SoftProtocolException;
