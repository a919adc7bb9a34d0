/*
 * Defines the pitfall event, a winstreak race against other competitors: its state, the server's
 * messages to the client and the client's requests. The states are inactive, ready to start, in
 * progress, last chance and finished, and the client is told of a new one by a call that carries
 * its full context. Between those calls, UpdateProgress, UpdateMembers and MarkInfoAsWatched
 * change parts of a running state. The client's requests start the event, collect the reward, mark
 * the info as watched or close the event.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Events.PitfallEvent;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetReadyToStartState(RpcBatch batch, ServerContext.ReadyToStartState readyToStartStateContext);
        void SetProgressState(RpcBatch batch, ServerContext.ProgressState progressStateContext);
        void SetLastChanceState(RpcBatch batch, ServerContext.LastChanceState lastChanceStateContext);
        void SetFinishedState(RpcBatch batch, ServerContext.FinishedState finishedStateContext);
        void Finish(RpcBatch batch, ServerContext.InactiveState inactiveStateContext);
        /// <summary>
        /// Sends the change in the streak, not its new length: at a winstreak of 3, a delta of 1
        /// stands for 4.
        /// </summary>
        void UpdateProgress(RpcBatch batch, int winstreakDelta);
        /// <summary>
        /// Members come here under int keys, but Competitors keeps them in a list, so the receiver
        /// cannot simply assign one to the other.
        /// </summary>
        void UpdateMembers(RpcBatch batch, Dictionary<int, ServerContext.Member> membersContexts);
        void MarkInfoAsWatched(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetReadyToStartState(ServerContext.ReadyToStartState readyToStartStateContext);
        void SetProgressState(ServerContext.ProgressState progressStateContext);
        void SetLastChanceState(ServerContext.LastChanceState lastChanceStateContext);
        void SetFinishedState(ServerContext.FinishedState finishedStateContext);
        void Finish(ServerContext.InactiveState inactiveStateContext);
        void UpdateProgress(int winstreakDelta);
        void UpdateMembers(Dictionary<int, ServerContext.Member> membersContexts);
        void MarkInfoAsWatched();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Start();
        /// <summary>
        /// The good has the hard currency type, matching Reward.good, so no cast is needed to read
        /// the amount side of it.
        /// </summary>
        IAsyncOperation<HardCurrencyAppliedGood> CollectRewardsAndFinish();
        IAsyncOperation MarkInfoAsWatched();
        IAsyncOperation CloseEvent();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Start();
        IEnumerator CollectRewardsAndFinish(RpcResult<HardCurrencyAppliedGood> result);
        IEnumerator MarkInfoAsWatched();
        IEnumerator CloseEvent();
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Null means that no state has been set, which readers must handle apart from InactiveState.
    /// </summary>
    public IState? state;

    public interface IState;

    public sealed class InactiveState : IState;

    /// <summary>
    /// Shared by the ready and the running states, so the reward can be shown before the event
    /// starts and after it ends.
    /// </summary>
    public class BaseRewardInfoState : IState
    {
        public required Reward reward;
    }

    public sealed class ReadyToStartState : BaseRewardInfoState
    {
        /// <summary>Until then the player may start the event.</summary>
        public DateTime slotEndUtc;

        /// <summary>
        /// Repeated in Progress, because this state has no Progress object to read it from.
        /// </summary>
        public int maxWinstreak;
    }

    /// <summary>
    /// Groups the three states of a started event, so common code can read the progress and
    /// competitors without knowing which one it has.
    /// </summary>
    public abstract class BaseRunningState : BaseRewardInfoState
    {
        public DateTime eventEndUtc;
        public required Progress progress;
        public required Competitors competitors;
        public bool infoWatched;
    }

    public sealed class ProgressState : BaseRunningState;

    public sealed class LastChanceState : BaseRunningState
    {
        /// <summary>
        /// Declared separately in LastChanceState and FinishedState, not in their base, so a reader
        /// must test for the concrete type. ProgressState has no such field.
        /// </summary>
        public bool won;
    }

    public sealed class FinishedState : BaseRunningState
    {
        public bool won;
    }

    public sealed class Progress
    {
        public int maxWinstreak;
        public int winstreak;
    }

    public sealed class Reward
    {
        public required HardCurrencyClientGood good;
    }

    public sealed class Competitors
    {
        /// <summary>How many are left at each length of the streak.</summary>
        public required List<int> totalBotsQuantitiesByWinstreak;

        public required List<Member> members;
    }

    public sealed class Member
    {
        public int playerIndex;
        public required Avatar avatar;

        public sealed class Avatar
        {
            /// <summary>
            /// Null when no key is given; facebook and frameIndex are still set on their own.
            /// </summary>
            public string? key;
            public bool facebook;
            public int frameIndex;
        }
    }
}

public sealed class ProgressStoppedSoftProtocolExecption : SoftProtocolException;
