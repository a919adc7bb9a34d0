/*
 * Defines the win streak feature's contract between client and server. ServerContext is the full
 * snapshot, and IClient calls then carry changes to it, such as a state switch, a life or a stage
 * unlocked. IServer carries the player's requests: collecting rewards, buying lives, and starting
 * and settling matches. Most of the data exists only in ActiveState, so code on either side must
 * check the current state's type before it touches lives, streak or rewards.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.WinStreakCore;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// A null context means that the player is no longer in a match.
        /// </summary>
        void InMatchChanged(RpcBatch batch, ServerContext.Match? matchContext);
        void Activate(RpcBatch batch, ServerContext.ActiveState activeState);
        /// <summary>
        /// The next state is sent whole, because the active data cannot be turned into an upcoming
        /// or empty state on the client.
        /// </summary>
        void Deactivate(RpcBatch batch, ServerContext.BaseState nextState);
        void OnInactiveBecameAvailable(RpcBatch batch, ServerContext.BaseState nextState);
        void SetStartMenuWatched(RpcBatch batch);
        /// <summary>
        /// Carries no amount, so each call stands for one life: from 3 lives, two calls leave 1. A
        /// repeated or skipped call would leave the client's count wrong.
        /// </summary>
        void ConsumeLife(RpcBatch batch);
        void AddLife(RpcBatch batch);
        void IncrementStreakCount(RpcBatch batch);
        /// <summary>
        /// Sends only the index, so the receiver must find the stage in the rewards it already
        /// holds.
        /// </summary>
        void UnlockStageReward(RpcBatch batch, int stageIndex);
        void SetStageRewardCollected(RpcBatch batch, int stageIndex);
        /// <summary>
        /// Replaces the whole set of stages, including their lock and collection states, rather
        /// than a single entry.
        /// </summary>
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

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Yields an array because one stage may hold several goods, as MultiReward does.
        /// </summary>
        IAsyncOperation<IAppliedGood[]> CollectStageReward(string scheduleKey, int stageIndex);
        IAsyncOperation SetStartWinStreakMenuWatched(string scheduleKey);
        IAsyncOperation PurchaseLife(string scheduleKey);
        /// <summary>
        /// The schedule key names the run the client believes is active, which lets the receiver
        /// notice a request made for another one.
        /// </summary>
        IAsyncOperation<string> StartPvpMatch(string scheduleKey);
        /// <summary>
        /// Takes no key, so the receiver has to know which match is meant from its own records.
        /// </summary>
        IAsyncOperation<BaseMatchResult> ApplyMatchResult();
        IAsyncOperation NotifyCluster();
        IAsyncOperation FinishMissingMatch();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator CollectStageReward(RpcResult<IAppliedGood[]> result, string scheduleKey, int stageIndex);
        IEnumerator SetStartWinStreakMenuWatched(string scheduleKey);
        IEnumerator PurchaseLife(string scheduleKey);
        IEnumerator StartPvpMatch(RpcResult<string> result, string scheduleKey);
        IEnumerator ApplyMatchResult(RpcResult<BaseMatchResult> result);
        IEnumerator NotifyCluster();
        IEnumerator FinishMissingMatch();
    }
}

/// <summary>
/// Snapshot of the feature for one player. The current match sits beside the state rather than
/// inside ActiveState, so it can be described whatever the state is.
/// </summary>
public sealed class ServerContext
{
    /// <summary>
    /// Null when no match is under way.
    /// </summary>
    public Match? currentMatch;
    public required BaseState currentState;
    public int minimumRequiredClubPoints;

    public sealed class Match
    {
        public required string winStreakKey;
    }

    /// <summary>
    /// Root of the states. Disabled and unavailable derive from it directly, while the rest pass
    /// through BaseAvailableState, so one type test separates the two groups.
    /// </summary>
    public abstract class BaseState;

    public sealed class DisabledState : BaseState;

    public sealed class UnavailableState : BaseState;

    /// <summary>
    /// Not abstract, so an instance of exactly this type can exist and a type switch should allow
    /// for it.
    /// </summary>
    public class BaseAvailableState : BaseState;

    public sealed class EmptyScheduleState : BaseAvailableState;

    /// <summary>
    /// Shared by upcoming and active states, the ones that have a specific win streak to name.
    /// </summary>
    public abstract class BaseKnownState : BaseAvailableState
    {
        public required string winStreakKey;
    }

    public sealed class UpcomingState : BaseKnownState
    {
        public DateTime startUtc;
    }

    /// <summary>
    /// The only state with lives, streak and rewards. It carries two keys: winStreakKey from its
    /// base, and scheduleKey, which the IServer requests take.
    /// </summary>
    public sealed class ActiveState : BaseKnownState
    {
        public required string scheduleKey;
        public DateTime finishUtc;
        public bool isStartMenuWatched;
        public required StagesReward stagesReward;
        public int streakCount;
        public int maxStreakCount;
        public int maxLives;
        public int currentLives;
        public required HardCurrencyClientPrice attemptHardPrice;
        /// <summary>
        /// Null when there is no following win streak to announce.
        /// </summary>
        public UpcomingState? nextNotificationWinStreak;

        public sealed class StagesReward
        {
            public required BaseReward[] rewards;

            /// <summary>
            /// Marker without members: the implementing classes hold no data, so a stage's status
            /// is read by testing the type.
            /// </summary>
            public interface IState;

            public sealed class LockedState : IState;

            public sealed class ReadyToCollectState : IState;

            public sealed class CollectedState : IState;

            /// <summary>
            /// Holds what both reward shapes share, so status and key can be read without knowing
            /// whether one good or several follow.
            /// </summary>
            public abstract class BaseReward
            {
                public required IState state;
                public required string rewardKey;
            }

            public sealed class BasicReward : BaseReward
            {
                public required IClientGood clientGood;
            }

            /// <summary>
            /// Used for several goods in one stage; its status is still single, so they are locked
            /// or collected together.
            /// </summary>
            public sealed class MultiReward : BaseReward
            {
                public required IClientGood[] clientGoods;
            }
        }
    }
}

/// <summary>
/// Outcome of ApplyMatchResult. Expired and cancelled are bare types, and only the applied one has
/// a winner flag and gains.
/// </summary>
public abstract class BaseMatchResult;

public sealed class ExpiredMatchResult : BaseMatchResult;

public sealed class CancelledMatchResult : BaseMatchResult;

public sealed class AppliedMatchResult : BaseMatchResult
{
    public bool won;
    public required LocalPlayerDelta localPlayerDelta;
}

public sealed class AccountProgressReward
{
    public AccountProgressAppliedGood? appliedGood;

    /// <summary>
    /// Computed from appliedGood on each read, so the two cannot disagree.
    /// </summary>
    public bool hasReward => appliedGood != null;
}

/// <summary>
/// What the local player gained from an applied match; both parts are required, and a missing
/// reward shows as a null good or a zero count inside them.
/// </summary>
public sealed class LocalPlayerDelta
{
    public required AccountProgressReward accountProgressReward;
    public required SeasonTokensReward seasonTokens;
}

/// <summary>
/// Holds the rewards of both participants, unlike LocalPlayerDelta, which covers one.
/// </summary>
public sealed class MatchResultServerContext
{
    public required ParticipantReward playerReward;
    /// <summary>
    /// Null when there is no opponent reward to report.
    /// </summary>
    public ParticipantReward? opponentReward;

    public sealed class ParticipantReward
    {
        public required SeasonTokensReward seasonTokens;
        public required AccountProgressReward accountProgressReward;
    }

    /// <summary>
    /// Within this class the name means this nested type, not the one in the namespace. The two are
    /// unrelated to the compiler, so values must be copied across field by field.
    /// </summary>
    public sealed class SeasonTokensReward
    {
        public int count;
    }

    /// <summary>
    /// Nested for the same reason as the tokens type, and likewise not assignable to its namesake
    /// in the namespace.
    /// </summary>
    public sealed class AccountProgressReward
    {
        public AccountProgressAppliedGood? appliedGood;

        public bool hasReward => appliedGood != null;
    }
}

public sealed class SeasonTokensReward
{
    public int count;
}

/// <summary>
/// Separate from WrongWinStreakSoftProtocolException so that callers can handle each failure in its
/// own catch.
/// </summary>
public sealed class EventIsNotActiveSoftProtocolException : SoftProtocolException;

public sealed class WrongWinStreakSoftProtocolException : SoftProtocolException;
