using System.Numerics;
using Client.Promotions;
using Client.Scenarios.Equipment;
using Client.Ui.CoreParametersBoosterCardInfoMenu;
using Client.Ui.Error;
using Client.Ui.FirstIapGift;
using Client.Ui.LobbyClientState;
using Client.Ui.MainMenu;
using Client.Ui.Offers;
using Client.Ui.Offers.OffersConstructor;
using Client.Ui.RewardsScreen;
using Client.Ui.ShopMenu;
using Client.Ui.ShopMenu.CoreParametersBoosters;
using Client.Ui.ShopMenu.Offers;

namespace Journeys;

public class OfferTests : ShopJourney
{
    [Fact]
    public void TheStarterPackComesAfterAWinAndGoesWhenItIsBought()
    {
        // to a Monday, when the pack's boosters bring no offer of their own
        Jump(TimeSpan.FromDays(5));
        var game = Play(account =>
        {
            HavePlayed(account, 1);
            HaveTheGift(account);
        });
        game.PlayMatch(isWon: false);
        game.Wait(3);
        Assert.Null(game.Find<OfferMenu>());

        game.PlayMatch(isWon: true);
        game.Await<OfferMenu>(menu => !menu.inTransition);
        game.Picture("starter pack");
        game.Until(() => game.player.starterPackModel.isActive);
        Assert.Equal(48, (game.player.starterPackModel.expirationUtc - server.calendar.now).TotalHours, .01);
        game.AwaitText("1d 23h");
        game.PressBack();
        AwaitBanner(game, "starter_pack");
        game.Picture("banner");

        var gems = game.player.hardCurrencyModel.amount;
        Buy(game, Focused(OpenShop(game, "Offers")));
        game.AwaitText("No offers just now");
        Assert.Equal(gems + 300, game.player.hardCurrencyModel.amount);
        LeaveShop(game);
        for (var look = 0; look < 5; look++, game.Wait(4))
            Assert.IsNotType<OfferPromotion>(game.context.promotionsChannel.activePromotion);
    }

    [Fact]
    public void AMatchThatEndsWithHardlyAGemBringsTheGemOffer()
    {
        var game = Play(account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(1);
            account.Get<Gems>().Set(3);
            HaveTheGift(account);
            SeeAllOffers(account);
        });
        game.OnServer(account => account.Get<ClubMatches>().Settle(clubIndex: 0, new(isWon: false)));
        var offer = game.Await<OfferMenu>();
        game.Picture("gem offer");

        Buy(game, offer.GetComponentInChildren<BaseOfferWidget>()!);

        Assert.Equal((243, false), (game.player.hardCurrencyModel.amount, game.player.hardOfferModel.isActive));
    }

    [Fact]
    public void TheCarouselTurnsBothWaysAndOutlivesItsOffers()
    {
        var game = Play(account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(3);
            HavePlayed(account, 2);
            SeeAllOffers(account);
            account.Get<ProgressionOffers>().state["velvet"].endUtc = server.calendar.now.AddHours(1);
        });
        var shop = OpenShop(game, "Offers");
        var section = shop.offersSectionWidget;
        const string Starter = "A flying start", Comet = "Quick as a comet", Velvet = "Smooth as velvet";
        Shows(Starter);
        game.Picture("carousel");

        Swipe(-.3f, Comet);
        game.Picture("comet");
        Swipe(-.3f, Velvet);
        Swipe(-.3f, Starter);
        Swipe(.05f, Starter);
        Swipe(.3f, Velvet);
        game.Click(section.scrollLeftClickRegistrator);
        Shows(Comet);
        game.Click(section.scrollRightClickRegistrator);
        Shows(Velvet);

        Jump(TimeSpan.FromHours(1));
        Shows(Starter);
        Swipe(.3f, Comet);
        Jump(TimeSpan.FromHours(47));
        game.AwaitText("No offers just now");
        game.Picture("no offers");

        void Swipe(float way, string slogan)
        {
            var from = game.engine.screenSize * new Vector2(.5f, .45f);
            game.Drag(from, from + new Vector2(way * game.engine.screenSize.X, 0), frames: 20);
            Shows(slogan);
        }

        void Shows(string slogan)
        {
            game.Wait(1.5);
            game.Do(() =>
            {
                Assert.Contains(Focused(shop).GetComponentsInChildren<Orvex.Text>(), text => text.text == slogan);
                Assert.True(game.IsInReach(Focused(shop).entries.First().buyClickRegistrator));
            });
        }
    }

    [Fact]
    public void ASecondOfferJoinsTheOpenCarousel()
    {
        var game = Play(account =>
        {
            HavePlayed(account, 2);
            SeeAllOffers(account);
        });
        var shop = OpenShop(game, "Offers");
        Assert.Null(shop.offersSectionWidget.scrollWidget.leftSlotWidget.card);

        game.OnServer(account => account.Get<Boosters>().state.isSlotOpen = true);
        game.Click(shop.offersSectionWidget.scrollLeftClickRegistrator);
        game.Wait(1.5);
        game.Picture("bundles");
        Buy(game, Focused(shop), entry: 1);

        Assert.Equal(40, game.player.coreParametersBoostersModel.boosters["leather"].count);
        game.Until(() => Focused(shop) is Client.Ui.Offers.StarterPack.OfferCardWidget);
    }

    [Fact]
    public void ChipsThatWerePaidBeforeTheLineWasCutComeOnceAfterTheOfferHasEnded()
    {
        var game = Play(account =>
        {
            account.Get<Chips>().Set(150);
            HaveTheGift(account);
        });
        game.PlayMatch(isWon: false);
        var menu = game.Await<OfferMenu>(menu => !menu.inTransition);
        game.Picture("fresh start");
        server.onRequest += CutLine;
        Pay(game, (BaseOfferWidget)menu.offerCardWidget);
        game.Await<ConnectionLostMenu>();

        game.Quit();
        Jump(TimeSpan.FromHours(3));
        game.MendLine();
        game.Start();
        game.Click<DeferredIapProcessedMenu>(notice => notice.confirmClickRegistrator);
        game.PassReveal();
        game.Quit().Start().AwaitLogin().Wait(2);
        Assert.Null(game.Find<DeferredIapProcessedMenu>());
        Assert.Equal(50 + 12000, game.player.softCurrencyModel.amount);

        void CutLine(Account account, string request)
        {
            if (!request.EndsWith("ApplyGoods", StringComparison.Ordinal))
                return;
            server.onRequest -= CutLine;
            game.CutLine();
            throw new Common.GameplayProtocols.Player.RequestRefusedException("The request is lost");
        }
    }

    [Fact]
    public void PaymentsForEveryOtherKindOfOfferArriveWhenAllHaveEnded()
    {
        string[] products = ["starter_pack", "gem_offer_1", "velvet_offer", "linen_bundle", "weekend_1"];
        var account = CreateAccount(account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(1);
            account.Get<Boosters>().state.isSlotOpen = true;
            account.Get<HardOffer>().state.isDue = true;
            HavePlayed(account, 5);
            HaveTheGift(account);
            SeeAllOffers(account);
        });
        // over the weekend and its offer to a Monday, which has none
        Jump(TimeSpan.FromDays(2));
        server.Transact(account.CatchUp);
        Jump(TimeSpan.FromDays(3));
        server.Transact(() => account.Get<IapCurrency>().state.keys.AddRange(products));

        var game = Install(account).Start();
        foreach (var _ in products)
        {
            game.Click<DeferredIapProcessedMenu>(notice => notice.confirmClickRegistrator);
            game.PassReveal();
        }

        Assert.Empty(game.player.iapCurrencyModel.iapKeys);
        Assert.Equal(35, game.player.coreParametersBoostersModel.boosters["linen"].count);
        // the bundle's box may add a few
        Assert.InRange(game.player.hardCurrencyModel.amount - (30 + 300 + 240 + 60 + 80), 0, 10);
    }

    [Fact]
    public void ATimedOfferStaysOpenUntilItsLastItemIsBought()
    {
        Jump(TimeSpan.FromDays(2));
        var game = Play(account =>
        {
            HavePlayed(account, 4);
            SeeAllOffers(account);
        });
        game.PlayMatch(isWon: true);
        var card = (BaseOfferWidget)game.Await<OfferConstructorMenu>(menu => !menu.inTransition).offerCardWidget;
        game.Wait(1);
        game.Picture("weekend");
        game.Click(card.entries.Last().infoClickRegistrator);
        game.AwaitText("Good to know");
        game.Wait(2);
        game.Picture("details");
        game.PressBack();

        Assert.True(game.OnServer(account => account.Get<TimeOffers>().state["weekend"].isWatched));
        for (var item = 0; item < 3; item++)
        {
            Assert.Equal(item, game.texts.Count(text => text == "Bought"));
            Buy(game, card, item);
            game.Wait(1);
            game.Picture($"bought {item + 1}");
        }
        game.AwaitGone<OfferConstructorMenu>();
        game.Await<FirstIapGiftMenu>();
        Assert.Equal(10, game.player.coreParametersBoostersModel.boosters["champion"].count);
    }

    [Fact]
    public void OffersComeUnaskedAndAgainTheNextDay()
    {
        var game = Play(account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(1);
            account.Get<Gems>().Set(3);
        });
        game.AwaitText("20 cards of Velvet");
        game.Wait(1);
        game.Picture("velvet");
        game.PressBack();
        game.PlayMatch(isWon: false, clubIndex: 1);
        game.AwaitText("A shower of gems");
        game.Wait(1);
        game.Picture("gem sale");
        Pay(game, game.Await<BaseOfferWidget>(), answer: "Cancel");
        game.AwaitGone<OfferMenu>();

        game.Quit().Start().AwaitLogin().Wait(2);
        Assert.Null(game.Find<OfferMenu>());
        game.Quit();
        Jump(TimeSpan.FromHours(15));
        game.Start();
        foreach (var slogan in new[] { "A shower of gems", "Smooth as velvet" })
        {
            game.AwaitText(slogan);
            game.Click<OfferMenu>(menu => menu.closeClickRegistrator);
        }
        game.Until(() => !game.player.offersToShowModel.needShow);
        game.Await<RewardsScreenMenu>(menu => !menu.inTransition);
        game.PressBack();

        AwaitBanner(game, "velvet");
        game.Picture("velvet banner");
        game.Click<MainMenu>(menu => menu.promotionsWidget.clickRegistrator);
        game.Click(game.Await<BaseOfferWidget>().entries.Single().infoClickRegistrator);
        game.Await<GoodsInfoMenu>();
        Jump(TimeSpan.FromDays(2));
        game.AwaitGone<GoodsInfoMenu>();
        game.AwaitGone<OfferMenu>();
    }

    [Fact]
    public void AnOfferThatExpiresWhileItsPopUpOpensJustCloses()
    {
        var game = Play();
        game.OnServer(account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(1);
            account.Get<DailyCheckIn>().SetWatched();
        });
        game.Until(() => game.Find<OfferMenu>() != null);
        game.OnServer(account =>
        {
            account.Get<ProgressionOffers>().state["velvet"].endUtc = server.calendar.now;
            account.CatchUp();
        });

        game.AwaitGone<OfferMenu>();
        Assert.False(game.OnServer(account => account.Get<ProgressionOffers>().state["velvet"].isWatched));
    }

    [Fact]
    public void TheCardsOfACueAndOfABoosterLeadToTheOffers()
    {
        var game = Play(account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(1);
            account.Get<Boosters>().state.isSlotOpen = true;
            SeeAllOffers(account);
        });
        game.Wait(1);
        game.Run(lobby => new CueCardInfoScenario(lobby, "VelvetCue").Process(new()));
        game.Click<CueCardInfoMenu>(menu => menu.cueOfferClickRegistrator);
        game.Until(() => Focused(game.Await<ShopMenu>()) is Client.Ui.Offers.ProgressionOffer.OfferCardWidget);
        LeaveShop(game);
        game.Click<CueCardInfoMenu>(menu => menu.closeClickRegistrator);
        game.AwaitGone<CueCardInfoMenu>();

        game.Run(lobby => new CoreParametersBoosterCardInfoScenario(lobby, "linen").Process(new()));
        game.Click<CoreParametersBoosterCardInfoMenu>(menu => menu.getClickRegistrator);
        game.Await<OffersSectionWidget>();
        LeaveShop(game);
        game.Click<CoreParametersBoosterCardInfoMenu>(menu => menu.closeClickRegistrator);
        game.AwaitGone<CoreParametersBoosterCardInfoMenu>();

        // without the offer its card sells the packs itself
        Jump(TimeSpan.FromDays(2));
        game.Run(lobby => new CoreParametersBoosterCardInfoScenario(lobby, "linen").Process(new()));
        game.Await<CoreParametersBoosterCardInfoMenu>(menu => !menu.inTransition);
        game.Picture("booster card");
        game.Click<CoreParametersBoostersBuyPackButtonsWidget>(packs => packs.buyPackWidgets[0].buyClickRegistrator);
        game.PassReveal();
        Assert.Equal(3, game.player.coreParametersBoostersModel.boosters["linen"].count);
    }

    private static BaseOfferWidget Focused(ShopMenu shop) => (BaseOfferWidget)shop.offersSectionWidget.scrollWidget.currentSlotWidget.card!;

    private static void Pay(Game game, BaseOfferWidget card, int entry = 0, string answer = "Buy")
    {
        game.Click(card.entries.ElementAt(entry).buyClickRegistrator);
        game.Click(answer);
    }

    private static void Buy(Game game, BaseOfferWidget card, int entry = 0)
    {
        Pay(game, card, entry);
        game.PassReveal();
    }

    private static void AwaitBanner(Game game, string offerKey)
    {
        game.Until(() => (game.context.promotionsChannel.activePromotion as OfferPromotion)?.offerKey == offerKey, seconds: 120);
        game.Wait(1);
    }
}
