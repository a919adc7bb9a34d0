/*
 * Keeps what the player owns of the configured assistants, each with an energy charge and points
 * that unlock staged rewards. Config fixes the assistants and the stage thresholds, while State
 * holds the owned ones and the additional energy that all of them share. Requests, cheats and
 * granted goods change the state through a few methods, which then push the change to the client.
 * Energy moves through ChangeEnergy for one assistant and through Widen for all at once. Most
 * reads of an owned assistant go through Find, which refuses a key that the player does not own.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.AssistantsProgression;
using Common.GameplayProtocols.Player.Goods;
using Energy = Common.GameplayProtocols.Player.AssistantsEnergy;

namespace LocalServer.Features;

public sealed record AssistantRecharged;

/// <summary>The player's assistants: their energy, their points and the rewards that those reach.</summary>
public sealed class Assistants(Assistants.Config config) : Feature<Assistants.State>,
    IServes<Wire.AssistantsCollection.IServer>, IServes<Energy.IServer>, IServes<IServer>, IGrants<AssistantGoodConfig>, IHears<ClubUnlocked>,
    IGrants<AssistantAdditionalEnergyGoodConfig>, IHears<SeasonEnded>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();
    /// <summary>
    /// Computed on each read, so a change of additionalEnergy counts at once for all assistants,
    /// and Widen depends on that.
    /// </summary>
    private int maxEnergy => config.maxEnergy + state.additionalEnergy;

    public override void Fill(Snapshot snapshot)
    {
        snapshot.assistantsCollection = new()
        {
            assistants = [.. config.assistants.Keys], ownedAssistantKeys = [.. state.owned.Keys], unwatchedAssistantKeys = state.unwatched
        };
        snapshot.assistantsEnergy = new()
        {
            rechargeTokenPrice = config.rechargeTokens,
            oneEnergyTokenHardCurrencyPrice = new() { amount = config.gemsPerToken },
            assistants = ForAll(key => new Energy.AssistantServerContext
            {
                state = state.owned.GetValueOrDefault(key)?.charge, maxEnergy = maxEnergy, additionalEnergy = state.additionalEnergy
            })
        };
        // Covers every configured assistant; one that the player lacks has a null state but still
        // shows its stages and ability.
        snapshot.assistantsProgression = new()
        {
            assistants = ForAll(key => new AssistantServerContext
            {
                state = state.owned.GetValueOrDefault(key)?.progress, stages = DescribeStages(key), ability = config.assistants[key].ability
            })
        };
    }

    /// <summary>
    /// The null test comes first because a dictionary lookup with a null key throws.
    /// </summary>
    public bool Owns(string assistantKey) => assistantKey != null && state.owned.ContainsKey(assistantKey);

    public int GetEnergy(string assistantKey) => Find(assistantKey).charge.energy;

    public int GetPoints(string assistantKey) => Find(assistantKey).progress.points;

    /// <summary>As many of the points as are left up to the last stage.</summary>
    public int Limit(string assistantKey, int points) => Math.Min(points, config.stagePoints[^1] - GetPoints(assistantKey));

    /// <summary>
    /// Needs an owned assistant, as GetEnergy and GetPoints refuse others. The level is one more
    /// than the number of thresholds reached: with stagePoints of 10 and 30, 9 points give level 1,
    /// 10 give level 2 and 30 give level 3.
    /// </summary>
    public Profile.AssistantInfo ToProfile(string assistantKey) => new()
    {
        key = assistantKey,
        energyValue = GetEnergy(assistantKey),
        maxEnergyValue = maxEnergy,
        additionalEnergyCount = state.additionalEnergy,
        isEnoughCharge = GetEnergy(assistantKey) > 0,
        level = config.stagePoints.Count(points => points <= GetPoints(assistantKey)) + 1,
        abilityKey = config.assistants[assistantKey].ability.abilityKey
    };

    public void SetWatched(string assistantKey) => state.unwatched.Remove(assistantKey);

    public void SetLastWatchedPoints(string assistantKey, int points)
    {
        // An assistant that isn't owned is passed over silently. The clamp keeps the watched
        // points between 0 and the points really held, and the clamped value is both stored and
        // sent back, so the client ends up with the same number.
        if (Owns(assistantKey))
            client.SetLastWatchedPoints(assistantKey, Find(assistantKey).progress.lastWatchedPoints = Math.Clamp(points, 0, GetPoints(assistantKey)));
    }

    /// <summary>Lacking tokens are paid in gems.</summary>
    public void Recharge(string assistantKey, Energy.RechargePlaces rechargePlace)
    {
        // Uses as many tokens as there are, up to the price. With a price of 5 tokens and 3 in
        // hand, all 3 are taken and the other 2 cost 2 * gemsPerToken gems.
        var tokens = (int)Math.Min(Get<AssistantsEnergyTokens>().amount, config.rechargeTokens);
        var gems = new HardCurrencyPriceConfig((config.rechargeTokens - tokens) * config.gemsPerToken);
        // Everything is checked before anything is taken, so a refused recharge costs neither
        // tokens nor gems. Owns has to come first, since GetEnergy refuses an assistant that is
        // missing.
        if (!Owns(assistantKey) || GetEnergy(assistantKey) >= maxEnergy || !Get<Economy>().CanPay(gems))
            throw new Energy.AssistantRechargeException("The assistant is missing or full, or the price too high");
        if (tokens > 0)
            Get<Economy>().Take(new AssistantsEnergyTokensGoodConfig(tokens));
        if (gems.amount > 0)
            Get<Economy>().Charge(gems);
        // ChangeEnergy takes a difference, so the missing part is passed: at 3 of 10 the delta is
        // 7.
        ChangeEnergy(assistantKey, maxEnergy - GetEnergy(assistantKey));
        Raise(new AssistantRecharged());
    }

    public IAppliedReward ClaimReward(string assistantKey, int rewardIndex)
    {
        // The range is tested before the index is used on stagePoints, so a bad index is refused
        // rather than running off the array. The stage's points must also have been reached.
        Require(rewardIndex >= 0 && rewardIndex < config.stagePoints.Length && config.stagePoints[rewardIndex] <= GetPoints(assistantKey));
        // Add both records the claim and tells whether it was new, so a repeated claim stops here,
        // before the reward is granted.
        Require(Find(assistantKey).progress.rewardsClaimedIndexes.Add(rewardIndex), "That reward has been claimed");
        var good = Get<Economy>().Grant(config.assistants[assistantKey].rewards[rewardIndex]);
        client.RewardClaimed(assistantKey, rewardIndex);
        return new GoodAppliedReward { appliedGood = good };
    }

    [Cheat]
    public void UnlockAssistant(string assistantKey)
    {
        Require(assistantKey != null && config.assistants.ContainsKey(assistantKey), "There is no such assistant");
        // Unlocking twice changes nothing, so granting an owned assistant again keeps its energy,
        // points and claimed rewards.
        if (Owns(assistantKey))
            return;
        // A new assistant starts full, at a maximum that includes the additional energy of the
        // moment.
        var assistant = state.owned[assistantKey] = new(new() { energy = maxEnergy }, new() { rewardsClaimedIndexes = [] });
        state.unwatched.Add(assistantKey);

        // those who hear of the new assistant read its energy and its points
        Push<Energy.IClient.IReceiver>().AssistantUnlocked(assistantKey, assistant.charge);
        client.AssistantUnlocked(assistantKey, assistant.progress);
        Push<Wire.AssistantsCollection.IClient.IReceiver>().AddOwnedAssistant(assistantKey);
    }

    [Cheat]
    public void AddAssistantPoints(string assistantKey, int pointsCount)
    {
        // Stops the points at the last stage: with a last stage of 100 and 95 points held, adding
        // 20 adds only 5. At the last stage, or for a count of zero or less, nothing is stored or
        // pushed. An assistant that isn't owned is refused inside Limit.
        if (Limit(assistantKey, pointsCount) is not (> 0 and var points))
            return;
        Find(assistantKey).progress.points += points;
        client.AssistantPointsAdded(assistantKey, points);
    }

    [Cheat]
    public void ConsumeAssistantEnergy(string assistantKey)
    {
        // With no energy left this does nothing, which keeps the energy from falling below 0.
        if (GetEnergy(assistantKey) > 0)
            ChangeEnergy(assistantKey, -1);
    }

    public IClientGood Describe(AssistantGoodConfig good, int clubIndex) => new AssistantClientGood { assistantKey = good.assistantKey };

    public IAppliedGood Grant(AssistantGoodConfig good, int clubIndex)
    {
        UnlockAssistant(good.assistantKey);
        return new AssistantAppliedGood { assistantKey = good.assistantKey };
    }

    public IClientGood Describe(AssistantAdditionalEnergyGoodConfig good, int clubIndex) => new AssistantAdditionalEnergyClientGood { energyCount = good.energyCount };

    public IAppliedGood Grant(AssistantAdditionalEnergyGoodConfig good, int clubIndex)
    {
        Widen(good.energyCount);
        return new AssistantAdditionalEnergyAppliedGood { energyCount = good.energyCount };
    }

    public void On(SeasonEnded ended)
    {
        // Taking away exactly what was added brings the additional energy back to 0. Nothing is
        // pushed if there was none.
        if (state.additionalEnergy > 0)
            Widen(-state.additionalEnergy);
    }

    // the boxes among the rewards grow with the club
    public void On(ClubUnlocked unlocked) => client.UpdateStages(ForAll(DescribeStages));

    private Owned Find(string assistantKey)
    {
        Require(Owns(assistantKey), "The player has no such assistant");
        return state.owned[assistantKey];
    }

    private Dictionary<string, T> ForAll<T>(Func<string, T> describe) => config.assistants.Keys.ToDictionary(key => key, describe);

    /// <summary>
    /// Zip pairs points with rewards by position and would silently drop the tail of the longer
    /// list; Config.Check makes the two lengths equal.
    /// </summary>
    private AssistantServerContext.Stage[] DescribeStages(string assistantKey) =>
    [
        .. config.stagePoints.Zip(config.assistants[assistantKey].rewards,
            (points, reward) => new AssistantServerContext.Stage { pointsToUnlock = points, reward = Get<Economy>().Describe(reward) })
    ];

    /// <summary>Changes what every assistant can hold. New room comes filled.</summary>
    private void Widen(int delta)
    {
        // Must come before the loop, which reads maxEnergy with the new room already in it. With a
        // configured maximum of 10, a delta of 5 lifts an energy of 4 to 9 of 15. Taking the 5
        // back adds nothing, but cuts an energy of 12 to 10 and leaves one of 9 alone.
        state.additionalEnergy += delta;
        foreach (var key in config.assistants.Keys)
        {
            // Null for an assistant that the player lacks. Its energy is then skipped, but the
            // client still hears of its new maximum.
            var charge = state.owned.GetValueOrDefault(key)?.charge;
            charge?.energy = Math.Min(charge.energy + Math.Max(0, delta), maxEnergy);
            Push<Energy.IClient.IReceiver>().UpdateAssistantContext(key, charge!, maxEnergy, state.additionalEnergy);
        }
    }

    private void ChangeEnergy(string assistantKey, int delta)
    {
        // Sets no bounds itself, so callers must pass a delta that keeps the energy between 0 and
        // maxEnergy.
        Find(assistantKey).charge.energy += delta;
        Push<Energy.IClient.IReceiver>().EnergyChanged(assistantKey, delta);
    }

    public sealed record Owned(Energy.AssistantServerContext.State charge, AssistantServerContext.State progress);

    public sealed class State
    {
        public Dictionary<string, Owned> owned = [];
        public List<string> unwatched = [];

        /// <summary>Until the season ends.</summary>
        public int additionalEnergy;
    }

    /// <param name="rewards">One for each stage.</param>
    public sealed record Assistant(BaseAbility ability, IGoodConfig[] rewards);

    [ContentFile("Server/Assistants")]
    public sealed record Config(
        int maxEnergy, int rechargeTokens, long gemsPerToken, int pointsForWin, int pointsForLoss, LootBoxGoodConfig freeBox,
        int[] stagePoints, Dictionary<string, Assistant> assistants) : IChecked
    {
        public void Check(Content content)
        {
            Content.Require(maxEnergy > 0 && rechargeTokens > 0 && gemsPerToken > 0);
            // Demands at least one stage, the first above 0. Limit relies on this when it takes
            // the last element as the highest threshold, and a fresh assistant with 0 points
            // therefore has no reward to claim.
            Content.Require(stagePoints is [> 0, ..] && Content.Rise(stagePoints), "the stages ascend");
            Content.Require(assistants.Values.All(assistant => assistant.rewards.Length == stagePoints.Length), "each stage has a reward");
        }
    }
}
