using System.Text;
using System.Text.Json;
using Client.ViewConfigs.Shop;
using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using OverrideKey = Common.GameplayConfigs.Player.BankruptcyOffer.Config.OverrideKey;
using Server = LocalServer.Features;

namespace Journeys;

/// <summary>The client can show all that the server's content may put on sale.</summary>
public class ShopContentTests : ShopJourney
{
    private readonly OffersSectionViewConfig _looks = new();

    [Fact]
    public void EveryOfferHasItsCardItsBannerAndItsPlaceInTheCarousel()
    {
        // a Friday that begins a month
        Jump(new DateTime(2027, 10, 1) - server.calendar.now);
        var game = Play(account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(5);
            account.Get<Chips>().Set(0);
            account.Get<HardOffer>().state.isDue = account.Get<Server.BankruptcyOffer>().state.isDue = true;
            account.Get<BoosterOffers>().state["midweek"] = new() { endUtc = server.calendar.now.AddDays(1) };
            HavePlayed(account, 5);
            SeeAllOffers(account);
        });
        string[] keys =
        [
            game.player.starterPackModel.showKey, game.player.hardOfferModel.showKey, game.player.bankruptcyOfferModel.showKey,
            .. Content<ProgressionOffers.Config>().offers.Keys, .. Content<BoosterOffers.Config>().offers.Keys, .. Content<TimeOffers.Config>().offers.Keys,
        ];

        Assert.Equal(keys.Order(), game.context.shopViewModel.offersViewModel.GetSortedActiveKeys().Order());
        Assert.Equal(keys.Order(), game.Do(() => Client.Promotions.OfferPromotion.CreateAll(game.context)
            .Where(banner => banner.GetActivePromotions().Single().GetView() != null).Select(banner => banner.offerKey).Order().ToList()));
        var section = OpenShop(game, "Offers").offersSectionWidget;
        foreach (var key in game.context.shopViewModel.offersViewModel.GetSortedActiveKeys())
        {
            game.Wait(1);
            game.Picture(key);
            game.Click(section.scrollRightClickRegistrator);
        }
    }

    [Fact]
    public void EveryItemOfATimedOfferHasItsTexts() => Assert.All(Content<TimeOffers.Config>().offers, offer => Assert.Equal(
        offer.Value.items.Keys, _looks.timeOffers.Single(look => look.offerKey == offer.Key).items.Select(item => item.itemKey)));

    [Fact]
    public void EveryProductBelongsToOneSale()
    {
        string[] sold =
        [
            Content<Server.StarterPack.Config>().iapKey,
            .. Content<HardCurrencyBuyer.Config>().packs.Concat(Content<HardOffer.Config>().tiers).Select(pack => pack.iapKey),
            .. bankruptcyOffers.GetAllIapKeys(),
            .. Content<ProgressionOffers.Config>().offers.Values.Select(offer => offer.iapKey),
            .. Content<BoosterOffers.Config>().offers.Values.SelectMany(offer => offer.bundles.Values).Select(bundle => bundle.iapKey),
            .. Content<TimeOffers.Config>().offers.Values.SelectMany(offer => offer.items.Values).Select(item => item.iapKey),
        ];

        Assert.Equal(sold.Distinct(), sold);
    }

    [Fact]
    public void EachOffersCueNamesItsOffer() => Assert.All(Content<ProgressionOffers.Config>().offers, offer =>
    {
        var drop = (PremiumDropCondition)Content<Common.GameplayConfigs.Player.Cues.ConfigModel>().collection.cues[offer.Value.cue.cueKey].dropCondition;
        Assert.Contains(drop.sources, source => (source as PremiumDropCondition.ProgressionOfferSource)?.offerKey == offer.Key);
    });

    [Fact]
    public void ThePercentTablesCoverEveryTierAndClub()
    {
        Assert.Equal(Content<HardOffer.Config>().tiers.Length, _looks.hardOffer.salePercentByTier.Length);
        Assert.Equal([], Validate(_looks.bankruptcyOffer));
        Assert.Equal(
            [
                "BankruptcyOfferViewConfig: profitByClub length must be equal to clubs count. Current length '2'",
                "BankruptcyOfferViewConfig: profit must be positive. Club index '0', tier index '1'",
                "BankruptcyOfferViewConfig: profits count for each club must be equal to payability tiers count. Club index '1'",
            ],
            Validate(new([[5, 0, 7], [1, 2]])));
    }

    [Fact]
    public void ChipsOnOfferAreAsManyMoreThanUsualAsTheyClaim()
    {
        var (products, packs) = (Content<Products>().products, Content<SoftCurrencyBuyerHardSlots.Config>().packs);
        var buyer = CreateAccount().Get<SoftCurrencyBuyerHardSlots>();
        foreach (var (clubIndex, claims) in _looks.bankruptcyOffer.profitByClub.Index())
        {
            foreach (var (tier, claim) in claims.Index())
            {
                var (price, good) = bankruptcyOffers.GetOffer(tier, clubIndex);
                var gems = Content<HardCurrencyBuyer.Config>().packs.Single(pack => products[pack.iapKey].price == products[price.iapKey].price).gems;
                var usual = 0L;
                foreach (var pack in packs.Reverse())
                {
                    usual += gems / pack.gems * buyer.Grow(pack.chips, clubIndex);
                    gems %= pack.gems;
                }
                Assert.InRange(((SoftCurrencyGoodConfig)good).amount, usual * (100 + claim) / 100, usual * (110 + claim) / 100);
            }
        }
    }

    [Fact]
    public void APriceOverrideChangesTheProductOfOneClubAndTierAndNotItsChips()
    {
        var (config, plain) = (Content<Server.BankruptcyOffer.Config>(), bankruptcyOffers);
        config.priceOverrides = JsonSerializer.Deserialize<Dictionary<OverrideKey, IapPriceConfig>>("""{ "2:1": { "iapKey": "special" } }""", LocalServer.Json.content);

        Assert.Equal(plain.GetOffer(payabilityTier: 1, clubIndex: 2) with { price = new("special") }, bankruptcyOffers.GetOffer("special", clubIndex: 2));
        Assert.Equal(plain.GetOffer(payabilityTier: 2, clubIndex: 1), bankruptcyOffers.GetOffer(payabilityTier: 2, clubIndex: 1));
    }

    private Common.GameplayConfigs.Player.Clubs.ConfigModel clubs => Content<Common.GameplayConfigs.Player.Clubs.ConfigModel>();
    private Common.GameplayConfigs.Player.BankruptcyOffer.ConfigModel bankruptcyOffers => new(Content<Server.BankruptcyOffer.Config>(), clubs);

    private T Content<T>() => server.content.Get<T>();

    private string[] Validate(OffersSectionViewConfig.BankruptcyOffer offer)
    {
        var textKeys = Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "assets/Localization/English"))
            .SelectMany(file => System.Xml.Linq.XElement.Load(file).Elements()).Select(text => text.Attribute("name")!.Value).ToHashSet();
        var errors = new StringBuilder();
        BankruptcyOfferValidator.Validate(offer, bankruptcyOffers, new(textKeys), clubs, errors);
        return errors.ToString().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);
    }
}
