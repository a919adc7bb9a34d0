/*
 * Plays the real client against a server through purchases of gems and chips, from an ordinary
 * sale to lost answers, refusals, corrupt receipts and postponed payments. Most journeys start
 * from MakePoor, enter a match that the account cannot afford, and so reach the gem packs through
 * the exchange menu. The helpers build on one another: OpenGemPacks calls OfferExchange,
 * BuySmallestPack calls ClickSmallestPack, and TakeDeferredGems ends in SeeGems. Faults have to be
 * set up before the purchase that they are to hit. The outcome is read from the player's models,
 * the texts on screen and the server's analytics.
 */
using Client.Scenarios.Exchange;
using Client.Ui.AppliedGoods;
using Client.Ui.Error;
using Client.Ui.Exchange;
using Client.Ui.MainMenu;
using Client.Ui.PurchaseLackingHardCurrency;
using Client.Ui.ShopMenu.Currency;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.IapCurrencyBuyer;
using Common.Scenarios.Result;
using Desktop;

namespace Journeys;

public class PurchaseTests : Journey
{
    [Fact]
    public void LackingChipsAreMadeUpWithAGem()
    {
        // The match takes 100 chips: with 40 in hand the exchange offers the missing 60 for one
        // gem, and the stake then leaves 0 chips.
        var game = Play(account => account.Get<Chips>().Set(40));
        var gems = game.player.hardCurrencyModel.amount;
        OfferExchange(game);
        game.Picture("exchange");
        Assert.Contains(game.texts, text => text.Contains("60"));
        game.Click<SoftExchangeMenu>(menu => menu.purchaseClickRegistrator);

        game.AwaitTurn();
        Assert.Equal((0, gems - 1), (game.player.softCurrencyModel.amount, game.player.hardCurrencyModel.amount));
    }

    [Fact]
    public void AChildWithNothingGetsBackToATableThroughThePracticeStore()
    {
        var game = Install().Start();
        game.ChooseAge(isAdult: false);
        game.Click<Client.Ui.EulaMenu.EulaMenu>(menu => menu.playInputClickRegistrator);
        // A first start has no account until the login is done, so the poverty is set on the
        // server only afterwards.
        game.AwaitLogin().OnServer(MakePoor);

        OpenGemPacks(game);
        BuySmallestPack(game);
        SeeGems(game, 160);
        // The exchange menu is still open under the store. With 160 gems in hand the same button
        // now pays, and leads into the match instead of back to the packs.
        game.Click<SoftExchangeMenu>(menu => menu.purchaseClickRegistrator);
        game.AwaitTurn();
    }

    [Fact]
    public void LackingGemsAreSoldOnTheSpotAndAPackIsDoubledOnce()
    {
        var game = Play(MakePoor);
        OpenGemPacks(game);
        game.Picture("gem packs");
        // The smallest pack holds 80 gems and its first sale adds 80 more, hence the 160 below.
        Assert.Contains("+80", game.texts);
        ClickSmallestPack(game);
        // longer than the game waits for a store outside of a pause
        game.Wait(10);
        game.Click("Buy");
        SeeGems(game, 160);
        game.AwaitGone<PurchaseLackingHardCurrencyMenu>();
        game.Await<SoftExchangeMenu>();
        // Buying gems only returns to the exchange. The 40 chips show that no gem was turned into
        // chips without another click.
        Assert.Equal((40, 160), (game.player.softCurrencyModel.amount, game.player.hardCurrencyModel.amount));

        // Back to 0 gems, so that the exchange lacks gems again and the packs open a second time,
        // now without the bonus: 0 + 80 = 80.
        game.OnServer(MakePoor);
        game.Click<SoftExchangeMenu>(menu => menu.purchaseClickRegistrator);
        game.Await<PurchaseLackingHardCurrencyMenu>();
        Assert.DoesNotContain("+80", game.texts);
        BuySmallestPack(game);
        SeeGems(game, 80);
        game.AwaitGone<PurchaseLackingHardCurrencyMenu>();
        // One event for each click on a pack, two in this journey.
        Assert.Equal(2, server.Get<Analytics>().Find("purchase_click").Count());
    }

    [Theory]
    [InlineData("BuyWithTestStore")]
    [InlineData("ApplyConsumedGoods")]
    public void APurchaseSurvivesACutLineAndPaysOnce(string lostRequest)
    {
        var game = Play(MakePoor);
        OpenGemPacks(game);
        // Subscribed only once the packs are open, and before the purchase, so that the cut falls
        // on the purchase itself.
        server.onRequest += CutLineAt;
        BuySmallestPack(game);
        game.Await<ConnectionLostMenu>();
        game.MendLine();
        game.Click("Reconnect");

        // After the reconnection the purchase comes back as a deferred one, with a notice of its
        // own before the usual reveal of the gems.
        game.Await<DeferredIapProcessedMenu>();
        game.Picture("went through");
        game.Click<DeferredIapProcessedMenu>(menu => menu.confirmClickRegistrator);
        SeeGems(game, 160);

        // A restart would bring the notice or the gems a second time if the purchase were still
        // pending; three seconds give it time to show.
        game.Quit().Start().AwaitLogin().Wait(3);
        Assert.Null(game.Find<DeferredIapProcessedMenu>());
        Assert.Equal(160, game.player.hardCurrencyModel.amount);

        // the server registers the purchase, but its answer is lost; or it never hears of the apply
        void CutLineAt(Account account, string request)
        {
            // Other requests pass untouched, and the handler stays subscribed until the one it
            // waits for arrives.
            if (!request.EndsWith(lostRequest, StringComparison.Ordinal))
                return;
            // Unsubscribes first, so that the line is cut once and the same request gets through
            // after the reconnection.
            server.onRequest -= CutLineAt;
            game.CutLine();
            if (lostRequest == "ApplyConsumedGoods")
                throw new Common.GameplayProtocols.Player.RequestRefusedException("The request is lost");
        }
    }

    [Fact]
    public void ACorruptReceiptShowsTheFailureAndGrantsNothing()
    {
        var game = Install(CreateAccount(MakePoor));
        // The configuration has to be set between Install and Start, which is why this journey
        // does not use Play. The tuple sets the store and the corruption of its receipts together.
        game.configure = config => (config.iapCurrencyBuyer.testStore, config.iapCurrencyBuyer.corruptIapReceipt) = (new(), true);
        OpenGemPacks(game.Start().AwaitLogin());
        ClickSmallestPack(game);

        game.Await<IapCurrencyBuyErrorMenu>();
        game.Picture("failed");
        game.Click<IapCurrencyBuyErrorMenu>(menu => menu.supportClickRegistrator);
        game.Await<RequestsSheet>();
        // Going back from the support sheet must lead to the same error menu, which still waits
        // for its confirmation.
        game.PressBack();
        game.Click<IapCurrencyBuyErrorMenu>(menu => menu.confirmClickRegistrator);
        GoHome(game);
        Assert.Equal(0, game.player.hardCurrencyModel.amount);
        // No key may stay behind, or the failed purchase would still count as one to be settled.
        Assert.Empty(game.player.iapCurrencyModel.iapKeys);
    }

    [Fact]
    public void ACancelledPurchaseNeedsNoWord()
    {
        var game = Play(MakePoor);
        OpenGemPacks(game);
        ClickSmallestPack(game);
        game.Await<PurchaseSheet>();
        // The store's sheet may stay open for long without the game giving up on it.
        game.Wait(10);
        game.Picture("store");
        game.Click("Cancel");
        // GoHome fails on an error or deferred notice, which makes it the check that a
        // cancellation is passed over in silence.
        GoHome(game);
        Assert.Equal((40, 0), (game.player.softCurrencyModel.amount, game.player.hardCurrencyModel.amount));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APurchaseThatTheStorePutsOffIsSettledInTheLobby(bool isReceiptCorrupt)
    {
        var game = Install(CreateAccount(MakePoor));
        game.configure = config =>
            (config.iapCurrencyBuyer.testStore, config.iapCurrencyBuyer.corruptIapReceipt) = (new() { deferredDelay = TimeSpan.FromMinutes(5) }, isReceiptCorrupt);
        OpenGemPacks(game.Start().AwaitLogin());
        // Trying again while the first payment is pending ends in the same notice. Both attempts
        // together bring 160 gems, the yield of one first purchase.
        for (var attempt = 0; attempt < 2; attempt++)
        {
            ClickSmallestPack(game);
            game.Click<IapCurrencyBuyErrorMenu>(menu => menu.confirmClickRegistrator);
        }
        GoHome(game);

        // Exactly the store's delay, so the payment is settled now: a good receipt brings the
        // deferred gems, a corrupt one the error menu.
        Jump(TimeSpan.FromMinutes(5));
        if (isReceiptCorrupt)
            game.Click<IapCurrencyBuyErrorMenu>(menu => menu.confirmClickRegistrator);
        else
            TakeDeferredGems(game);
        // Leaves time for a second grant to arrive, which would push the amount past 160.
        game.Wait(2);
        Assert.Equal(isReceiptCorrupt ? 0 : 160, game.player.hardCurrencyModel.amount);
    }

    [Fact]
    public void APurchaseThatTheServerPutsOffIsSentAgain()
    {
        var game = Play(MakePoor);
        OpenGemPacks(game);
        // The refusal is set before the purchase and hits the next such request only, so the later
        // repetition succeeds.
        RefuseNext("BuyWithTestStore", new TryAgainLaterException());
        BuySmallestPack(game);
        game.Click<IapCurrencyBuyErrorMenu>(menu => menu.confirmClickRegistrator);
        GoHome(game);

        Jump(TimeSpan.FromMinutes(9));
        // Nine minutes on, the server still holds no key, so nothing was sent again yet. The tenth
        // minute brings the repetition and the gems.
        Assert.Empty(game.player.iapCurrencyModel.iapKeys);
        Jump(TimeSpan.FromMinutes(1));
        TakeDeferredGems(game);
    }

    [Fact]
    public void APackThatIsPaidButNotAppliedIsNotSoldTwice()
    {
        var game = Play(MakePoor);
        OpenGemPacks(game);
        RefuseNext("ApplyConsumedGoods");
        BuySmallestPack(game);
        game.Wait(2);
        // The bonus is still on offer, because the first pack has been paid for but its gems have
        // not been applied.
        Assert.Contains("+80", game.texts);

        // This click opens no new sale: it delivers the pack that is already paid for, and the
        // counter stays at one purchase.
        ClickSmallestPack(game);
        TakeDeferredGems(game);
        Assert.Equal(1, game.player.iapPurchasesCounterModel.iapPurchasesCount);
    }

    [Fact]
    public void GemsThatWereBoughtOnTheWayAreNotSpentUnasked()
    {
        var game = Play(MakePoor);
        OfferExchange(game);

        // The scenario stays open at the lacking gems, so its result is read only after the pack
        // is bought. It ends in Cancel and leaves the 160 gems whole.
        var lacking = BuyChipPack();
        BuySmallestPack(game);
        SeeGems(game, 160);
        game.AwaitGone<PurchaseLackingHardCurrencyMenu>();
        Assert.Equal((Result.Type.Cancel, 160), (lacking.GetValue().type, game.player.hardCurrencyModel.amount));

        // The refused attempt costs nothing. The next one pays 10 of 160 gems, leaving 150, and
        // raises the chips from 40 to 1040.
        RefuseNext("Buy");
        Assert.Equal(Result.Type.Fail, BuyChipPack().GetValue().type);
        Assert.True(BuyChipPack().GetValue().result is SoftCurrencyAppliedGood { newAmount: 1040 });
        Assert.Equal(150, game.player.hardCurrencyModel.amount);

        // Hands back the result object instead of its value, since the scenario may still be
        // waiting for the player when the second is over.
        ScenarioResult<Result<IAppliedGood>> BuyChipPack()
        {
            var result = new ScenarioResult<Result<IAppliedGood>>();
            game.Run(lobby => new HardBuyScenario(lobby).Process(() => lobby.player.softCurrencyBuyerHardSlotsController.Buy(0), result, price: 10));
            game.Wait(1);
            return result;
        }
    }

    [Fact]
    public void LackingEnergyTokensAreOfferedAtTheirPrice()
    {
        // Two of the five tokens are lacking: (5 - 3) * 13 = 26 gems. The purchase itself throws,
        // so the journey fails if it is carried out although the player goes back.
        var (game, result) = (Play(), new ScenarioResult<Result>());
        game.Run(lobby => new AssistantsEnergyTokensBuyScenario(lobby, tokensAmount: 3, oneTokenHardPrice: 13)
            .Process(() => throw new InvalidOperationException("Nothing was accepted"), result, price: 5));
        game.Await<AssistantsEnergyTokensExchangeMenu>();
        game.Picture("energy tokens");
        Assert.Contains(game.texts, text => text.EndsWith(" 26", StringComparison.Ordinal));
        game.PressBack();
        Assert.Equal(Result.Type.Cancel, result.GetValue().type);
    }

    [Fact]
    public void AKeyOrTokenThatNothingClaimsKeepsNobodyOut()
    {
        // Both leftovers are put on the account before the game starts. The lobby must open all
        // the same, and the unclaimed key must be kept, not dropped.
        var game = Play(account =>
        {
            account.Get<IapCurrency>().state.keys.Add("sold last year");
            account.Get<AdCurrency>().state.held.Add(new("token", "shown last year"));
        });
        game.Wait(2);
        Assert.NotNull(game.Find<MainMenu>());
        Assert.Equal(["sold last year"], game.player.iapCurrencyModel.iapKeys);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void TheRandomPlayerSurvivesPaying(int seed)
    {
        // Starts at the gem packs, so that the 50 random moves begin among the purchase dialogs.
        // The seed makes a failing run repeatable.
        var game = Play(MakePoor);
        OpenGemPacks(game);
        new RandomPlayer(game, seed).Roam(moves: 50);
    }

    /// <summary>
    /// With 40 chips a match lacks 60, and with no gems the exchange cannot cover them. The amounts
    /// of 160 and 80 in the journeys count from this zero.
    /// </summary>
    private static void MakePoor(Account account)
    {
        account.Get<Chips>().Set(40);
        account.Get<Gems>().Set(0);
    }

    private static void OfferExchange(Game game)
    {
        game.EnterMatch();
        game.Await<SoftExchangeMenu>();
    }

    private static void OpenGemPacks(Game game)
    {
        OfferExchange(game);
        game.Click<SoftExchangeMenu>(menu => menu.purchaseClickRegistrator);
        game.Await<PurchaseLackingHardCurrencyMenu>();
    }

    /// <summary>
    /// Relies on the smallest pack being the first in the widget. Stops short of the store's "Buy",
    /// for journeys where no sheet follows or where it is cancelled.
    /// </summary>
    private static void ClickSmallestPack(Game game) => game.Click<HardCurrencyItemsWidget>(packs => packs.items[0].clickRegistrator);

    private static void BuySmallestPack(Game game)
    {
        ClickSmallestPack(game);
        game.Click("Buy");
    }

    /// <summary>
    /// Expects exactly 160, so it fits only a first pack, with its bonus, on an account without
    /// gems.
    /// </summary>
    private static void TakeDeferredGems(Game game)
    {
        game.Click<DeferredIapProcessedMenu>(menu => menu.confirmClickRegistrator);
        SeeGems(game, 160);
    }

    /// <summary>
    /// The amount is the player's new total, not the size of the pack, and has to match a whole
    /// text on screen. The prompt is awaited first because it appears when the animation has ended.
    /// </summary>
    private static void SeeGems(Game game, int amount)
    {
        game.AwaitText("Click to continue");
        Assert.Contains($"{amount}", game.texts);
        game.Click<AppliedGoodsMenu>(menu => menu.goNextClickRegistrator);
        game.AwaitGone<AppliedGoodsMenu>();
    }

    /// <summary>Through dialogs that Escape closes; a notice in the way fails the journey.</summary>
    private static void GoHome(Game game) => game.Until(() =>
    {
        // Gives a late notice a second to appear before the check that there is none.
        game.Wait(1);
        Assert.DoesNotContain(game.menus, menu => menu is nameof(IapCurrencyBuyErrorMenu) or nameof(DeferredIapProcessedMenu));
        // The main menu may be there while a dialog covers it, so its play button has to be within
        // reach too.
        if (game.Find<MainMenu>() is { } main && game.IsInReach(main.playClickRegistrator))
            return true;
        game.PressBack();
        return false;
    }, seconds: .3);
}
