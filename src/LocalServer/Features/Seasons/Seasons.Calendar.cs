/*
 * Moves a player through the life of a season: opening the feature, beginning a run, keeping it up
 * to date and ending it. The run in the state marks a season in progress; Begin sets it and End
 * clears it, and both take Missions along. At the end, uncollected rewards that last go to
 * FinishedSeasons, and a player without the pass may get an offer from LastChance.
 */
using Common.GameplayConfigs.Player.Goods;

namespace LocalServer.Features;

partial class Seasons
{
    /// <summary>Of a line, what outlasts the season.</summary>
    private static IEnumerable<IGoodConfig> KeepLasting(IEnumerable<IGoodConfig> goods) =>
        goods.Where(good => good is not (SeasonPremiumNicknameGoodConfig or SpinWheelSeasonBonusActivationGoodConfig or AssistantAdditionalEnergyGoodConfig));

    /// <summary>The pass rewards of the first stages, as the last chance sells them.</summary>
    internal IGoodConfig[] GetLastingPassGoods(int occurrence, int stagesCount) => [.. KeepLasting(config.GetPassLine(occurrence).Take(stagesCount))];

    private bool TryOpen()
    {
        // Any single feature that holds back is enough to keep the seasons closed.
        if (!config.isOn || Get<GeneralProgressRewards>().highestPoints < config.requiredClubPoints || account.All<IHoldsBack<Seasons>>().Any(other => other.isHoldingBack))
            return false;
        // Only sent between seasons; during one, the client learns of it from the activation in
        // Begin.
        if (config.schedule.FindRunning(now) == null)
            client.OnInactiveSeasonBecameAvailable(DescribeUpcoming());
        return state.isOpen = true;
    }

    // whoever hears of a season reads its missions, so they come first
    private void Begin(int occurrence)
    {
        var run = state.run = new() { occurrence = occurrence, storeTokens = config.matchStore.size, assistantDay = now.Date };
        // Set before the run is described, so a player who joins late sees the lock at once.
        run.isPurchaseLocked = IsLockDue(run);
        Get<Missions>().Activate(config.schedule.GetStart(occurrence), config.schedule.GetFinish(occurrence));
        client.Activate(Describe(run));
    }

    private void KeepUp(Run run)
    {
        Get<Missions>().KeepUp();
        RefillStore(run);
        if (run.assistantDay != now.Date)
        {
            run.assistantDay = now.Date;
            client.RefreshAssistant(DescribeAssistant(run));
        }

        // The flag follows the clock both ways, but the client is only told when the lock closes.
        if (run.isPurchaseLocked == IsLockDue(run))
            return;
        run.isPurchaseLocked = !run.isPurchaseLocked;
        if (run.isPurchaseLocked)
            client.SetPassPurchaseLocked();
    }

    private void End(Run run)
    {
        // Cleared first, so that whoever hears SeasonEnded finds no season running. The rest works
        // on the run passed in.
        state.run = null;
        Get<Missions>().Deactivate();
        Raise(new SeasonEnded());
        client.Deactivate(DescribeUpcoming());

        var (key, reached) = (config.GetKey(run.occurrence), config.CountReachedStages(run.tokens));
        var left = FindLeft(config.GetBasicLine(), run.collectedBasic);
        // Without the pass, its line and the bonus goods aren't among what is left.
        if (run.hasPass)
            left = left.Concat(FindLeft(config.GetPassLine(run.occurrence), run.collectedPass)).Concat(run.bonusGoods);
        Get<FinishedSeasons>().Add(key, run.hasPass, [.. KeepLasting(left)]);
        // The offer's life counts from the planned finish, or from now if the season ends sooner.
        // With fromStage 4, a player needs 5 stages reached.
        if (!run.hasPass && reached > config.lastChance.fromStage)
            Get<LastChance>().Offer(key, new[] { config.schedule.GetFinish(run.occurrence), now }.Min(), GetLastingPassGoods(run.occurrence, reached));

        // The index is the position in the line, which is also how collected rewards are noted.
        // Stages not reached are cut off first.
        IEnumerable<IGoodConfig> FindLeft(IGoodConfig[] line, HashSet<int> collected) => line.Take(reached).Where((_, index) => !collected.Contains(index));
    }

    private bool IsLockDue(Run run) => now >= config.schedule.GetFinish(run.occurrence) - config.purchaseLock;
}
