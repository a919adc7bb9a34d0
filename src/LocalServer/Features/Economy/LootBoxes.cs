/*
 * Describes loot boxes and packs of them to the client, and draws and grants their contents.
 * Opening a box goes through fixed steps: each slot is rolled against its chance, a good is drawn
 * from it and grown for the club, equal cues are merged, and what is left is dealt out through
 * Economy, with a chance of doubling and a league bonus on cards. Describe grows the goods in the
 * same way, so that the promise fits the grant. The box contents and all the odds come from
 * Config.
 */
using Common.GameplayConfigs.Player.Cues;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.MathHelpers;

namespace LocalServer.Features;

/// <summary>
/// Raised before the contents are drawn, once for each box, those of a pack included. The club is
/// the one the box is opened for, which need not be the player's highest.
/// </summary>
public sealed record LootBoxOpened(int clubIndex);

/// <summary>What boxes promise, and what comes out when one is opened.</summary>
public sealed class LootBoxes(LootBoxes.Config config, ConfigModel cues) : Feature, IGrants<LootBoxGoodConfig>, IGrants<LootBoxPackGoodConfig>
{
    private const int CritMultiplier = 2;

    private Economy economy => Get<Economy>();

    public IClientGood Describe(LootBoxGoodConfig good, int clubIndex)
    {
        // A club set on the good itself wins over the caller's. Grant has the same line, and the
        // two must agree, or the client is shown amounts of another club.
        var club = good.clubIndex ?? clubIndex;
        return new LootBoxClientGood
        {
            lootBoxKey = good.lootBoxKey,
            clubIndex = club,
            slots = Array.ConvertAll(config.boxes[good.lootBoxKey], slot => new LootBoxClientGood.Slot
            {
                isGuaranteed = slot.isCertain,
                // where a club has no rare cues, common ones take their place, and a choice between equals is none
                possibleRewards = slot.goods.Select(reward => economy.Describe(slot.isExact ? reward : Grow(reward, club), club))
                    .DistinctBy(reward => reward is RandomCuesClientGood cards ? (cards.rarity, cards.count) : (object)reward)
                    .Select(reward => new LootBoxClientGood.PossibleReward { reward = reward }).ToArray()
            })
        };
    }

    public IAppliedGood Grant(LootBoxGoodConfig good, int clubIndex)
    {
        var club = good.clubIndex ?? clubIndex;
        Raise(new LootBoxOpened(club));
        // NextDouble stays below 1, so a slot with chance 1 is always drawn and one with chance 0
        // never. The spread fills the array at once, so the rolls are made here and just once.
        Drawn[] content = [.. config.boxes[good.lootBoxKey].Where(slot => random.NextDouble() < slot.chance).Select(slot => Draw(slot, club))];
        return new LootBoxAppliedGood
        {
            lootBoxKey = good.lootBoxKey,
            content = Array.ConvertAll(Squashing.Squash(content, TryMerge), drawn => Deal(drawn, club))
        };
    }

    [Cheat]
    public LootBoxAppliedGood OpenLootBox(string lootBoxKey) => OpenLootBoxAt(lootBoxKey, Get<Clubs>().maxUnlockedClubIndex);

    [Cheat]
    public LootBoxAppliedGood OpenLootBoxAt(string lootBoxKey, int clubIndex)
    {
        // The lookup gives the key as the config spells it, or null, which the next line refuses.
        var key = Cheats.FindKey(config.boxes.Keys, lootBoxKey, prefix: "LootBox");
        Require(key != null, "There is no such box");
        Require(Get<Clubs>().Exists(clubIndex), "There is no such club");
        return (LootBoxAppliedGood)Get<Economy>().Grant(new LootBoxGoodConfig(key), clubIndex);
    }

    public IClientGood Describe(LootBoxPackGoodConfig good, int clubIndex) =>
        new LootBoxPackClientGood { lootBox = (LootBoxClientGood)Describe(OneOf(good), clubIndex), count = good.count };

    /// <summary>
    /// Each box goes through Economy by itself, so Granted is raised for every box and then, if the
    /// pack came through Economy too, for the pack.
    /// </summary>
    public IAppliedGood Grant(LootBoxPackGoodConfig good, int clubIndex) =>
        new LootBoxPackAppliedGood { lootBoxAppliedGoods = [.. economy.Grant(Enumerable.Repeat(OneOf(good), good.count), clubIndex).Cast<LootBoxAppliedGood>()] };

    /// <summary>
    /// An unset club stays unset here, and the box then falls back to the caller's club.
    /// </summary>
    private static LootBoxGoodConfig OneOf(LootBoxPackGoodConfig pack) => new(pack.lootBoxKey, pack.clubIndex);

    /// <summary>Higher clubs' boxes hold more chips and more cards.</summary>
    private IGoodConfig Grow(IGoodConfig good, int clubIndex)
    {
        return good switch
        {
            SoftCurrencyGoodConfig chips => new SoftCurrencyGoodConfig(More(chips.amount)),
            RandomSoftCurrencyGoodConfig chips => new RandomSoftCurrencyGoodConfig(More(chips.minAmount), More(chips.maxAmount)),
            RandomCueGoodConfig cards => cards with { count = (int)More(cards.count) },
            _ => good
        };

        // With a growth of 0.25, club 2 multiplies by 1.5, so 100 chips become 150 and 3 cards, at
        // 4.5, become 5. Club 0 leaves amounts as they are.
        long More(long amount) => (long)Math.Round(amount * (1 + config.growthPerClub * clubIndex), MidpointRounding.AwayFromZero);
    }

    private Drawn Draw(Slot slot, int clubIndex)
    {
        // An exact good skips both the growth and the choice of a cue, and keeps its flag so that
        // TryMerge and Deal leave it alone too.
        var good = slot.Draw(random);
        if (slot.isExact)
            return new Drawn(good, isExact: true);
        good = Grow(good, clubIndex);
        // The count is grown first, while the good still names random cards; Cues then settles
        // which cue they are, and TryMerge can compare the keys. A range of chips stays a range
        // until Deal rolls it.
        return new Drawn(good is RandomCueGoodConfig cards ? Get<Cues>().Draw(cards, clubIndex) : good, isExact: false);
    }

    /// <summary>Two slots may draw the same cue.</summary>
    private static Drawn? TryMerge(Drawn first, Drawn later) =>
        (first, later) is ({ isExact: false, good: CueGoodConfig cards }, { isExact: false, good: CueGoodConfig more }) && cards.cueKey == more.cueKey
            ? first with { good = cards with { count = cards.count + more.count } }
            : null;

    /// <summary>
    /// Merging is done by now, so a cue drawn from two slots gets one roll for doubling and one
    /// league bonus, not two. Exact goods and other kinds fall through to Economy unchanged.
    /// </summary>
    private IAppliedGood Deal(Drawn drawn, int clubIndex) => drawn.good switch
    {
        SoftCurrencyGoodConfig chips when !drawn.isExact => DealChips(chips.amount),
        RandomSoftCurrencyGoodConfig chips when !drawn.isExact => DealChips(Get<Currencies>().Roll(chips.minAmount, chips.maxAmount)),
        CueGoodConfig cards when !drawn.isExact => DealCards(cards),
        _ => economy.Grant(drawn.good, clubIndex)
    };

    private SoftCurrencyAppliedGood DealChips(long amount)
    {
        var dealt = IsCrit() ? amount * CritMultiplier : amount;
        var applied = (SoftCurrencyAppliedGood)economy.Grant(new SoftCurrencyGoodConfig(dealt));
        // A doubled zero is still zero, and then no modifier is shown.
        if (dealt > amount)
            applied.modifiers = [new CritCurrencyModifier { beforeModification = amount, afterModification = dealt, multiplier = CritMultiplier }];
        return applied;
    }

    private CueAppliedGood DealCards(CueGoodConfig cards)
    {
        var dealt = IsCrit() ? cards.count * CritMultiplier : cards.count;
        // No perk, or a perk without an entry for this cue's rarity, gives a bonus of 0.
        var bonus = economy.FindPerk<Wire.LeaguesPerks.LootBoxCardsPerk>()?.cardsBonuses.GetValueOrDefault(cues.collection.GetCueRarity(cards.cueKey)) ?? 0;
        // The bonus is added after the doubling and so is not doubled itself: 10 cards with a crit
        // and a bonus of 3 make 23.
        var applied = (CueAppliedGood)economy.Grant(cards with { count = dealt + bonus });

        // The order follows the sum, each modifier starting where the one before ended. With 5
        // cards held, 10 drawn, a crit and a bonus of 3, they read 15 to 25 and 25 to 28; if the
        // cue is full at 20, they read 15 to 20 and 20 to 20.
        var modifiers = new List<BaseCueModifier>();
        if (dealt > cards.count)
            modifiers.Add(new CritCueModifier { beforeModification = Held(cards.count), afterModification = Held(dealt), multiplier = CritMultiplier });
        if (bonus > 0)
            modifiers.Add(new LeagueCueModifier { beforeModification = Held(dealt), afterModification = Held(dealt + bonus), delta = bonus });
        applied.modifiers = [.. modifiers];
        return applied;

        // Unlike those of chips, a cue's modifiers tell what the player holds, and a full cue holds no more.
        int Held(int added) => Math.Min(applied.previousCount + added, applied.newCount);
    }

    private bool IsCrit() => random.NextDouble() < config.critChance;

    /// <summary>
    /// A good between its draw and its dealing.
    /// </summary>
    private sealed record Drawn(IGoodConfig good, bool isExact);

    /// <param name="goods">One of them comes out.</param>
    /// <param name="weights">Even, if there are none.</param>
    /// <param name="isExact">It neither grows with the club nor is ever doubled.</param>
    public sealed record Slot(IGoodConfig[] goods, int[]? weights = null, double chance = 1, bool isExact = false)
    {
        public bool isCertain => chance >= 1;

        /// <summary>
        /// Weights are matched to goods by position, which is why Check compares the two lengths.
        /// </summary>
        public IGoodConfig Draw(Random random) => goods[weights == null ? random.Next(goods.Length) : RandomHelper.RandomWeightIndex(weights, random)];
    }

    [ContentFile("Server/LootBoxes")]
    public sealed record Config(double growthPerClub, double critChance, Dictionary<string, Slot[]> boxes) : IChecked
    {
        public void Check(Content content)
        {
            foreach (var (key, slots) in boxes)
            {
                // One certain slot is enough, since the others may all fail their rolls.
                Content.Require(slots.Any(slot => slot.isCertain), $"a {key} box is never empty");
                Content.Require(
                    slots.All(slot => slot.goods.Length > 0 && (slot.weights?.Length ?? slot.goods.Length) == slot.goods.Length),
                    $"each slot of a {key} box has goods, and a weight for each");
                // A box inside a box could lead back to itself, and granting it would then not
                // end.
                Content.Require(
                    !slots.SelectMany(slot => slot.goods).Any(good => good is LootBoxGoodConfig or LootBoxPackGoodConfig or ReactionsPackGoodConfig),
                    $"a {key} box holds no box or pack");
            }
        }
    }
}
