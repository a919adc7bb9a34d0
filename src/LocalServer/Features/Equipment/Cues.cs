/*
 * Manages which cues the player owns, their cards and their levels. Cards arrive through Grant,
 * which unlocks a missing cue, fills it up to what it can still use and turns the surplus into
 * chips. UpgradeCue charges soft currency and hands over to RaiseLevel, which spends the cards,
 * adds collection points and raises CueUpgraded. Random cards are first drawn as a definite cue
 * and then granted in the same way. A new cue goes through the private Unlock, which sets up its
 * charge in CueCharges before the cue is added here.
 */
using Common.DataTypes;
using Common.GameplayConfigs.Player.Cues;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.MathHelpers;
using Progress = Common.GameplayProtocols.Player.CuesProgression.CueProgressionServerContext;

namespace LocalServer.Features;

public sealed record CueUpgraded(string cueKey, int levelIndex);

/// <summary>The player's cues: their cards and their levels.</summary>
public sealed class Cues(ConfigModel config, Compensations compensations)
    : Feature<Cues.State>, IServes<Wire.CuesCollection.IServer>, IServes<Wire.CuesUpgrade.IServer>, IGrants<CueGoodConfig>, IGrants<RandomCueGoodConfig>
{
    private Wire.CuesProgression.IClient.IReceiver client => Push<Wire.CuesProgression.IClient.IReceiver>();

    /// <summary>
    /// Takes the first beginner cue in the configuration's order and throws if there is none.
    /// CueCharges uses the same key for its first entry, so the two agree.
    /// </summary>
    public string startingCueKey => config.collection.cues.Keys.First(config.collection.IsCueBeginner);

    public override void Fill(Snapshot snapshot)
    {
        snapshot.cuesCollection = new()
        {
            allCues = config.collection.cues.ToDictionary(cue => cue.Key,
                cue => new Wire.CuesCollection.CueServerContext { rarity = cue.Value.rarity, dropCondition = cue.Value.dropCondition }),
            ownedCueKeys = [.. state.owned.Keys],
            unwatchedCueKeys = state.unwatched
        };
        snapshot.cuesProgression = new()
        {
            cuesProgressions = config.progression.cuesProgressions.ToDictionary(cue => cue.Key,
                cue => new Wire.CuesProgression.CueProgression { pointsToUpgrade = cue.Value.pointsToUpgrade, softCurrencyToUpgrade = cue.Value.softCurrencyToUpgrade }),
            cueLevelSpecifications = config.parametersSpecifications.cueLevelSpecifications.ToDictionary(),
            cues = state.owned
        };
    }

    public bool Owns(string cueKey) => cueKey != null && state.owned.ContainsKey(cueKey);

    /// <summary>
    /// A cue that isn't owned counts as level index 0, so its parameters and price can be asked for
    /// before it is unlocked.
    /// </summary>
    public int GetLevelIndex(string cueKey) => state.owned.GetValueOrDefault(cueKey)?.levelIndex ?? 0;

    /// <summary>What the cue can do in a match: the values of its level, with the bonus of the player's rank.</summary>
    public CueLevelSpecification GetParameters(string cueKey)
    {
        var level = config.parametersSpecifications.GetCueLevelSpecification(cueKey, GetLevelIndex(cueKey));
        var bonus = Get<CuesCollectionProgression>().rankBonus;
        return bonus.AddTo(level);
    }

    /// <summary>How many more cards the cue can use on its way to the top level.</summary>
    public int GetMissingCards(string cueKey) => config.progression.GetPointsToUpgradeMaxLevel(cueKey)
        - config.progression.GetPointsToUpgradeToLevel(cueKey, GetLevelIndex(cueKey)) - (state.owned.GetValueOrDefault(cueKey)?.points ?? 0);

    /// <summary>The cues of that rarity which the clubs up to this one drop; where there are none, those of the next lower rarity.</summary>
    public string[] GetDroppable(CueRarity rarity, int clubIndex) =>
        config.collection.cues.Where(cue => cue.Value.rarity == rarity && cue.Value.dropCondition is ClubDropCondition club && club.clubIndex <= clubIndex)
            .Select(cue => cue.Key).ToArray() is var keys && (keys.Length > 0 || rarity == CueRarity.Beginner) ? keys : GetDroppable(rarity - 1, clubIndex);

    public void SetWatched(string cueKey) => state.unwatched.Remove(cueKey);

    public void UpgradeCue(string cueKey)
    {
        // A cue at its top level is refused here, before a price for a level beyond it is looked
        // up.
        Require(Owns(cueKey) && GetLevelIndex(cueKey) < config.progression.GetMaxLevelIndex(cueKey));
        Get<Economy>().Charge(new SoftCurrencyPriceConfig(config.progression.GetSoftCurrencyToUpgrade(cueKey, GetLevelIndex(cueKey) + 1)));
        RaiseLevel(cueKey);
    }

    /// <summary>Takes the cards, but no chips.</summary>
    public void RaiseLevel(string cueKey)
    {
        // Expects an owned cue; the lookup throws for any other.
        var cue = state.owned[cueKey];
        // The cards of the next level are spent and the rest are kept: with 12 cards and a need of
        // 10, the cue goes up one level and keeps 2.
        var cards = config.progression.GetPointsToUpgrade(cueKey, cue.levelIndex + 1);
        Require(cue.points >= cards);
        cue.points -= cards;
        // Comes before the collection points and the event, since both are given the level that
        // has just been reached.
        cue.levelIndex++;
        client.CueUpgraded(cueKey, cards);
        Get<CuesCollectionProgression>().AddPoints(config.collectionPoints.GetPoints(cueKey, cue.levelIndex));
        Raise(new CueUpgraded(cueKey, cue.levelIndex));
    }

    [Cheat]
    public void UnlockCue(string cueKey)
    {
        Require(cueKey != null && config.collection.cues.ContainsKey(cueKey), "There is no such cue");
        if (!Owns(cueKey))
            Unlock(cueKey);
    }

    [Cheat]
    public void UnlockAllCues()
    {
        foreach (var cueKey in config.collection.cues.Keys)
            UnlockCue(cueKey);
    }

    [Cheat]
    public void AddCuePoints(string cueKey, int pointsCount)
    {
        UnlockCue(cueKey);
        // Keeps the grant within what the cue can use, so this cheat never turns surplus cards
        // into chips.
        Require(pointsCount >= 0 && pointsCount <= GetMissingCards(cueKey), $"The cue can use 0 to {GetMissingCards(cueKey)} more cards");
        Grant(new CueGoodConfig(cueKey, pointsCount), clubIndex: 0);
    }

    [Cheat]
    public void SetCueProgress(string cueKey, int levelIndex)
    {
        UnlockCue(cueKey);
        var (cue, maxLevelIndex) = (state.owned[cueKey], config.progression.GetMaxLevelIndex(cueKey));
        // Levels only go up; asking for the current one passes and the loop does nothing.
        Require(levelIndex >= cue.levelIndex && levelIndex <= maxLevelIndex, $"The cue's level index can go from {cue.levelIndex} to {maxLevelIndex}");
        while (cue.levelIndex < levelIndex)
        {
            // Adds only the cards that are missing for the next level: with a need of 10, a cue
            // holding 4 gets 6 and one holding 12 gets none. RaiseLevel then always finds enough.
            AddCuePoints(cueKey, Math.Max(0, config.progression.GetPointsToUpgrade(cueKey, cue.levelIndex + 1) - cue.points));
            RaiseLevel(cueKey);
        }
    }

    public IClientGood Describe(CueGoodConfig good, int clubIndex) => new CueClientGood { cueKey = good.cueKey, count = good.count };

    public IAppliedGood Grant(CueGoodConfig good, int clubIndex)
    {
        // Must be noted before Unlock, after which the cue is owned and would never look new.
        var isNew = !Owns(good.cueKey);
        if (isNew)
            Unlock(good.cueKey);
        var cue = state.owned[good.cueKey];
        // Caps the cards at what the way to the top level still needs. If 3 are missing and 5
        // come, 3 are used and the other 2 are paid out at the rate for the cue's rarity. At the
        // top none are missing, so all of them become chips.
        var used = Math.Min(good.count, GetMissingCards(good.cueKey));
        cue.points += used;
        if (used > 0)
            client.CuePointsAdded(good.cueKey, used);
        var chips = (good.count - used) * compensations.card[config.collection.GetCueRarity(good.cueKey)];
        return new CueAppliedGood
        {
            cueKey = good.cueKey,
            previousCount = cue.points - used,
            newCount = cue.points,
            isNew = isNew,
            modifiers = [],
            compensation = chips > 0 ? Get<Economy>().Compensate(chips) : null
        };
    }

    /// <summary>
    /// Shows the rarity that will really be drawn, which can be lower than the one asked for. The
    /// first key is enough, as GetDroppable returns cues of one rarity only; if even the lowest has
    /// none, the index throws.
    /// </summary>
    public IClientGood Describe(RandomCueGoodConfig good, int clubIndex) =>
        new RandomCuesClientGood { rarity = config.collection.GetCueRarity(GetDroppable(good.cueRarity, clubIndex)[0]), count = good.count };

    public IAppliedGood Grant(RandomCueGoodConfig good, int clubIndex) => Grant(Draw(good, clubIndex), clubIndex);

    /// <summary>
    /// Picks one cue with the club's drops in mind and puts the whole count on it, so 10 cards are
    /// 10 of the same cue.
    /// </summary>
    public CueGoodConfig Draw(RandomCueGoodConfig cards, int clubIndex) => new(random.Pick(GetDroppable(cards.cueRarity, clubIndex)), cards.count);

    /// <summary>
    /// The starting cue is owned from the outset without passing through Unlock, so it isn't marked
    /// as unwatched, and its charge comes from CueCharges.Create.
    /// </summary>
    protected override State Create() => new() { owned = { [startingCueKey] = new() } };

    // those who hear of the new cue read its charge and its level
    private void Unlock(string cueKey)
    {
        // The charge has to exist before the cue is owned and announced, because CueCharges looks
        // it up by key for owned cues.
        Get<CueCharges>().Unlock(cueKey);
        // Add throws on a key that is already there, so callers check Owns first.
        state.owned.Add(cueKey, new());
        state.unwatched.Add(cueKey);
        client.CueUnlocked(cueKey, 0);
        Push<Wire.CuesCollection.IClient.IReceiver>().AddOwnedCue(cueKey);
    }

    public sealed class State
    {
        public Dictionary<string, Progress> owned = [];
        public List<string> unwatched = [];
    }
}
