/*
 * Checks that the Economy service charges, grants, takes and describes goods consistently, from
 * single currencies to loot boxes and gifts. Most tests call it through OnServer on a fresh
 * player, who starts with 2000 chips and 30 gems; the expected numbers rest on those balances.
 * Describe gives the promise shown to a client and Grant the goods applied, and several tests hold
 * one against the other. Random goods are drawn many times and checked by range, so those tests
 * need no fixed seed.
 */
using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayConfigs.Player.Rewards;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Tests.Features;

public sealed class EconomyTests : IDisposable
{
    private readonly TestServer _test = new();
    private readonly TestPlayer _player;

    public EconomyTests() => _player = _test.Join();

    public void Dispose() => _test.Dispose();

    /// <summary>
    /// A null for pushes means the price is refused and nothing is pushed. Lacking 60 chips costs 1
    /// gem; lacking 3150 costs 30, all the player has, so a price one chip higher can't be met.
    /// With the exchange forbidden, lacking a single chip is enough for a refusal.
    /// </summary>
    [Theory]
    [InlineData(2000, false, "SoftCurrency.Change(-2000)")]
    [InlineData(2060, false, "HardCurrency.Change(-1) SoftCurrency.Change(60) SoftCurrency.Change(-2060)")]
    [InlineData(5150, false, "HardCurrency.Change(-30) SoftCurrency.Change(3150) SoftCurrency.Change(-5150)")]
    [InlineData(5151, false, null)]
    [InlineData(2001, true, null)]
    public void LackingChipsAreBoughtWithGemsFirst(long price, bool exchangeForbidden, string? pushes)
    {
        var refusal = Record.Exception(() => _player.OnServer(account => account.Get<Economy>().Charge(new SoftCurrencyPriceConfig(price, exchangeForbidden))));

        Assert.Equal(pushes == null, refusal is Wire.RequestRefusedException);
        Assert.Equal(pushes ?? "", string.Join(' ', _player.TakePushes()));
    }

    [Fact]
    public void ExperienceComesLastAndEveryLevelPaysGems()
    {
        // Experience is listed first on purpose: Grant has to move it behind the gems, which is
        // why its result is read from index 1 below.
        IGoodConfig[] goods = [new AccountProgressGoodConfig(750), new HardCurrencyGoodConfig(7)];

        var applied = _player.OnServer(account => account.Get<Economy>().Grant(goods));

        var progress = Assert.IsType<AccountProgressAppliedGood>(applied[1]);
        Assert.Equal((0, 4, 750), (progress.oldLevelIndex, progress.levelIndex, progress.totalExperienceDiff));
        // The first amount is 37, the starting 30 gems plus the 7 just granted, which proves that
        // the gems came before the level rewards. Levels 1 to 3 pay 5 gems each and level 4 pays
        // 20.
        Assert.Equal(
            [(1, 37L, 42L), (2, 42, 47), (3, 47, 52), (4, 52, 72)],
            progress.levelUpRewards.Select(reward => (reward.Key, reward.Value.previousAmount, reward.Value.newAmount)));
        Assert.Equal("AccountProgress.UpdateProgress(_)", _player.TakePushes()[^1]);
    }

    [Fact]
    public void ARewardByClubIsPromisedAsItIsGranted()
    {
        // The chips are the default and the tickets replace them for club 2, so a call without a
        // club must yield the chips.
        var reward = new RewardsByClub(new SoftCurrencyGoodConfig(10), new() { [2] = new WheelTicketsGoodConfig(WheelType.Premium, 3) });

        var promised = _player.OnServer(account => new[] { account.Get<Economy>().Describe(reward), account.Get<Economy>().Describe(reward, 2) });
        _player.OnServer(account => new[] { account.Get<Economy>().Grant(reward), account.Get<Economy>().Grant(reward, 2) });

        Assert.Equal(10, Assert.IsType<SoftCurrencyClientGood>(promised[0]).amount);
        Assert.Equal(3, Assert.IsType<WheelTicketsClientGood>(promised[1]).count);
        // Two pushes for two grants also show that describing a reward changes nothing.
        Assert.Equal(["SoftCurrency.Change(10)", "WheelTicketsStorage.Change(Premium, 3)"], _player.TakePushes());
    }

    [Fact]
    public void TicketsCannotBeOverdrawn()
    {
        _player.OnServer(account => account.Get<Economy>().Grant(new WheelTicketsGoodConfig(WheelType.Basic, 2)));

        // Taking exactly what is held is allowed and leaves 0; the next ticket is refused, and the
        // stored count must not fall below that.
        _player.OnServer(account => account.Get<Economy>().Take(new WheelTicketsGoodConfig(WheelType.Basic, 2)));

        Assert.Throws<Wire.RequestRefusedException>(() => _player.OnServer(account => account.Get<Economy>().Take(new WheelTicketsGoodConfig(WheelType.Basic, 1))));
        Assert.Equal(0, _player.LogIn().wheelTicketsStorage.tickets[WheelType.Basic]);
    }

    [Fact]
    public void SeasonChipsStayInTheirBoundsAndGatherAroundTheMiddle()
    {
        var good = new SeasonRandomSoftCurrencyGoodConfig(min: 100, middle: 200, max: 1000, visualMin: 50, visualMax: 2000);

        var amounts = _player.OnServer(account => account.Get<Economy>().Grant(Enumerable.Repeat(good, 200)))
            .Cast<SoftCurrencyAppliedGood>().Select(chips => chips.newAmount - chips.previousAmount).Order().ToArray();

        Assert.All(amounts, amount => Assert.InRange(amount, 100, 1000));
        // The amounts are sorted, so index 100 of 200 is the middle of the sample. It has to lie
        // near the configured middle of 200, far below the 550 that an even spread from 100 to
        // 1000 would give.
        Assert.InRange(amounts[100], 180, 260);
    }

    [Fact]
    public void ABoxKeepsItsPromiseAndNowAndThenDoublesIt()
    {
        var pack = new LootBoxPackGoodConfig("wood", count: 100, clubIndex: 5);

        var promise = (LootBoxPackClientGood)_player.OnServer(account => account.Get<Economy>().Describe(pack));
        var opened = (LootBoxPackAppliedGood)_player.OnServer(account => account.Get<Economy>().Grant(pack));

        var promised = Assert.IsType<RandomSoftCurrencyClientGood>(promise.lootBox.slots[0].possibleRewards[0].reward);
        Assert.Equal((96, 144), (promised.minAmount, promised.maxAmount));
        var chips = opened.lootBoxAppliedGoods.Select(box => (SoftCurrencyAppliedGood)box.content[0]).ToArray();
        // Doubling is random, so a range is accepted: between 3 and 20 of the 100 boxes.
        Assert.InRange(chips.Count(good => good.modifiers.Length > 0), 3, 20);
        Assert.All(chips, good =>
        {
            var gain = good.newAmount - good.previousAmount;
            if (good.modifiers is [CritCurrencyModifier crit])
                Assert.Equal((gain, gain), (crit.beforeModification * 2, crit.afterModification));
            // One modifier halves the gain before the check: a doubled 240 counts as 120, within
            // the promised 96 to 144, while an unmodified gain is divided by 1.
            Assert.InRange(gain / (1 + good.modifiers.Length), 96, 144);
        });
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 2)]
    public void ABoxOfTheFirstClubPromisesCommonCardsWhereOthersMayHoldRareOnes(int clubIndex, int choices)
    {
        var box = (LootBoxClientGood)_player.OnServer(account => account.Get<Economy>().Describe(new LootBoxGoodConfig("wood", clubIndex)));

        // Only the third slot depends on the club: it offers one possible reward in club 0 and two
        // in club 1.
        Assert.Equal([1, 1, choices], box.slots.Select(slot => slot.possibleRewards.Length));
    }

    [Fact]
    public void ABoxHoldsTheCardsOfACueTogether()
    {
        // more slots for cards than the first club has cues
        var opened = (LootBoxPackAppliedGood)_player.OnServer(account => account.Get<Economy>().Grant(new LootBoxPackGoodConfig("silver", count: 5, clubIndex: 0)));
        Assert.All(opened.lootBoxAppliedGoods, box =>
        {
            var cards = box.content.OfType<CueAppliedGood>().ToArray();
            // Slots that drew the same cue must be merged into one good, so no key may appear
            // twice, while the sum below makes sure that merging loses no cards.
            Assert.Distinct(cards.Select(good => good.cueKey));
            Assert.True(cards.Sum(good => good.newCount - good.previousCount) >= 16);
        });
    }

    [Fact]
    public void AGiftPaysOnceAndExpires()
    {
        // A new player holds exactly one gift, and Assert.Single returns it as a key and value
        // pair.
        var id = Assert.Single(_player.snapshot.goodAccruals.goodAccruals).Key;

        _player.Ask<Wire.GoodAccruals.IServer.ISender>(server => server.Watch(id));
        var applied = _player.Ask<Wire.GoodAccruals.IServer.ISender, IAppliedGood[]>(server => server.Consume(id));

        Assert.Equal([typeof(SoftCurrencyAppliedGood), typeof(LootBoxAppliedGood)], applied.Select(good => good.GetType()));
        // A consumed gift stays listed until it expires, so a second request finds it and must be
        // refused by its state.
        Assert.Throws<Wire.RequestRefusedException>(() => _player.Ask<Wire.GoodAccruals.IServer.ISender>(server => server.Consume(id)));
        Assert.True(_player.LogIn().goodAccruals.goodAccruals[id] is { watched: true, consumed: true });
        _test.Jump(TimeSpan.FromDays(30));
        // Expiry removes the gift by a push of its own, before the next login reads the list.
        Assert.Contains($"GoodAccruals.Remove({id})", _player.TakePushes());
        Assert.Empty(_player.LogIn().goodAccruals.goodAccruals);
    }
}
