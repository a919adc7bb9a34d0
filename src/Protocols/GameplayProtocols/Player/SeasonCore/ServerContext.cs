/*
 * Holds the season state the client works from: pass prices, coming start dates and the current
 * season. The class of currentSeason tells its phase, and each step from base to known to upcoming
 * or active adds the data that phase has. Stage positions link the reward arrays with the sets of
 * collected indices.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using QuarnMobile.MathHelpers;

namespace Common.GameplayProtocols.Player.SeasonCore;

public sealed class ServerContext
{
    public required IapClientPrice passPrice;
    public required IapClientPrice bundlePassPrice;
    public required IapClientPrice lastChancePrice;
    /// <summary>
    /// Check for null first, then for the type: an unavailable season has club points but no key.
    /// </summary>
    public BaseSeason? currentSeason;

    /// <summary>Of the seasons to come.</summary>
    public required DateTime[] seasonStartUtcs;

    public abstract class BaseSeason
    {
        public int requiredTotalClubPoints;
    }

    public sealed class UnavailableSeason : BaseSeason;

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
        public int lastWatchedTokens;
        public int bundlePassBonusStages;
        public required MatchTokens matchTokens;
        public required Assistant assistant;
        /// <summary>
        /// Holds stage positions, and being a set, it doesn't change when the same index is added
        /// twice.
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
        public int analyticsId;

        /// <summary>
        /// With the first activation still unwatched this is false whatever the other marks say, so
        /// the menu waits for it.
        /// </summary>
        public bool needShowStartMenu => !isStartSeasonMenuWatched && !isWatched && isFirstActivationWatched;
    }

    /// <summary>One reward a stage in each of the two lines.</summary>
    public sealed class Rewards
    {
        /// <summary>
        /// Shares its stage positions with pass, so the two arrays must stay in the same order.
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
        public int tokensPerReward;
    }

    public sealed class Tokens
    {
        /// <summary>Tokens that reach each stage, rising.</summary>
        public required int[] stages;

        /// <summary>
        /// Read against stages: at 30 with stages of 10, 30 and 60, the second is just reached.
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
        /// Nullable, as there may be no refill step with an end to count down to.
        /// </summary>
        public DateTime? finishRefillStepUtc;
    }

    public sealed class Assistant
    {
        public required string assistantKey;
        public DateTime nextRotationUtc;
        public Multiplier matchTokensMultiplier;
    }
}
