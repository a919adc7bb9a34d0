using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.SeasonCore;

namespace LocalServer.Features;

/// <summary>What lasts for one season ends now.</summary>
public sealed record SeasonEnded;

/// <summary>The player's way along the season's two lines of rewards.</summary>
public sealed partial class Seasons(SeasonsConfig config, Assistants.Config assistants, Clubs.Config clubs) : Feature<Seasons.State>,
    IServes<IServer>, IServes<Wire.SeasonPass.IServer>, IHears<ClubUnlocked>, IGrants<SeasonTokenGoodConfig>
{
    public bool isActive => state.run != null;
    public bool hasPass => state.run is { hasPass: true };

    private IClient.IReceiver client => Push<IClient.IReceiver>();
    private Economy economy => Get<Economy>();

    public override void CatchUp()
    {
        var running = config.isOn ? config.schedule.FindRunning(now) : null;
        if (state.run is { } ended && ended.occurrence != running)
            End(ended);
        if (!state.isOpen && !TryOpen())
            return;
        if (state.run is { } run)
            KeepUp(run);
        else if (running is { } occurrence)
            Begin(occurrence);
    }

    // the boxes among the rewards grow with the club
    public void On(ClubUnlocked unlocked)
    {
        if (state.run is { } run)
            client.RefreshRewards(DescribeRewards(run));
    }

    /// <summary>Outside a season they are lost.</summary>
    public void AddTokens(int count)
    {
        if (state.run is not { } run || count <= 0)
            return;
        var bonusLevels = config.CountBonusLevels(run.tokens + count) - config.CountBonusLevels(run.tokens);
        run.tokens += count;
        client.AddTokens(count);
        if (bonusLevels == 0)
            return;
        run.bonusGoods.AddRange(random.GetItems(config.bonusVariants, bonusLevels));
        client.RefreshBonusRewards(DescribeBonus(run));
    }

    [Cheat]
    public void AddSeasonTokens(int count)
    {
        Require(isActive, "No season is active");
        Require(count > 0 && count <= 10 * config.lastStageTokens, "That is no sensible number of tokens");
        AddTokens(count);
    }

    public IClientGood Describe(SeasonTokenGoodConfig good, int clubIndex) => new SeasonTokenClientGood { count = good.count };

    public IAppliedGood Grant(SeasonTokenGoodConfig good, int clubIndex)
    {
        AddTokens(good.count);
        return new SeasonTokenAppliedGood { count = good.count };
    }

    public IAppliedGood CollectBasicReward(string seasonKey, int index)
    {
        var run = Find(seasonKey);
        var applied = Collect(run, config.GetBasicLine(), run.collectedBasic, index);
        client.SetBasicRewardCollected(index);
        return applied;
    }

    public IAppliedGood CollectPassReward(string seasonKey, int index)
    {
        var run = Find(seasonKey);
        Require(run.hasPass);
        var applied = Collect(run, config.GetPassLine(run.occurrence), run.collectedPass, index);
        client.SetPassRewardCollected(index);
        return applied;
    }

    public IAppliedGood[] CollectBonusRewards(string seasonKey)
    {
        var run = Find(seasonKey);
        Require(run.hasPass && run.bonusGoods.Count > 0);
        var applied = economy.Grant(run.bonusGoods);
        run.bonusGoods.Clear();
        client.SetBonusRewardsCollected();
        return applied;
    }

    public void UnlockNextStage(string seasonKey)
    {
        var tokens = Find(seasonKey).tokens;
        Require(tokens < config.lastStageTokens, "All stages are reached");
        economy.Charge(config.stagePrice);
        AddTokens(config.GetThreshold(config.CountReachedStages(tokens)) - tokens);
    }

    public void SetLastWatchedTokens(string seasonKey, int tokens)
    {
        var run = Find(seasonKey);
        client.SetLastWatchedTokens(run.lastWatchedTokens = Math.Clamp(tokens, 0, run.tokens));
    }

    public void SetWatched(string seasonKey)
    {
        Find(seasonKey).isWatched = true;
        client.SetWatched();
    }

    public void SetStartMenuWatched(string seasonKey)
    {
        Find(seasonKey).isStartMenuWatched = true;
        client.SetStartMenuWatched();
    }

    public void SetFirstActivationWatched(string seasonKey)
    {
        Find(seasonKey).isFirstActivationWatched = true;
        client.SetFirstActivationWatched();
    }

    public void SetSeasonPassActivationWatched(string seasonKey)
    {
        Find(seasonKey).isPassActivationWatched = true;
        client.SetPassActivationWatched();
    }

    public void SetSeasonProgressWatched(string seasonKey, int watchedStageIndex)
    {
        var run = Find(seasonKey);
        run.watchedStageIndex = watchedStageIndex;
        client.SetNextNeedWatchProgressionStageIndex(FindNextProgressStage(run));
    }

    public void ApplyPurchase() => ActivatePass(config.passPrice);

    public void ApplyBundlePurchase()
    {
        ActivatePass(config.bundlePrice);
        var tokens = state.run!.tokens;
        // beyond the last stage a bonus counts as one
        for (var stage = 0; stage < config.bundleStages; stage++)
            tokens += tokens < config.lastStageTokens ? config.tokensPerStage : config.tokensPerBonus;
        AddTokens(tokens - state.run.tokens);
    }

    private void ActivatePass(IapPriceConfig price)
    {
        var run = state.run ?? throw new Wire.SeasonPass.NoActiveSeasonException();
        Require(!run.hasPass, "The key waits for the next season");
        economy.Charge(price);
        run.hasPass = true;
        client.ActivatePass();
    }

    private Run Find(string seasonKey) => state.run is { } run && config.GetKey(run.occurrence) == seasonKey ? run : throw new WrongSeasonException();

    private IAppliedGood Collect(Run run, IGoodConfig[] line, HashSet<int> collected, int index)
    {
        Require(index >= 0 && index < config.CountReachedStages(run.tokens), "That stage isn't reached");
        Require(collected.Add(index), "That reward has been collected");
        return economy.Grant(line[index]);
    }

    public sealed class State
    {
        /// <summary>For good, even if club points are lost again.</summary>
        public bool isOpen;

        public Run? run;
    }

    /// <summary>The player's part in one season.</summary>
    public sealed class Run
    {
        public int occurrence;
        public int tokens;
        public int lastWatchedTokens;
        public HashSet<int> collectedBasic = [];
        public HashSet<int> collectedPass = [];
        public List<IGoodConfig> bonusGoods = [];
        public bool hasPass;
        public bool isPurchaseLocked;
        public int storeTokens;

        /// <summary>None while the store is full.</summary>
        public DateTime? refillUtc;

        public DateTime assistantDay;

        /// <summary>Of the day on which the last match began.</summary>
        public string? matchAssistantKey;

        public bool isWatched;
        public bool isStartMenuWatched;
        public bool isFirstActivationWatched;
        public bool isPassActivationWatched;
        public int watchedStageIndex;
    }
}
