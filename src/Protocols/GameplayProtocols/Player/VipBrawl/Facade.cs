/*
 * Defines the VIP brawl event between client and server. The state is inactive, active, summing up
 * or waiting for the result to be applied, and SetState replaces it as a whole. The client starts
 * matches and applies their results, applies a pass purchase, and later applies the result of the
 * event. Phases and outcomes are told by concrete type, so callers must test the type before they
 * read its data.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.VipBrawl.Facade;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetState(RpcBatch batch, ServerContext.BaseStateInfo state);
        /// <summary>
        /// Matters only in the active state, the one that has isPassPurchased; no call takes the
        /// pass back.
        /// </summary>
        void SetPassPurchased(RpcBatch batch);
        /// <summary>
        /// Null leaves the player without a current crown.
        /// </summary>
        void SetCurrentCrown(RpcBatch batch, string? crownKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetState(ServerContext.BaseStateInfo state);
        void SetPassPurchased();
        void SetCurrentCrown(string? crownKey);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<string> StartMatch();
        IAsyncOperation<BaseMatchResult> ApplyMatchResult();
        IAsyncOperation NotifyCluster();
        IAsyncOperation FinishMissingMatch();
        IAsyncOperation ApplyPurchase();
        /// <summary>
        /// Of the three result types, only ParticipatedResult has a place and a win count.
        /// </summary>
        IAsyncOperation<BaseEventResult> ApplyEventResult();
        IAsyncOperation<LeaderboardData> GetLeaderboardData();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator StartMatch(RpcResult<string> result);
        IEnumerator ApplyMatchResult(RpcResult<BaseMatchResult> result);
        IEnumerator NotifyCluster();
        IEnumerator FinishMissingMatch();
        IEnumerator ApplyPurchase();
        IEnumerator ApplyEventResult(RpcResult<BaseEventResult> result);
        IEnumerator GetLeaderboardData(RpcResult<LeaderboardData> result);
    }
}

public sealed class ServerContext
{
    public BaseStateInfo? state;
    public int clubPointsToUnlock;
    public string? currentCrownKey;

    /// <summary>Of the events to come.</summary>
    public required DateTime[] eventStartUtcs;

    public abstract class BaseStateInfo;

    public sealed class InactiveStateInfo : BaseStateInfo
    {
        public required BaseState state;

        public abstract class BaseState;

        public sealed class LockedState : BaseState
        {
            public int clubPointsToUnlock;
            /// <summary>
            /// An event can be running while the player is locked out, so LockedState doesn't mean
            /// that none is on.
            /// </summary>
            public bool hasActiveEvent;
        }

        public sealed class AwaitingEventStartState : BaseState
        {
            public DateTime eventStartUtc;
        }

        public sealed class NoEventsState : BaseState;
    }

    public sealed class ActiveStateInfo : BaseStateInfo
    {
        public required IapClientPrice passIapPrice;
        public int freeAttemptsCount;
        public DateTime eventFinishUtc;
        public bool isPassPurchased;
        /// <summary>
        /// Null while no match is under way.
        /// </summary>
        public Match? currentMatch;
        public required Reward[] rewards;

        public sealed class Match
        {
            public required string searchToken;
        }
    }

    /// <summary>
    /// Covers places up to an upper bound: with bounds 1, 3 and 10, place 2 gets the second reward
    /// and place 11 gets none.
    /// </summary>
    public sealed class Reward
    {
        /// <summary>The last place that still gets this reward.</summary>
        public long maxPlaceNumber;
    }

    /// <summary>
    /// Keeps the rewards at hand, unlike SummingUpStateInfo, which holds no data.
    /// </summary>
    public sealed class WaitApplyResultStateInfo : BaseStateInfo
    {
        public required Reward[] rewards;
    }

    public sealed class SummingUpStateInfo : BaseStateInfo;
}

public abstract class BaseEventResult;

public sealed class ParticipatedResult : BaseEventResult
{
    public long placeNumber;
    public long winsCount;
    /// <summary>
    /// Null when no crown was granted, which can happen even to a participant.
    /// </summary>
    public VipBrawlCrownAppliedGood? crownAppliedGood;
}

public sealed class NotParticipatedResult : BaseEventResult;

public sealed class OverdueParticipatedResult : BaseEventResult;

/// <summary>
/// Only AppliedMatchResult says who won and what changed; an expired or cancelled match has
/// neither.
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
    /// Computed from appliedGood, so the two can't disagree.
    /// </summary>
    public bool hasReward => appliedGood != null;
}

public sealed class LeaderboardData
{
    public required PlayerData[] topPlayers;
    /// <summary>
    /// Required yet nullable, so the creator must state outright that there is no entry for the
    /// player.
    /// </summary>
    public required CurrentPlayerData? currentPlayer;
    public int maxTopPlayersCount;

    /// <summary>
    /// Has no place number, so a rank has to come from the entry's position in topPlayers.
    /// </summary>
    public sealed class PlayerData
    {
        public required Nickname nickname;
        public required Avatar avatar;
        public int accountLevelIndex;
        public int leagueIndex;
        public long winsCount;
    }

    /// <summary>
    /// Has its own place number, so a player who isn't among the top ones can still be ranked.
    /// </summary>
    public sealed class CurrentPlayerData
    {
        public long placeNumber;
        public long winsCount;
    }

    public sealed class Nickname
    {
        public required string text;
        public bool isPremium;
    }

    public sealed class Avatar
    {
        public string? key;
        public bool facebook;
        public int frameIndex;
        public string? vipBrawlCrownKey;
    }
}

/// <summary>
/// Both parts must be set even if nothing was gained, with a count of 0 and a null appliedGood.
/// </summary>
public sealed class LocalPlayerDelta
{
    public required SeasonTokensReward seasonTokens;
    public required AccountProgressReward accountProgressReward;
}

public sealed class SeasonTokensReward
{
    public int count;
}

public sealed class EventIsNotActiveSoftProtocolException : SoftProtocolException;
