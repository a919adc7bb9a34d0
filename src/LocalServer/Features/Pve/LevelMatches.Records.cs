/*
 * Describes a level that is about to start, with its goals, cue, prices, rewards and buffs, for
 * the message that RequestMatch sends. The main Describe reads the match from state, so it has to
 * be stored before the call. The prices and rewards come from that match, while balances, cue
 * charge and tickets are read from their features as they are now. The smaller overloads each
 * translate one part into its wire type.
 */
using Common.Core.Configuration.Assets;
using Common.Core.Pve.Api;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Prices;
using Common.Levels;
using Core.Configs.Cues;
using Quelnum;
using Context = Common.GameplayProtocols.Player.Pve.EpisodeMatch.MatchServerContext;

namespace LocalServer.Features;

partial class LevelMatches
{
    private static readonly CueFormulas _formulas = new();

    /// <summary>
    /// The level's attempts and the win streak's bonus go out separately, while the match keeps
    /// their sum: 20 and 2 here are 22 there. All goals are listed, since a win is later checked
    /// for each index from 0 to goals.Length - 1. The points cost is null when the entry earns no
    /// likes. Buffs are matched by name between the two enums, and Enum.Parse throws if the wire
    /// lacks one.
    /// </summary>
    private Context Describe(Level level, LevelEntry entry) => new()
    {
        matchId = match.id,
        episodeKey = Get<Episodes>().episodeKey,
        episodeLevelContext = new() { key = level.key, attempts = level.attempts, goals = [.. level.goals.Select(Describe)] },
        winStreakBonusHits = entry.bonusHits,
        boosters = entry.boosters,
        cue = new()
        {
            key = match.cueKey,
            levelIndex = Get<Cues>().GetLevelIndex(match.cueKey),
            chargedParameters = Describe(Get<Cues>().GetParameters(match.cueKey)),
            dischargedParameters = Describe(Get<MatchProfile>().emptyCue),
        },
        cueCharge = new() { chargeInfo = DescribeCharge(Get<CueCharges>(), match.cueKey) },
        matchMetricsPointsCost = match.likes is not { streakPointsCost: var streak } likes ? null : new()
        {
            unspentAttemptPointsCost = likes.unspentAttemptPointsCost,
            hitCombosPointsCost = likes.hitCombosPointsCost,
            streakPointsCost = new()
            {
                basePoints = streak.basePoints, baseCoefficientA = streak.baseCoefficientA, coefficientB = streak.coefficientB, denominatorC = streak.denominatorC
            },
        },
        matchMetricsHardCurrencyCost = new()
        {
            matchWinHardCurrencyCost = match.gems.matchWinHardCurrencyCost, unspentAttemptHardCurrencyCost = match.gems.unspentAttemptHardCurrencyCost
        },
        attemptsBuyer = new() { price = DescribePrice(match.attemptsPack), attemptsAmount = match.attemptsPack.amount },
        softCurrency = new() { amount = Get<Chips>().amount },
        hardCurrency = new() { amount = Get<Gems>().amount },
        currencyExchange = new() { softPrices = Get<SoftCurrencyBuyerHardSlots>().softPrices },
        spendableBuffs = BuffTypes.spendable.ToDictionary(buff => Enum.Parse<Context.BuffType>($"{buff}"), Describe),
    };

    /// <summary>
    /// Uses the same IsUnlocked as the purchase and the use of a buff, so one that is shown as
    /// locked is also refused there. A locked one carries neither amount nor price.
    /// </summary>
    private Context.BaseSpendableBuff Describe(BuffType buff) => !IsUnlocked(buff) ? new Context.LockedSpendableBuff() : new Context.RegularSpendableBuff
    {
        currentAmount = GetTickets(buff).count, buyer = new() { price = DescribePrice(match.buffPack), amount = match.buffPack.amount }
    };

    /// <summary>
    /// The cast holds as long as Economy describes a hard currency price with this type; otherwise
    /// it throws when a level starts.
    /// </summary>
    private static HardCurrencyClientPrice DescribePrice(Pack pack) => (HardCurrencyClientPrice)Economy.Describe(pack.price);

    /// <summary>
    /// Without a ball key any ball counts towards the target; with one, the key goes along.
    /// </summary>
    private static Context.EpisodeLevelContext.BaseGoal Describe(Level.Goal goal) => goal.ballKey == null
        ? new Context.EpisodeLevelContext.PotXBallsGoal { targetCount = goal.count }
        : new Context.EpisodeLevelContext.PotXTypedBallsGoal { targetCount = goal.count, ballTargetKey = goal.ballKey };

    /// <summary>
    /// Null tells that the cue doesn't live on charges. The check comes first, so the charge state
    /// is looked up for consumable cues only.
    /// </summary>
    private static Wire.Pve.CueCharge.ChargeInfo? DescribeCharge(CueCharges charges, string cueKey) => !charges.IsConsumable(cueKey) ? null : new()
    {
        currentValue = charges.state[cueKey].value,
        maxValue = charges.GetMaxCharge(cueKey),
        softCurrencyPriceAmount = charges.GetPrice(cueKey),
        autoChargeEnabled = charges.state[cueKey].isAutoChargeUp,
    };

    /// <summary>A cue is worth as much as on the table of the first club.</summary>
    private static Context.Cue.Parameters Describe(CueLevelSpecification cue)
    {
        var table = ClubTablesAsset.GetDifficulty(0);
        // Force and spin are worked out against the table's target values, while rawForce is the
        // cue's own number.
        return new()
        {
            physics = new()
            {
                force = Bits(_formulas.GetCueMaxForce(cue.force, table.targetCueForceValue)),
                spin = Bits(_formulas.GetCueMaxSpin(cue.spin, table.targetCueSpinValue)),
                rawForce = Bits(cue.force),
            },
            predict = new()
            {
                accuracy = Bits(_formulas.GetAccuracyPredictLength(cue.accuracy, table.targetCueAccuracyValue)),
                bounce = Bits(_formulas.GetBouncePredictLength(cue.bounce, table.targetCueBounceValue)),
                accuracyPredictCoefficient = Bits(_formulas.accuracyPredictCoef),
                bouncePredictCoefficient = Bits(_formulas.bouncePredictCoef),
            },
        };

        // Sends the raw value of the quelnum and not the float; a plain cast to uint would cut off
        // the fraction.
        static uint Bits(float value) => ((quelnum)value).rawValue;
    }
}
