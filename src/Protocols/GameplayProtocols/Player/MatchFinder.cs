/*
 * Declares the search for an opponent and the way into the match. The player sends a search
 * request with a token, awaits a result, and on success asks for a session holding the match
 * server's host and a session token. Cancellation goes through a protocol of its own. Results,
 * searches, matches, avatars and booster effects are class families told apart by runtime type,
 * and ServerContext holds the current search or match.
 */
using System.Collections;
using Common.DataTypes;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.MatchFinder;

public interface IParallelServer : IRpcProtocol<IParallelServer.ISender, IParallelServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Returns completion and no search result; the outcome of a cancelled search has its own
        /// type, CancelResult.
        /// </summary>
        IAsyncOperation RequestSearchCancellation();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator RequestSearchCancellation();
    }
}

[Secret]
public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Completes without a result, which comes from AwaitSearchResult instead.
        /// </summary>
        IAsyncOperation SendSearchRequest(string searchToken);
        /// <summary>
        /// The declared type is the base class, so the caller must test for SuccessResult before
        /// reading matchId or opponentInfo.
        /// </summary>
        IAsyncOperation<BaseSearchResult> AwaitSearchResult();
        IAsyncOperation<MatchSessionInfo> RequestConnect();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SendSearchRequest(string searchToken);
        /// <summary>
        /// The result object stands in for a return value, which an iterator method cannot give.
        /// </summary>
        IEnumerator AwaitSearchResult(RpcResult<BaseSearchResult> result);
        IEnumerator RequestConnect(RpcResult<MatchSessionInfo> result);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Separate nullable fields, so the types alone do not stop both being set or both being null.
    /// </summary>
    public BaseMatchInfo? matchInfo;
    public BaseSearchInfo? searchInfo;

    /// <summary>The last match is settled and the player has not yet confirmed it.</summary>
    public bool needNotifyCluster;

    public abstract class BaseSearchInfo
    {
        public required string searchToken;
        /// <summary>
        /// False by default, so a search can be recorded before its request has been sent.
        /// </summary>
        public bool requestSent;
    }

    public sealed class ClubMatchSearchInfo : BaseSearchInfo
    {
        public int clubIndex;
    }

    public sealed class VipBrawlSearchInfo : BaseSearchInfo;

    public abstract class BaseMatchInfo
    {
        /// <summary>
        /// Same field as in BaseSearchInfo, which lets a match be tied to the search that led to
        /// it.
        /// </summary>
        public required string searchToken;
        public long matchId;
    }

    public sealed class ClubMatchInfo : BaseMatchInfo
    {
        public int clubIndex;
    }

    public sealed class VipBrawlMatchInfo : BaseMatchInfo
    {
        public required string matchActionId;
    }

    /// <summary>
    /// Has no counterpart among the search infos, so do not assume a search subclass for each match
    /// subclass.
    /// </summary>
    public sealed class WinStreakMatchInfo : BaseMatchInfo
    {
        public required string matchActionId;
    }
}

public abstract class BaseAvatar;

/// <summary>
/// Stands for no avatar as a type of its own, which lets a required avatar field be filled without
/// null.
/// </summary>
public sealed class EmptyAvatar : BaseAvatar;

public sealed class MetaAvatar : BaseAvatar
{
    public required string avatarKey;
}

public sealed class UrlAvatar : BaseAvatar
{
    public required string url;
}

/// <summary>
/// Failures share this base with success, so even they have to supply matchActionId.
/// </summary>
public abstract class BaseSearchResult
{
    public required string matchActionId;
}

public sealed class InternalErrorResult : BaseSearchResult;

public sealed class CancelResult : BaseSearchResult;

public sealed class TimeoutResult : BaseSearchResult;

public sealed class Assistant
{
    public required string key;
    public int energyValue;
    public int maxEnergyValue;
    /// <summary>
    /// Sent as a flag beside the energy values, so a reader need not work it out from them.
    /// </summary>
    public bool isEnoughCharge;
    public int level;
    public required string abilityKey;
}

public sealed class CoreParametersBooster
{
    public required string key;
    public BoosterRarity rarity;
    /// <summary>
    /// Nesting runs booster, buffs, effects, and each level has its own key.
    /// </summary>
    public required Buff[] buffs;

    public sealed class Buff
    {
        public required string key;
        public int levelIndex;
        public required BaseEffect[] effects;
    }

    public abstract class BaseEffect
    {
        public required string key;
    }

    public abstract class BaseCoreParameterEffect : BaseEffect
    {
        /// <summary>
        /// Unsigned, so a negative effect cannot be expressed.
        /// </summary>
        public uint value;
    }

    /// <summary>
    /// This and the other concrete effects add no fields; the type alone tells which parameter
    /// value applies to.
    /// </summary>
    public sealed class FirstStrikeForceEffect : BaseCoreParameterEffect;

    public sealed class SpinEffect : BaseCoreParameterEffect;

    public sealed class BounceEffect : BaseCoreParameterEffect;

    public sealed class AccuracyEffect : BaseCoreParameterEffect;

    public sealed class AccuracyPredictEffect : BaseCoreParameterEffect;

    public sealed class BouncePredictEffect : BaseCoreParameterEffect;

    public sealed class FirstStrikeProbabilityEffect : BaseCoreParameterEffect;
}

public sealed class MatchServerInfo
{
    public required Host host;
}

public sealed class MatchSessionInfo
{
    public required MatchServerInfo matchServerInfo;
    public required string sessionToken;
}

public sealed class Nickname
{
    public required string value;
    public bool isPremium;
}

public sealed class OpponentInfo
{
    public required Nickname nickname;
    public required BaseAvatar avatar;
    public int accountProgressLevelIndex;
    public int leagueIndex;
    public int cuesCollectionRank;
    /// <summary>
    /// Nullable, as are the booster and the assistant, so an opponent may lack any of the three.
    /// </summary>
    public string? vipBrawlCrownKey;
    public CoreParametersBooster? coreParametersBooster;
    public int clubPoints;
    public Assistant? assistant;
}

public sealed class SuccessResult : BaseSearchResult
{
    public long matchId;
    public required OpponentInfo opponentInfo;
}

/// <summary>
/// Derives from SoftProtocolException, so a handler for that base type catches it too.
/// </summary>
public sealed class NoMatchFoundException : SoftProtocolException;

public sealed class NoOngoingMatchFoundException : SoftProtocolException;
