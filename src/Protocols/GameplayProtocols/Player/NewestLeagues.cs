/*
 * Defines the league event protocol, with its messages, state and leaderboards. The server pushes
 * a whole ServerContext through IClient.SetNewState. Its state is an ActiveStateInfo or an
 * InactiveStateInfo, and each wraps a nested state that tells the phase. In the two phases that
 * wait for a result, the player collects it through the matching IServer call. Leaderboards are
 * not in the pushed state and are fetched through IParallelServer.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.MathHelpers;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.NewestLeagues;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Sends the whole context rather than a change, so the receiver can replace what it holds.
        /// </summary>
        void SetNewState(RpcBatch batch, ServerContext serverContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetNewState(ServerContext serverContext);
    }
}

/// <summary>
/// The queries take no player or league, so the receiving side has to find them from its own
/// context.
/// </summary>
public interface IParallelServer : IRpcProtocol<IParallelServer.ISender, IParallelServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<long> GetCurrentPlaceNumber();
        IAsyncOperation<TopLeagueData> GetTopLeagueLeaderBoardData();
        IAsyncOperation<CurrentLeagueData> GetCurrentLeagueLeaderBoardData();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator GetCurrentPlaceNumber(RpcResult<long> result);
        IEnumerator GetTopLeagueLeaderBoardData(RpcResult<TopLeagueData> result);
        IEnumerator GetCurrentLeagueLeaderBoardData(RpcResult<CurrentLeagueData> result);
    }
}

/// <summary>
/// Each call answers one waiting state: ApplyResult goes with WaitApplyResultState, and
/// ApplyForcePromoteResult with WaitApplyForcePromoteResultState. Both return the goods as applied,
/// whereas the states list them as IClientGood.
/// </summary>
public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> ApplyResult();
        IAsyncOperation<IAppliedGood[]> ApplyForcePromoteResult();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyResult(RpcResult<IAppliedGood[]> result);
        IEnumerator ApplyForcePromoteResult(RpcResult<IAppliedGood[]> result);
    }
}

public sealed class ServerContext
{
    public required BaseStateInfo state;
    /// <summary>
    /// Null means no league is set, which 0 could not express, as it is an index.
    /// </summary>
    public int? leagueIndex;
}

public abstract class BaseLeagueData
{
    public required LeaderBoard leaderBoard;

    public sealed class LeaderBoard
    {
        public required MemberData[] membersData;
        public int leagueIndex;

        public sealed class MemberData
        {
            public required Nickname nickname;
            public required Avatar avatar;
            public int accountLevelIndex;
            public long points;
            public long playerId;
            public bool isForcePromoted;

            public sealed class Nickname
            {
                public required string text;
                public bool isPremium;
            }

            public sealed class Avatar
            {
                /// <summary>
                /// May be null, so check it before looking up an avatar.
                /// </summary>
                public string? key;
                public bool facebook;
                public int frameIndex;
                public string? vipBrawlCrownKey;
            }
        }
    }
}

public abstract class BaseStateInfo;

/// <summary>
/// Its nested BaseState is a different type from the one in InactiveStateInfo, so the phases of one
/// cannot be stored in the other.
/// </summary>
public sealed class ActiveStateInfo : BaseStateInfo
{
    public required BaseState state;

    public abstract class BaseState
    {
        public required string eventPresetKey;
    }

    public sealed class ActiveState : BaseState
    {
        public DateTime eventFinishUtc;

        /// <summary>By the index of the league.</summary>
        public required Dictionary<int, League> leagues;

        public sealed class League
        {
            public required PlacesReward[] placesRewards;

            /// <summary>With so many points the player goes up at once.</summary>
            public long? pointsToForceUp;

            /// <summary>
            /// Null when no range of places leads up; the next field does the same for going down.
            /// </summary>
            public RangeRaw<long>? upLeaguePlacesRange;
            public RangeRaw<long>? downLeaguePlacesRange;
            public long? divisionCapacity;

            public sealed class PlacesReward
            {
                public required RangeRaw<long> placesRange;
                public required IClientGood[] clientGoods;
            }
        }
    }

    /// <summary>
    /// Holds the outcome until the player calls IServer.ApplyResult. With isUpgrade and isDowngrade
    /// both false, the player moves neither up nor down.
    /// </summary>
    public sealed class WaitApplyResultState : BaseState
    {
        public int newLeagueIndex;
        public long resultPlaceNumber;
        public long points;
        public required IClientGood[] clientGoods;
        public bool isUpgrade;
        public bool isDowngrade;
        public bool isForcePromoted;
    }

    /// <summary>
    /// Holds a forced promotion until IServer.ApplyForcePromoteResult. It needs no direction flags,
    /// since the move is upward, and it still carries the event's finish time.
    /// </summary>
    public sealed class WaitApplyForcePromoteResultState : BaseState
    {
        public int newLeagueIndex;
        public long resultPlaceNumber;
        public long points;
        public DateTime eventFinishUtc;
        public required IClientGood[] clientGoods;
    }

    public sealed class WaitFinishingState : BaseState;

    public sealed class EntranceLockedState : BaseState
    {
        public DateTime eventFinishUtc;
    }
}

public sealed class CurrentLeagueData : BaseLeagueData
{
    /// <summary>None while the player is among the members.</summary>
    public PlayerData? notOnBoardPlayerData;

    /// <summary>
    /// Lets the client find its own row by comparing this with MemberData.playerId.
    /// </summary>
    public long currentPlayerId;

    public sealed class PlayerData
    {
        public long placeNumber;
        public long points;
    }
}

public sealed class InactiveStateInfo : BaseStateInfo
{
    public required BaseState state;

    public abstract class BaseState;

    public sealed class UnavailableState : BaseState
    {
        public int clubPointsToUnlock;
    }

    public sealed class AwaitingEventStartState : BaseState
    {
        public required string eventPresetKey;
        /// <summary>
        /// Null when the coming event is known by its preset but has no start time yet.
        /// </summary>
        public DateTime? eventStartUtc;
    }

    public sealed class NoEventsState : BaseState;
}

/// <summary>
/// Adds nothing to the base; CurrentLeagueData is the one that also describes the player.
/// </summary>
public sealed class TopLeagueData : BaseLeagueData;

public sealed class EventIsNotActiveProtocolException : SoftProtocolException;
