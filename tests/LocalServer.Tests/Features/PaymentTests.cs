/*
 * Checks the two ways of paying that come from outside the game: store purchases and watched ads.
 * Buying adds a currency key to the account, and a separate request turns such a key into gems. A
 * watched ad adds a token, which a later charge uses up. Transactions and tokens carry ids, and
 * the tests repeat those ids to show that nothing is credited twice, even after a restart or for
 * another player.
 */
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.AdCurrency;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.IapCurrencyBuyer;
using Ads = Common.GameplayProtocols.Player.AdCurrency.IServer.ISender;
using GemPackSales = Common.GameplayProtocols.Player.HardCurrencyBuyer.IServer.ISender;
using Store = Common.GameplayProtocols.Player.IapCurrencyBuyer.IServer.ISender;

namespace LocalServer.Tests.Features;

public sealed class PaymentTests : IDisposable
{
    private const string Receipt = "TestStoreReceipt";

    /// <summary>
    /// Registers Billboard with the server, which makes "billboard" a placement that tokens can be
    /// added for.
    /// </summary>
    private readonly TestServer _test = new(extraTypes: typeof(Billboard));
    private readonly TestPlayer _player;

    public PaymentTests() => _player = _test.Join();

    public void Dispose() => _test.Dispose();

    [Fact]
    public void ATransactionIsCreditedOnceAndToOnePlayer()
    {
        Assert.True(Buy(_player, "gems_3", "first").isFirst);
        // The restart shows that a processed transaction is remembered beyond the running server.
        _test.Restart();
        _player.LogIn();
        Buy(_player, "gems_3", "first");

        Assert.Empty(_player.TakePushes());
        Assert.Throws<ProcessedByAnotherPlayerException>(() => Buy(_test.Join(), "gems_3", "first"));
        var snapshot = _player.LogIn();
        Assert.Equal(["gems_3"], snapshot.iapCurrency.iapKeys);
        Assert.Equal(1, snapshot.iapPurchasesCounter.iapPurchasesCount);
        // The gems are still at the starting 30, because the purchase gives a key and not the gems
        // themselves.
        Assert.Equal((5f, 30), (snapshot.iapCurrencyBuyer.iapPurchasesTotalRevenue, snapshot.hardCurrency.amount));
    }

    /// <summary>
    /// Each row changes one argument of an otherwise good purchase, so each failure has a single
    /// cause.
    /// </summary>
    [Theory]
    [InlineData("gems_1", "id", "forged")]
    [InlineData("gold_bars", "id", Receipt)]
    [InlineData("gems_1", "", Receipt)]
    public void ABadPurchaseFails(string iapKey, string transactionId, string receipt)
    {
        Assert.Throws<ProcessingFailedException>(() => _player.Ask<Store>(store => store.BuyWithTestStore(iapKey, transactionId, receipt)));

        Assert.Empty(_player.LogIn().iapCurrency.iapKeys);
    }

    [Fact]
    public void APackNeedsItsKeyAndIsDoubledOnlyOnce()
    {
        Buy(_player, "gems_1", "first");
        Buy(_player, "gems_1", "second");

        Assert.Throws<Wire.RequestRefusedException>(() => Apply(1));
        // Two keys pay for two packs of 80. The first is doubled, 30 + 160 = 190, and the second
        // is plain, 190 + 80 = 270; a third attempt finds no key.
        Assert.Equal([190, 270], new[] { Apply(0), Apply(0) });
        Assert.Throws<Wire.RequestRefusedException>(() => Apply(0));
        Assert.Equal([false, true], _player.LogIn().hardCurrencyBuyer.items[..2].Select(item => item.multipliedGood!.unused));

        // Returns the balance after the pack, not the size of the pack.
        long Apply(int pack) => ((HardCurrencyAppliedGood)_player.Ask<GemPackSales, IAppliedGood>(packs => packs.ApplyConsumedGoods(pack, null))).newAmount;
    }

    [Fact]
    public void AnAdPaysOnceAndTheOldestIsSpentFirst()
    {
        _player.Ask<Ads>(ads => ads.AddRewardToken("old", "billboard"));
        _player.Ask<Ads>(ads => ads.AddRewardToken("new", "billboard"));

        _player.OnServer(account => account.Get<Economy>().Charge(new AdPriceConfig("billboard")));

        Assert.Equal("AdCurrency.ConsumeRewardToken(old)", _player.TakePushes()[^1]);
        // The id stays known after its token was spent, so it cannot be added again.
        Assert.Throws<RewardTokenIsAlreadyAddedException>(() => _player.Ask<Ads>(ads => ads.AddRewardToken("old", "billboard")));
        Assert.Throws<Wire.RequestRefusedException>(() => _player.Ask<Ads>(ads => ads.AddRewardToken("stray", "nowhere")));
        // The batch skips what it cannot take instead of throwing: "old" is known and "stray" has
        // no valid placement. Only "late" counts, which makes three views with "old" and "new".
        _player.Ask<Ads>(ads => ads.TryAddRewardTokens(new() { ["old"] = "billboard", ["stray"] = "nowhere", ["late"] = "billboard" }));
        Assert.Equal(["AdViewsCounter.AdRewardedChanged(3)"], _player.TakePushes().Where(push => push.StartsWith("AdViewsCounter")));
        Assert.Equal(["new", "late"], _player.LogIn().adCurrency.adRewardsMap.Keys);
    }

    private static Response Buy(TestPlayer player, string iapKey, string transactionId) =>
        player.Ask<Store, Response>(store => store.BuyWithTestStore(iapKey, transactionId, Receipt));

    /// <summary>
    /// A feature for these tests that names the one placement they pay with.
    /// </summary>
    public sealed class Billboard : Feature, IPaysForAds
    {
        public IEnumerable<string> placementIds => ["billboard"];
    }
}
