using Client.Ui.AppliedGoods;
using Client.Ui.FirstIapGift;
using Client.Ui.LobbyClientState;
using Client.Ui.LobbyTopMenu;
using Client.Ui.MainMenu;
using Client.Ui.ShopMenu.CoreParametersBoosters;
using Client.Ui.ShopMenu.Currency;
using Client.Ui.ShopMenu.LootBoxes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.LootBoxesBuyer;
using Common.Ui.Graphics.FlyingParticles;

namespace Journeys;

public class ShopTests : ShopJourney
{
    [Fact]
    public void TheFirstPackIsDoubledAndEarnsTheGiftOnce()
    {
        var game = Play();
        game.Wait(1);
        game.Click<LobbyTopMenu>(panel => panel.hardCurrencySlotWidget.clickRegistrator);
        game.AwaitText("+80");
        game.Wait(1);
        game.Picture("gems");
        Assert.DoesNotContain(game.texts, text => text is "Offers" or "Cues");
        game.Click<CurrencySectionWidget>(section => section.firstIapGiftClickRegistrator);
        game.Click("Got it");

        game.Click<HardCurrencyItemsWidget>(packs => packs.items[0].clickRegistrator);
        game.Click("Buy");
        game.Await<TargetParticlesFlyingWidget>();
        Assert.Equal(30 + 160, game.player.hardCurrencyModel.amount);
        game.Wait(2);
        game.Picture("gems bought");
        Assert.DoesNotContain(game.texts, text => text is "+80" or "A gold box");

        LeaveShop(game);
        game.Await<FirstIapGiftMenu>(menu => !menu.inTransition);
        game.Picture("gift");
        game.Click("Claim");
        game.PassReveal();
        game.Quit().Start().AwaitLogin().Wait(2);
        Assert.Null(game.Find<FirstIapGiftMenu>());
        Assert.False(game.player.firstIapGiftModel.isActive);
    }

    [Fact]
    public void AChildIsOfferedNoChipsForAds()
    {
        var game = Play(account => account.Get<Gems>().Set(10));
        game.Do(() => game.globalContext.adMerraService.initializer.Initialize(game.account.publicId, userIsAgeRestricted: true));
        Assert.Equal(0, Badge(game));
        OpenShop(game, "Chips");
        game.Picture("child's chips");
        Assert.Equal(4, game.Await<SoftCurrencyItemsWidget>().items.Count);
        ClickChips(game, 0);
        game.Click<SoftSaleApproveMenu>(menu => menu.purchaseClickRegistrator);
        game.Until(() => game.player.softCurrencyModel.amount == 3000);
    }

    [Fact]
    public void AnAdSlotPaysAndComesBackWithItsBadge()
    {
        var game = Play();
        Assert.Equal(2, Badge(game));
        OpenShop(game, "Chips");
        game.AwaitText("Watch an ad");
        game.Picture("chips");

        ClickChips(game, 0);
        game.Click("Claim");
        game.Until(() => game.player.softCurrencyModel.amount == 2100);
        game.Await<TargetParticlesFlyingWidget>();
        game.AwaitText("4m");
        game.Picture("cooling down");
        LeaveShop(game);
        Assert.Equal(0, Badge(game));

        Jump(TimeSpan.FromMinutes(5));
        Assert.Equal(2, Badge(game));
        Assert.Contains("2", game.Do(() => game.Await<MainMenu>().shopCounterBadge.GetComponentsInChildren<Orvex.Text>().Select(text => text.text).ToList()));
        OpenShop(game, "Chips");
        Assert.Equal(2, game.texts.Count(text => text == "Watch an ad"));
    }

    [Fact]
    public void NoChipsFlyForAnAdWhoseRewardIsRefused()
    {
        var game = Play();
        OpenShop(game, "Chips");
        RefuseNext("Buy");
        ClickChips(game, 0);
        game.Click("Claim");
        for (var look = 0; look < 20; look++, game.Wait(.1))
            Assert.Null(game.Find<TargetParticlesFlyingWidget>());

        // the token is still held, and the lobby spends it
        LeaveShop(game);
        game.PassReveal();
        Assert.Equal(2100, game.player.softCurrencyModel.amount);
    }

    [Fact]
    public void GemsBuyChipsABoxAndBoosters()
    {
        var game = Play(account => account.Get<Gems>().Set(500));
        OpenShop(game, "Chips");
        ClickChips(game, 3);
        game.Await<SoftSaleApproveMenu>(menu => !menu.inTransition);
        game.Picture("chip pack");
        game.Click<SoftSaleApproveMenu>(menu => menu.purchaseClickRegistrator);
        game.AwaitGone<SoftSaleApproveMenu>();
        Assert.Equal((2000 + 4200, 500 - 40), (game.player.softCurrencyModel.amount, game.player.hardCurrencyModel.amount));

        game.Click("Boosters");
        game.Wait(2);
        game.Picture("boosters");
        game.Click<CoreParametersBoostersSectionWidget>(section => section.slotWidgets[1].buyClickRegistrator);
        game.Click<CoreParametersBoostersBuyPackButtonsWidget>(packs => packs.buyPackWidgets[1].buyClickRegistrator);
        game.PassReveal();
        game.Await<CoreParametersBoosterSaleMenu>(menu => !menu.inTransition);
        game.Wait(.5);
        game.Picture("booster packs");
        Assert.Equal((10, 460 - 60), (game.player.coreParametersBoostersModel.boosters["leather"].count, game.player.hardCurrencyModel.amount));
        Assert.Equal(2, game.texts.Count(text => text == "x10"));
        game.PressBack();

        game.Click("Boxes");
        game.Wait(1);
        game.Picture("boxes");
        game.Click<LootBoxesSectionWidget>(section => section.lootBoxItemCardWidgets[1].clickRegistrator);
        game.Await<LootBoxSaleApproveMenu>(menu => !menu.inTransition);
        game.Picture("box");
        game.Click<LootBoxSaleApproveMenu>(menu => menu.purchaseClickRegistrator);
        game.PassReveal();
        game.AwaitGone<LootBoxSaleApproveMenu>();
        Assert.True(game.player.softCurrencyModel.amount > 6200);
    }

    [Fact]
    public void ACueSellsOutAndMidnightBringsNewOnes()
    {
        var game = Play(account =>
        {
            account.Get<Gems>().Set(500);
            account.Get<ClubUnlocking>().ForceUnlockClub(1);
            HavePlayed(account, 3);
            SeeAllOffers(account);
        });
        var sale = game.player.directCueCardBuyerModel;
        var section = OpenShop(game, "Cues").cuesSectionWidget;
        game.Picture("cues");
        Assert.Equal([1, 0, 2], section.slots.Select(slot => slot.slotIndex));
        Assert.True(sale.isWatched);

        game.Click(section.slots[1].buyClickRegistrator);
        for (var stepsLeft = 4; stepsLeft >= 0; stepsLeft--)
        {
            game.Click<DirectCueBuyMenu>(menu => menu.buyCardClickRegistrator);
            game.Until(() => sale.GetStepsLeftCount(0) == stepsLeft);
            if (stepsLeft == 4)
                game.PassReveal();
            if (stepsLeft == 3)
                game.Picture("cue");
        }
        game.AwaitGone<DirectCueBuyMenu>();
        game.AwaitText("Sold out");
        game.Picture("sold out");
        Assert.Equal((25, 500 - 40), (game.context.cueDataModel.GetPoints(sale.GetCueKey(0)), game.player.hardCurrencyModel.amount));

        game.Click(section.slots[0].buyClickRegistrator);
        game.Await<DirectCueBuyMenu>();
        Jump(TimeSpan.FromHours(14));
        game.AwaitGone<DirectCueBuyMenu>();
        Assert.Equal(5, sale.GetStepsLeftCount(0));
        Assert.DoesNotContain(game.texts, text => text.Contains("Sold out"));
    }

    [Fact]
    public void ThePopUpOfACueClosesWhenItsCardsComeFromElsewhere()
    {
        var game = Play(account => HavePlayed(account, 3));
        game.Click(OpenShop(game, "Cues").cuesSectionWidget.slots[0].buyClickRegistrator);
        game.Await<DirectCueBuyMenu>();

        var cueKey = game.player.directCueCardBuyerModel.GetCueKey(0);
        game.OnServer(account => account.Get<Economy>().Grant(new CueGoodConfig(cueKey, account.Get<Cues>().GetMissingCards(cueKey))));

        game.AwaitGone<DirectCueBuyMenu>();
        game.AwaitText("You have them all");
    }

    [Fact]
    public void TheShopShowsAsManyBoxesAsAreOnSale()
    {
        var game = Play();
        var sale = game.player.lootBoxesBuyerModel;
        game.Do(() => ((IClient.IReceiver)sale).Refresh(sale.lootBoxesSale[..2]));

        var section = OpenShop(game, "Boxes").lootBoxesSectionWidget;
        game.Picture("two boxes");
        Assert.Equal(2, section.lootBoxItemCardWidgets.Count);
    }

    [Fact]
    public void ARefusedBoxLeavesItsDialogOpenAndCostsNothing()
    {
        var game = Play();
        var shop = OpenShop(game, "Boxes");
        game.Click(shop.lootBoxesSectionWidget.lootBoxItemCardWidgets[0].clickRegistrator);
        RefuseNext("Buy");
        game.Click<LootBoxSaleApproveMenu>(menu => menu.purchaseClickRegistrator);
        game.Wait(2);

        Assert.NotNull(game.Find<LootBoxSaleApproveMenu>());
        Assert.Null(game.Find<AppliedGoodsMenu>());
        Assert.Equal(30, game.player.hardCurrencyModel.amount);

        game.Click<LobbyTopMenu>(panel => panel.softCurrencySlotWidget.clickRegistrator);
        game.AwaitGone<LootBoxSaleApproveMenu>();
        game.Await<SoftCurrencyItemsWidget>();
        game.Click<LobbyTopMenu>(panel => panel.hardCurrencySlotWidget.clickRegistrator);
        game.Await<HardCurrencyItemsWidget>();
        game.Click("Boxes");
        game.Click("Currency");
        game.Await<HardCurrencyItemsWidget>();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(6)]
    public void TheRandomPlayerSurvives(int seed)
    {
        var game = Play(account =>
        {
            account.Get<Gems>().Set(300);
            account.Get<ClubUnlocking>().ForceUnlockClub(3);
            account.Get<Boosters>().state.isSlotOpen = true;
            HavePlayed(account, 5);
            SeeAllOffers(account);
        });

        // only a login brings the reminder, and the news that a timed offer was seen
        new RandomPlayer(game, seed) { avoids = LeadsElsewhere }.Play(moves: 150);

        static bool LeadsElsewhere(Orvex.SceneObject button) =>
            button.GetComponentInParent<MainMenu>() is { } lobby
            && button != ((Orvex.Component)lobby.shopClickRegistrator).sceneObject && button != ((Orvex.Component)lobby.promotionsWidget.clickRegistrator).sceneObject;
    }

    private static int Badge(Game game) => game.Do(() => game.context.shopViewModel.shopBadgesCounter.GetCount().primaryNotificationsCount);

    private static void ClickChips(Game game, int place) => game.Click<SoftCurrencyItemsWidget>(cards => cards.items[place].clickRegistrator);
}
