/*
 * Counts the player's boosters by key and decides when the deck's booster slot opens. Every gain
 * or loss ends in the private Change, which validates, stores, tells the client and handles a
 * first booster or a last one used up. The slot opens once, either on enough club points, checked
 * at login and on each change of points, or with the first booster. Config describes boosters by
 * buffs at given levels, draws random ones from presets and translates buffs into the form that a
 * match uses. Its Check rules are what the later unguarded lookups lean on.
 */
using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.CoreParametersBoosters;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.MathHelpers;
using Quelnum;
using LiveBuff = Common.Matchmaking.Protocols.OpponentProfile.ServerContext.CoreParametersBoosterInfo.Buff;

namespace LocalServer.Features;

/// <summary>The gloves that make a cue stronger for one match, and the deck's slot for them.</summary>
public sealed class Boosters(Boosters.Config config) : Feature<Boosters.State>, IServes<IServer>, IHears<ClubPointsChanged>,
    IGrants<CoreParametersBoosterGoodConfig>, IGrants<RandomCoreParametersBoosterGoodConfig>, ITakes<CoreParametersBoosterGoodConfig>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();

    /// <summary>
    /// Checks at login as well as on ClubPointsChanged, so a total that is already high enough
    /// opens the slot without a further change. A slot that is open stays untouched.
    /// </summary>
    public override void OnLogin() => OpenSlotByPoints();

    public override void Fill(Snapshot snapshot)
    {
        snapshot.coreParametersBoostersUnlock = new() { unlocked = state.isSlotOpen };
        snapshot.coreParametersBoosters = new()
        {
            boosters = config.boosters.ToDictionary(booster => booster.Key, booster => new BoosterServerContext
            {
                count = GetCount(booster.Key),
                unwatched = state.unwatched.Contains(booster.Key),
                rarity = booster.Value.rarity,
                buffs = config.GetBuffs(booster.Key)
            })
        };
    }

    /// <summary>
    /// Gives 0 for a null key, which a dictionary lookup would throw on, and for a booster that the
    /// player never had.
    /// </summary>
    public int GetCount(string boosterKey) => boosterKey == null ? 0 : state.counts.GetValueOrDefault(boosterKey);

    public void SetWatched(string boosterKey) => state.unwatched.Remove(boosterKey);

    /// <summary>
    /// Turns the wanted count into a difference: from 3 to 5 passes 2, from 3 to 0 passes -3. A
    /// negative count would leave less than 0, so Change refuses it.
    /// </summary>
    [Cheat]
    public void SetCoreParametersBoosterCount(string coreParametersBoosterKey, int count) => Change(coreParametersBoosterKey, count - GetCount(coreParametersBoosterKey));

    public IClientGood Describe(CoreParametersBoosterGoodConfig good, int clubIndex) =>
        new CoreParametersBoosterClientGood { boosterKey = good.boosterKey, count = good.count };

    public IAppliedGood Grant(CoreParametersBoosterGoodConfig good, int clubIndex)
    {
        // Read before Change, since afterwards GetCount already includes the granted ones.
        var previousCount = GetCount(good.boosterKey);
        Change(good.boosterKey, good.count);
        return new CoreParametersBoosterAppliedGood { boosterKey = good.boosterKey, previousCount = previousCount, newCount = previousCount + good.count };
    }

    public IClientGood Describe(RandomCoreParametersBoosterGoodConfig good, int clubIndex) =>
        new RandomCoreParametersBoosterClientGood { boosterPresetKey = good.boosterPresetKey, count = good.count };

    /// <summary>
    /// Draws once and gives the whole count of that one booster: a count of 3 means three alike,
    /// not three draws.
    /// </summary>
    public IAppliedGood Grant(RandomCoreParametersBoosterGoodConfig good, int clubIndex) =>
        Grant(new CoreParametersBoosterGoodConfig(config.Draw(good.boosterPresetKey, random), good.count), clubIndex);

    public void Take(CoreParametersBoosterGoodConfig good) => Change(good.boosterKey, -good.count);

    public void On(ClubPointsChanged changed) => OpenSlotByPoints();

    private void Change(string boosterKey, int delta)
    {
        // Both checks run before any state is touched, so a refused change leaves no empty entry
        // behind.
        Require(boosterKey != null && config.boosters.ContainsKey(boosterKey), "There is no such booster");
        Require(GetCount(boosterKey) + delta >= 0, "There aren't that many boosters");
        // Leaving here keeps a change of nothing from creating an entry, which would pass for the
        // first booster and open the slot.
        if (delta == 0)
            return;
        // TryAdd is true only where the key had no entry, and it makes the += below possible.
        // Entries stay when their count falls to 0, so a booster that ran out and comes back is
        // not announced as new again.
        var isFirst = state.counts.TryAdd(boosterKey, 0);
        state.counts[boosterKey] += delta;
        client.ChangeCount(boosterKey, delta);
        if (isFirst)
        {
            state.unwatched.Add(boosterKey);
            client.UnlockBooster(boosterKey);
            OpenSlot();
        }
        // A booster whose last piece is gone can't stay selected, so the deck lets go of it. At a
        // count of 1 or more the selection stays.
        if (state.counts[boosterKey] == 0 && Get<Deck>().state.coreParametersBoosterKey == boosterKey)
            Get<Deck>().UnselectCoreParametersBooster();
    }

    private void OpenSlotByPoints()
    {
        if (Get<Clubs>().totalPoints >= config.slotOpensAtClubPoints)
            OpenSlot();
    }

    private void OpenSlot()
    {
        // Both ways to open the slot may come here repeatedly; this keeps the client from being
        // told more than once.
        if (state.isSlotOpen)
            return;
        state.isSlotOpen = true;
        Push<Wire.CoreParametersBoostersUnlock.IClient.IReceiver>().Unlock();
    }

    public sealed class State
    {
        public bool isSlotOpen;

        /// <summary>Of every booster that the player ever had.</summary>
        public Dictionary<string, int> counts = [];

        public List<string> unwatched = [];
    }

    public sealed record Booster(BoosterRarity rarity, Dictionary<string, int> buffLevels);

    [ContentFile("Server/Boosters")]
    public sealed record Config(
        int slotOpensAtClubPoints, Dictionary<string, BaseCoreParameterEffect[]> buffs, Dictionary<string, Booster> boosters,
        Dictionary<string, Dictionary<string, int>> presets) : IChecked
    {
        /// <summary>
        /// The numbers in a preset are the weights of its booster keys. An unknown preset key
        /// throws.
        /// </summary>
        public string Draw(string presetKey, Random random) => RandomHelper.RandomWeightedKey(presets[presetKey], random);

        public Buff[] GetBuffs(string boosterKey) =>
            [.. boosters[boosterKey].buffLevels.Select(buff => new Buff { buffKey = buff.Key, levelIndex = buff.Value, effects = [.. buffs[buff.Key]] })];

        public Profile.CoreParametersBoosterInfo ToProfile(string boosterKey) => new()
        {
            key = boosterKey,
            rarity = boosters[boosterKey].rarity,
            buffs =
            [
                .. boosters[boosterKey].buffLevels.Select(buff => new LiveBuff
                {
                    key = buff.Key, levelIndex = buff.Value, effects = [.. buffs[buff.Key].Select(effect => ToLive(effect, buff.Value))]
                })
            ]
        };

        /// <summary>
        /// The two pairs must stand in the order given, and a buff with an empty list of effects
        /// fails as well.
        /// </summary>
        public void Check(Content content)
        {
            // the table can work out no other mixture
            Content.Require(buffs.Values.All(effects => effects is [_] or [AccuracyEffect, AccuracyPredictEffect] or [BounceEffect, BouncePredictEffect]),
                "a buff has one effect, or accuracy or bounce with its prediction");
            // The level must exist in every effect of the buff: with three levelValues, levels 0
            // to 2 pass and 3 fails. ToLive and GetBuffs look buffs and levels up without checks
            // of their own, so content that broke this would fail only later, in use.
            Content.Require(boosters.Values.SelectMany(booster => booster.buffLevels).All(buff =>
                buffs.TryGetValue(buff.Key, out var effects) && effects.All(effect => buff.Value >= 0 && buff.Value < effect.levelValues.Length)),
                "boosters have known buffs at known levels");
            Content.Require(presets.Values.SelectMany(preset => preset.Keys).All(boosters.ContainsKey), "presets hold known boosters");
        }

        /// <summary>The match's protocol declares the same kinds of effect under the same names.</summary>
        private static LiveBuff.BaseCoreParameterEffect ToLive(BaseCoreParameterEffect effect, int levelIndex)
        {
            // Finds the match's type by the simple class name of the effect, so renaming one side
            // alone makes GetNestedType return null and CreateInstance throw. The match's type
            // also needs a constructor without parameters.
            var live = (LiveBuff.BaseCoreParameterEffect)Activator.CreateInstance(typeof(LiveBuff).GetNestedType(effect.GetType().Name)!)!;
            (live.key, live.isActive, live.value) = (effect.effectKey, true, ((quelnum)effect.levelValues[levelIndex]).RawValue);
            return live;
        }
    }
}
