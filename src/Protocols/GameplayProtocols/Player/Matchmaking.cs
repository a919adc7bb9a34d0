/*
 * Declares a player's path through a match, from search to settlement. FindMatch starts from a
 * club index and yields a search outcome, RequestConnect yields the session with its stakes, and
 * GetMatchResult yields how the match ended, with changes for both players when it was applied.
 * NotifyCluster returns nothing, and cancelling a search has a protocol of its own. Outcomes,
 * opponents and avatars are class families, so callers have to test the runtime type first.
 */
using System.Collections;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.MathHelpers;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Matchmaking;

/// <summary>
/// A separate protocol from IServer, so cancellation does not share a sender or receiver with
/// FindMatch.
/// </summary>
public interface IParallelServer : IRpcProtocol<IParallelServer.ISender, IParallelServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation RequestSearchCancellation();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator RequestSearchCancellation();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Gives the outcome itself, so its caller needs no second call to learn it.
        /// </summary>
        IAsyncOperation<BaseSearchResult> FindMatch(SearchInfo searchInfo);
        /// <summary>
        /// Gives the same kind of outcome as FindMatch but takes no SearchInfo, so it can be asked
        /// without the search's details.
        /// </summary>
        IAsyncOperation<BaseSearchResult> GetMatchSearchResult();
        IAsyncOperation<MatchSessionInfo> RequestConnect();
        /// <summary>
        /// Just AppliedMatchResult carries data; the expired and cancelled results say all they
        /// have to by their type.
        /// </summary>
        IAsyncOperation<BaseMatchResult> GetMatchResult();
        IAsyncOperation NotifyCluster();
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// Call arguments follow the result object, which carries the value an iterator method
        /// cannot return.
        /// </summary>
        IEnumerator FindMatch(RpcResult<BaseSearchResult> result, SearchInfo searchInfo);
        IEnumerator GetMatchSearchResult(RpcResult<BaseSearchResult> result);
        IEnumerator RequestConnect(RpcResult<MatchSessionInfo> result);
        IEnumerator GetMatchResult(RpcResult<BaseMatchResult> result);
        IEnumerator NotifyCluster();
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Nullable independently of searchInfo, so check each one for itself.
    /// </summary>
    public MatchInfo? matchInfo;
    public SearchInfo? searchInfo;

    /// <summary>The last match is settled and the player has not yet confirmed it.</summary>
    public bool needNotifyCluster;
}

public abstract class BaseAvatar;

/// <summary>
/// Fills the required avatar field when there is no picture, so null is not needed for that.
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

public abstract class BaseMatchResult;

public sealed class ExpiredMatchResult : BaseMatchResult;

public sealed class CancelledMatchResult : BaseMatchResult;

/// <summary>
/// Not abstract, so an opponent may be a plain instance with nickname and avatar alone.
/// </summary>
public class BaseOpponentInfo
{
    public required Nickname nickname;
    public required BaseAvatar avatar;
}

/// <summary>
/// Even a failed search has to supply matchActionId, since it is required here.
/// </summary>
public abstract class BaseSearchResult
{
    public required string matchActionId;
}

public sealed class InternalErrorResult : BaseSearchResult;

public sealed class CancelResult : BaseSearchResult;

public sealed class TimeoutResult : BaseSearchResult;

public sealed class AccountProgressReward
{
    public AccountProgressAppliedGood? appliedGood;

    /// <summary>
    /// Computed on each read, so it cannot disagree with the good: a null appliedGood gives false,
    /// a set one gives true.
    /// </summary>
    public bool hasReward => appliedGood != null;
}

public sealed class AdditionalReward
{
    public required IAppliedGood appliedGood;
}

/// <summary>
/// The two deltas differ in shape: the opponent's lacks slot, additional, season token and account
/// progress rewards.
/// </summary>
public sealed class AppliedMatchResult : BaseMatchResult
{
    public bool won;
    public int clubIndex;
    public required LocalPlayerDelta localPlayerDelta;
    public required OpponentDelta opponentDelta;
}

public sealed class Assistant
{
    public required string key;
    public int energyValue;
    public int maxEnergyValue;
    /// <summary>
    /// Stored on its own, not computed from energyValue and maxEnergyValue, so set it along with
    /// them.
    /// </summary>
    public bool isEnoughCharge;
    public int level;
    public required string abilityKey;
}

public sealed class AssistantPointsReward
{
    public required string assistantKey;
    public int pointsDiff;
}

/// <summary>
/// Adds club and progress details to the base; crown key, booster and assistant may still be null.
/// </summary>
public sealed class ClubMatchOpponentInfo : BaseOpponentInfo
{
    public int clubPoints;
    public Assistant? assistant;
    public int accountProgressLevelIndex;
    public int leagueIndex;
    public int cuesCollectionRank;
    public string? vipBrawlCrownKey;
    public CoreParametersBooster? coreParametersBooster;
}

public sealed class CoreParametersBooster
{
    public required string key;
    public BoosterRarity rarity;
    /// <summary>
    /// A booster holds buffs and a buff holds effects, so reading the values takes two nested
    /// loops.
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
        /// Unsigned, so an effect cannot carry a negative amount.
        /// </summary>
        public uint value;
    }

    /// <summary>
    /// The concrete effects add no fields; their type decides which parameter the value is for.
    /// </summary>
    public sealed class FirstStrikeForceEffect : BaseCoreParameterEffect;

    public sealed class SpinEffect : BaseCoreParameterEffect;

    public sealed class BounceEffect : BaseCoreParameterEffect;

    public sealed class AccuracyEffect : BaseCoreParameterEffect;

    public sealed class AccuracyPredictEffect : BaseCoreParameterEffect;

    public sealed class BouncePredictEffect : BaseCoreParameterEffect;

    public sealed class FirstStrikeProbabilityEffect : BaseCoreParameterEffect;
}

public sealed class LocalPlayerDelta
{
    public required SoftCurrencyAppliedGood softCurrencyReward;
    /// <summary>
    /// Plain number beside the applied good, so a bonus of 0 and one left unset look the same.
    /// </summary>
    public long softCurrencyBonus;
    /// <summary>
    /// Signed, so a loss of points can be sent as a negative number.
    /// </summary>
    public int clubPointsDiff;
    public int clubPointsBonus;
    public AssistantPointsReward? assistantPointsReward;
    /// <summary>
    /// Null when there is no slot reward; the object exists with inSlot false when the loot box
    /// found no free slot.
    /// </summary>
    public SlotReward? slotReward;
    public AdditionalReward? additionalReward;
    public required SeasonTokensReward seasonTokens;
    /// <summary>
    /// This wrapper is required even without a reward; absence shows inside it, through hasReward.
    /// </summary>
    public required AccountProgressReward accountProgressReward;
}

public sealed class MatchInfo
{
    public long matchId;
    public required string matchActionId;
    /// <summary>
    /// Kept with the match, so a match can remain recorded after its result has been applied.
    /// </summary>
    public bool resultApplied;
}

public sealed class MatchServerInfo
{
    public required Host host;
}

public sealed class MatchSessionInfo
{
    public required MatchServerInfo matchServerInfo;
    public required string sessionToken;
    /// <summary>
    /// Sent with the session, so what is at stake is known before the match result is.
    /// </summary>
    public required ForfeitContext forfeitContext;
    public required RewardContext rewardContext;
    public int clubIndex;

    /// <summary>What the player loses by leaving.</summary>
    public sealed class ForfeitContext
    {
        public long softCurrency;
        public int clubPoints;
    }

    public sealed class RewardContext
    {
        /// <summary>
        /// A plain amount, unlike the SoftCurrencyAppliedGood that the match result later carries.
        /// </summary>
        public long softCurrencyReward;
    }
}

public sealed class Nickname
{
    public required string value;
    public bool isPremium;
}

public sealed class OpponentDelta
{
    public required SoftCurrencyAppliedGood softCurrencyReward;
    public long softCurrencyBonus;
    public int clubPointsDiff;
    public int clubPointsBonus;
    public AssistantPointsReward? assistantPointsReward;
}

public sealed class SearchInfo
{
    public int clubIndex;
}

public sealed class SeasonTokensReward
{
    /// <summary>
    /// Kept apart from multiplier, so the type does not itself say whether count already includes
    /// it.
    /// </summary>
    public int count;
    public Multiplier multiplier;
}

public sealed class SlotReward
{
    public required string presetKey;

    /// <summary>Else no slot was free, and the loot box waits beside them.</summary>
    public bool inSlot;
}

public sealed class SuccessResult : BaseSearchResult
{
    public long matchId;
    /// <summary>
    /// Typed as the base, so test for ClubMatchOpponentInfo before reading club fields.
    /// </summary>
    public required BaseOpponentInfo opponentInfo;
}

/// <summary>
/// Adds nothing to nickname and avatar, and serves to tell this kind of opponent from a club one.
/// </summary>
public sealed class VipBrawlOpponentInfo : BaseOpponentInfo;

/// <summary>
/// Shares its base with NoOngoingMatchFoundException, so one handler for SoftProtocolException
/// catches both.
/// </summary>
public sealed class NoMatchFoundException : SoftProtocolException;

public sealed class NoOngoingMatchFoundException : SoftProtocolException;
