/*
 * Describes a player's season and the calls that change it. The state holds pass prices, coming
 * start dates and one current season, which may be unavailable, upcoming or active; the active one
 * alone carries rewards, tokens and the pass. The client's requests name the season by key, and
 * the server pushes changes back in batches. Activate and Deactivate carry a whole season object,
 * while calls such as AddTokens carry just the change.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.MathHelpers;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SeasonCore;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetBasicRewardCollected(RpcBatch batch, int index);
        void SetPassRewardCollected(RpcBatch batch, int index);
        void SetPassPurchaseLocked(RpcBatch batch);
        void SetBonusRewardsCollected(RpcBatch batch);
        /// <summary>
        /// Sends the whole bonus block anew, whereas SetBonusRewardsCollected has no data and
        /// leaves the client to work out the change itself.
        /// </summary>
        void RefreshBonusRewards(RpcBatch batch, ServerContext.BonusRewards bonusRewards);
        void RefreshRewards(RpcBatch batch, ServerContext.Rewards rewards);
        /// <summary>
        /// Needs the full object because an upcoming season lacks rewards, tokens and finish time.
        /// </summary>
        void Activate(RpcBatch batch, ServerContext.ActiveSeason activeSeason);
        /// <summary>
        /// Takes an upcoming season, so this call can't move the client to an unavailable one.
        /// </summary>
        void Deactivate(RpcBatch batch, ServerContext.UpcomingSeason upcomingSeason);
        void OnInactiveSeasonBecameAvailable(RpcBatch batch, ServerContext.UpcomingSeason upcomingSeason);
        /// <summary>
        /// A difference, not a total: at 120 tokens a delta of 30 means 150, so a repeated call
        /// would count twice.
        /// </summary>
        void AddTokens(RpcBatch batch, int delta);
        void ActivatePass(RpcBatch batch);
        void RefreshAssistant(RpcBatch batch, ServerContext.Assistant assistant);
        void SetLastWatchedTokens(RpcBatch batch, int tokens);
        void SetWatched(RpcBatch batch);
        void SetStartMenuWatched(RpcBatch batch);
        void SetFirstActivationWatched(RpcBatch batch);
        void SetPassActivationWatched(RpcBatch batch);
        /// <summary>
        /// Count and refill time travel in one call, so the client gets both from the same moment.
        /// </summary>
        void SetAvailableMatchTokens(RpcBatch batch, int count, DateTime? finishRefillStepUtc);
        /// <summary>
        /// Null is passed on as a value, so the index can be cleared as well as set.
        /// </summary>
        void SetNextNeedWatchProgressionStageIndex(RpcBatch batch, int? nextNeedWatchProgressionStageIndex);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetBasicRewardCollected(int index);
        void SetPassRewardCollected(int index);
        void SetPassPurchaseLocked();
        void SetBonusRewardsCollected();
        void RefreshBonusRewards(ServerContext.BonusRewards bonusRewards);
        void RefreshRewards(ServerContext.Rewards rewards);
        void Activate(ServerContext.ActiveSeason activeSeason);
        void Deactivate(ServerContext.UpcomingSeason upcomingSeason);
        void OnInactiveSeasonBecameAvailable(ServerContext.UpcomingSeason upcomingSeason);
        void AddTokens(int delta);
        void ActivatePass();
        void RefreshAssistant(ServerContext.Assistant assistant);
        void SetLastWatchedTokens(int tokens);
        void SetWatched();
        void SetStartMenuWatched();
        void SetFirstActivationWatched();
        void SetPassActivationWatched();
        void SetAvailableMatchTokens(int count, DateTime? finishRefillStepUtc);
        void SetNextNeedWatchProgressionStageIndex(int? nextNeedWatchProgressionStageIndex);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// The index alone would fit any season, so seasonKey says which one the client had in
        /// view.
        /// </summary>
        IAsyncOperation<IAppliedGood> CollectBasicReward(string seasonKey, int index);
        IAsyncOperation<IAppliedGood> CollectPassReward(string seasonKey, int index);
        /// <summary>
        /// Takes no index, because bonus rewards are collected as a group and come back as an
        /// array.
        /// </summary>
        IAsyncOperation<IAppliedGood[]> CollectBonusRewards(string seasonKey);
        IAsyncOperation UnlockNextStage(string seasonKey);
        IAsyncOperation SetLastWatchedTokens(string seasonKey, int tokens);
        IAsyncOperation SetWatched(string seasonKey);
        IAsyncOperation SetStartMenuWatched(string seasonKey);
        IAsyncOperation SetFirstActivationWatched(string seasonKey);
        IAsyncOperation SetSeasonProgressWatched(string seasonKey, int watchedStageIndex);
        IAsyncOperation SetSeasonPassActivationWatched(string seasonKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator CollectBasicReward(RpcResult<IAppliedGood> result, string seasonKey, int index);
        IEnumerator CollectPassReward(RpcResult<IAppliedGood> result, string seasonKey, int index);
        IEnumerator CollectBonusRewards(RpcResult<IAppliedGood[]> result, string seasonKey);
        IEnumerator UnlockNextStage(string seasonKey);
        IEnumerator SetLastWatchedTokens(string seasonKey, int tokens);
        IEnumerator SetWatched(string seasonKey);
        IEnumerator SetStartMenuWatched(string seasonKey);
        IEnumerator SetFirstActivationWatched(string seasonKey);
        IEnumerator SetSeasonProgressWatched(string seasonKey, int watchedStageIndex);
        IEnumerator SetSeasonPassActivationWatched(string seasonKey);
    }
}

public sealed class ServerContext
{
    public required IapClientPrice passPrice;
    public required IapClientPrice bundlePassPrice;
    public required IapClientPrice lastChancePrice;
    public BaseSeason? currentSeason;

    /// <summary>Of the seasons to come.</summary>
    public required DateTime[] seasonStartUtcs;

    public abstract class BaseSeason
    {
        /// <summary>
        /// Sits on the base class, so it is there even for an unavailable season, which has no key.
        /// </summary>
        public int requiredTotalClubPoints;
    }

    public sealed class UnavailableSeason : BaseSeason;

    /// <summary>
    /// Matching this type covers upcoming and active seasons at once when just the key or the
    /// watched mark is needed.
    /// </summary>
    public abstract class BaseKnownSeason : BaseSeason
    {
        public required string key;
        public bool isWatched;
    }

    public sealed class UpcomingSeason : BaseKnownSeason
    {
        public DateTime startUtc;
    }

    public sealed class ActiveSeason : BaseKnownSeason
    {
        public DateTime finishUtc;
        public required Rewards rewards;
        public required Tokens tokens;
        /// <summary>
        /// The gap to tokens.current is what the player hasn't seen yet: 80 here and 120 there
        /// leave 40.
        /// </summary>
        public int lastWatchedTokens;
        public int bundlePassBonusStages;
        public required MatchTokens matchTokens;
        public required Assistant assistant;
        /// <summary>
        /// Positions in rewards.basic. The pass line has its own set, so index 3 can be collected
        /// in one line and still open in the other.
        /// </summary>
        public required HashSet<int> collectedBasicRewardIndices;
        public required HashSet<int> collectedPassRewardIndices;
        public required HardCurrencyClientPrice unlockNextStageHardPrice;
        public bool passIsActive;
        public bool isStartSeasonMenuWatched;
        public bool isFirstActivationWatched;
        public int? nextNeedWatchProgressionStageIndex;
        public bool isPassActivationWatched;
        public bool isPurchaseLocked;

        /// <summary>The season's number, which the player reads too.</summary>
        public int analyticsId;

        /// <summary>
        /// Worked out on each read. It is true once the first activation was watched while both the
        /// menu and the season are still unwatched; setting either of those two marks turns it off.
        /// </summary>
        public bool needShowStartMenu => !isStartSeasonMenuWatched && !isWatched && isFirstActivationWatched;
    }

    /// <summary>One reward a stage in each of the two lines.</summary>
    public sealed class Rewards
    {
        /// <summary>
        /// The position is the stage, so index 2 here and in pass belong to the same stage, and
        /// reordering would break the collected index sets.
        /// </summary>
        public required Reward[] basic;
        public required Reward[] pass;
        public required BonusRewards bonus;
    }

    public sealed class Reward
    {
        public required IClientGood good;
        public bool isPremium;
    }

    /// <summary>What tokens bring after the last stage.</summary>
    public sealed class BonusRewards
    {
        /// <summary>Earned and not yet collected.</summary>
        public required IClientGood[] availableRewardsGoods;

        public required IClientGood[] rewardsGoodVariants;
        /// <summary>
        /// At 100 a reward, 250 tokens past the last stage are worth two rewards, with 50 towards
        /// the next.
        /// </summary>
        public int tokensPerReward;
    }

    public sealed class Tokens
    {
        /// <summary>Tokens that reach each stage, rising.</summary>
        public required int[] stages;

        /// <summary>
        /// With stages of 10, 30 and 60, a value of 45 has reached the first two.
        /// </summary>
        public int current;
        public int bonusReward;
    }

    public sealed class MatchTokens
    {
        public int availableCount;
        public int maxCount;
        public int refillStepPoints;
        /// <summary>
        /// Null when no refill step has an end set; SetAvailableMatchTokens sends it along with the
        /// new count.
        /// </summary>
        public DateTime? finishRefillStepUtc;
    }

    /// <summary>
    /// RefreshAssistant sends this object whole, so key, rotation time and multiplier change
    /// together.
    /// </summary>
    public sealed class Assistant
    {
        public required string assistantKey;
        public DateTime nextRotationUtc;
        public Multiplier matchTokensMultiplier;
    }
}

/// <summary>
/// Soft protocol error for a call about the wrong season, such as one with a key kept from before a
/// season change.
/// </summary>
public sealed class WrongSeasonException : SoftProtocolException;
