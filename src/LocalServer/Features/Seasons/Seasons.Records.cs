/*
 * Builds what the client sees of the seasons, from the configuration and the current run, without
 * changing either. Fill makes the full snapshot, while the smaller Describe methods also serve the
 * messages sent when a season begins or ends, or when the assistant of the day changes. A change
 * to one of them therefore shows in both places.
 */
using Common.GameplayConfigs.Player.Goods;
using static Common.GameplayProtocols.Player.SeasonCore.ServerContext;

namespace LocalServer.Features;

partial class Seasons
{
    private const int AnnouncedStarts = 3;

    /// <summary>
    /// Both the announced starts and the upcoming season count from here, so the two agree: if it
    /// is 5, the starts of 5, 6 and 7 are announced.
    /// </summary>
    private int nextOccurrence => config.schedule.GetIndex(now) + 1;

    /// <summary>
    /// The order of the cases decides the current season. Switched-off seasons hide even a run in
    /// progress, and a run must be asked for before isOpen, since a player with a run has the
    /// seasons open too. Whoever hasn't opened them sees only the points required.
    /// </summary>
    public override void Fill(Snapshot snapshot) => snapshot.seasonCore = new()
    {
        passPrice = new() { iapKey = config.passPrice.iapKey },
        bundlePassPrice = new() { iapKey = config.bundlePrice.iapKey },
        lastChancePrice = new() { iapKey = config.lastChance.price.iapKey },
        seasonStartUtcs = config.isOn ? [.. Enumerable.Range(nextOccurrence, AnnouncedStarts).Select(config.schedule.GetStart)] : [],
        currentSeason = state switch
        {
            _ when !config.isOn => null,
            { run: { } run } => Describe(run),
            { isOpen: true } => DescribeUpcoming(),
            _ => new UnavailableSeason { requiredTotalClubPoints = config.requiredClubPoints }
        }
    };

    /// <summary>
    /// Doesn't look at the run, so End can use it right after clearing the run.
    /// </summary>
    private UpcomingSeason DescribeUpcoming() =>
        new() { requiredTotalClubPoints = config.requiredClubPoints, key = config.GetKey(nextOccurrence), startUtc = config.schedule.GetStart(nextOccurrence) };

    private ActiveSeason Describe(Run run) => new()
    {
        requiredTotalClubPoints = config.requiredClubPoints,
        key = config.GetKey(run.occurrence),
        analyticsId = config.GetNumber(run.occurrence),
        finishUtc = config.schedule.GetFinish(run.occurrence),
        rewards = DescribeRewards(run),
        tokens = new() { stages = [.. Enumerable.Range(0, config.stages.Length).Select(config.GetThreshold)], current = run.tokens, bonusReward = config.tokensPerBonus },
        lastWatchedTokens = run.lastWatchedTokens,
        bundlePassBonusStages = config.bundleStages,
        matchTokens = new()
        {
            availableCount = run.storeTokens,
            maxCount = config.matchStore.size,
            refillStepPoints = config.matchStore.refill,
            finishRefillStepUtc = run.refillUtc
        },
        assistant = DescribeAssistant(run),
        collectedBasicRewardIndices = run.collectedBasic,
        collectedPassRewardIndices = run.collectedPass,
        unlockNextStageHardPrice = new() { amount = config.stagePrice.amount },
        passIsActive = run.hasPass,
        isPurchaseLocked = run.isPurchaseLocked,
        isWatched = run.isWatched,
        isStartSeasonMenuWatched = run.isStartMenuWatched,
        isFirstActivationWatched = run.isFirstActivationWatched,
        isPassActivationWatched = run.isPassActivationWatched,
        nextNeedWatchProgressionStageIndex = FindNextProgressStage(run)
    };

    /// <summary>
    /// The pass line depends on which season it is; the basic line is the same for all.
    /// </summary>
    private Rewards DescribeRewards(Run run) =>
        new() { basic = DescribeLine(config.GetBasicLine()), pass = DescribeLine(config.GetPassLine(run.occurrence)), bonus = DescribeBonus(run) };

    /// <summary>
    /// Index 0 is left out by hand, because 0 divides evenly and would count as premium. With
    /// premiumEvery 5, the premium rewards are at 5, 10, 15 and so on.
    /// </summary>
    private Reward[] DescribeLine(IGoodConfig[] line) =>
        [.. line.Select((good, index) => new Reward { good = economy.Describe(good), isPremium = index > 0 && index % config.premiumEvery == 0 })];

    private BonusRewards DescribeBonus(Run run) => new()
    {
        availableRewardsGoods = economy.Describe(run.bonusGoods),
        rewardsGoodVariants = economy.Describe(config.bonusVariants),
        tokensPerReward = config.tokensPerBonus
    };

    /// <summary>
    /// The day is stored as a date without time, so adding one gives the next midnight. That is
    /// when KeepUp finds a new date and sends the next assistant.
    /// </summary>
    private Assistant DescribeAssistant(Run run) =>
        new() { assistantKey = GetAssistantKey(run), nextRotationUtc = run.assistantDay.AddDays(1), matchTokensMultiplier = config.assistantMultiplier };

    /// <summary>
    /// The cast to a nullable makes Min return null once no stage is left, where plain ints would
    /// throw. With stages 3, 6 and 9, a player who has watched 3 gets 6, and one who has watched 9
    /// gets null.
    /// </summary>
    private int? FindNextProgressStage(Run run) => config.progressStages.Where(stage => stage > run.watchedStageIndex).Min(stage => (int?)stage);
}
