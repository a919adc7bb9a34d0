/*
 * Checks the services around the game, such as analytics, support, reminders, ads, the store and
 * the review sheet, with the desktop layers in the place of a phone's. The tests start a client
 * with Play or Install, act through its screens or its globalContext, and then read what was left
 * behind: events stored by the server, files in the data folder, or state that a new run finds
 * again. Several tests kill, quit or restart the client on purpose, because surviving that is the
 * very rule they check.
 */
using Client.Ui.Error;
using Desktop;
using Orvex;
using Quarn;
using QuarnMobile.AdMerra.RewardedAd;
using QuarnMobile.AsyncOperation;
using StoredEvents = LocalServer.Features.Analytics;
using Endpoint = Client.Services.Analytics.Analytics.Endpoint;

namespace Journeys;

/// <summary>What a phone's platform would offer, as the desktop's layers do it.</summary>
public class ServicesTests : Journey
{
    /// <summary>
    /// Has to be the same key in OpenStore, where the product is registered, and in the purchases
    /// and confirmations.
    /// </summary>
    private const string Product = "gems_1";

    /// <summary>
    /// Looked up at each use instead of being kept, so it follows the server when a test has
    /// stopped and started it.
    /// </summary>
    private StoredEvents events => server.Get<StoredEvents>();

    [Theory]
    [InlineData(Endpoint.Http)]
    [InlineData(Endpoint.Rpc)]
    public void TheEventsOfALoginArriveWithOneId(Endpoint endpoint)
    {
        // Installed without an account, so the run goes through age, terms and consent, which are
        // among the steps that must be reported.
        var game = Install();
        game.configure = config => config.analytics.endpoint = endpoint;
        game.Start().ChooseAge();
        game.Click("Play");
        game.Click("I agree");
        game.AwaitLogin().Wait(3);

        var login = events.Find().Where(sent => sent.ContainsKey("initialization_id")).ToList();
        string[] steps = ["initialization_started", "eula_shown", "registration_finished", "connect_to_players_finished", "initialization_finished"];
        // Steps may arrive in another order or among other events; what counts is that none of the
        // five is missing.
        Assert.Empty(steps.Except(login.Select(sent => (string?)sent["event_name"])));
        // All events that carry an id share a single one, and the consent event repeats it under
        // the name guid.
        var id = Assert.Single(login.Select(sent => (string?)sent["initialization_id"]).Distinct());
        var consent = Assert.Single(events.Find("show_cmp_window_result_event"));
        Assert.Equal((id, true), ((string?)consent["guid"], (bool)consent["success_has_user_consent"]!));
        Assert.InRange(clock.GetUtcNow().ToUnixTimeSeconds() - (long)consent["event_time"]!, 0, 10);
    }

    [Theory]
    [InlineData(Endpoint.Http)]
    [InlineData(Endpoint.Rpc)]
    public void SupportNeedsNoServerAndHeldEventsArriveOnce(Endpoint endpoint)
    {
        var game = Install(CreateAccount());
        game.configure = config => config.analytics.endpoint = endpoint;
        // The server goes down before the first start, so events have nowhere to go and support
        // must work without a login.
        KillServer();
        game.Start().Await<ConnectionLostMenu>();

        game.Click("Support");
        var file = game.SaveRequest("The club is dark");
        game.AwaitText(file);
        game.Picture("request");
        game.PressBack();
        // The (?s) lets the dots run across lines: the file must hold the connection trouble first
        // and the player's words after it.
        Assert.Matches("(?s)No Internet.*internet checking failed.*The club is dark", File.ReadAllText(file));
        Assert.Equal(1, game.globalContext.supporticoModel.updatesCount);

        StartServer();
        game.Click("Reconnect");
        // Leaves the client enough time to send what it held back while there was no connection.
        game.AwaitLogin().Wait(35);
        game.Quit().Start().AwaitLogin().Wait(3);

        // The start without a server, the reconnect and the last start make three. A higher count
        // would mean that held events were sent again.
        Assert.Equal(3, events.Find("initialization_started").Count);
        Assert.Single(events.Find("last_exception_shown"));
    }

    [Fact]
    public void WhatIsEarnedAndSpentIsWrittenToTheJournalForBothServices()
    {
        var game = Play();

        game.OnServer(account => account.Get<Gems>().Change(5));
        game.OnServer(account => account.Get<Chips>().Change(-40));
        game.Wait(1);

        var journal = File.ReadAllText(Path.Combine(game.dataFolder, "milestones.log"));
        // Both services write to the same journal but differ in form: for 40 chips spent, one
        // notes the amount as 40 and the other as the text "-40".
        Assert.Matches("currency_earned.*hard.*:5}", journal);
        Assert.Matches("af_earn_virtual_currency.*hard.*\"5\"", journal);
        Assert.Matches("currency_spent.*soft.*:40}", journal);
        Assert.Matches("af_spend_virtual_currency.*soft.*\"-40\"", journal);
    }

    [Fact]
    public void TheHelpCenterLeadsToTheRequestsAndReadingThemClearsTheirBadge()
    {
        var game = Play();
        var support = game.globalContext;
        game.Do(support.supporticoPresenter.ShowHelpCenter);
        game.Click("Fouls");
        game.AwaitText("It is a foul when");
        game.Picture("help");

        game.Click("Write to support");
        game.SaveRequest("What is a foul?");
        game.PressBack();
        Assert.Equal(1, support.supporticoModel.updatesCount);

        game.Do(support.supporticoPresenter.ShowRequestListGeneral);
        game.AwaitText("New");
        game.PressBack();
        // The badge is cleared by having opened the list; writing the request alone had raised it
        // to 1.
        Assert.Equal(0, support.supporticoModel.updatesCount);
    }

    [Fact]
    public void TheDaysReminderComesInTheMorningAndIsReportedOnTheReturn()
    {
        var game = Play();
        // Nine o'clock UTC on the following day. Date drops the time and the kind, which lets the
        // value be paired with a zero offset further down.
        var morning = clock.GetUtcNow().Date.AddDays(1).AddHours(9);
        // The reminder is meant for a player who is away, so the game loses focus before the clock
        // moves.
        game.Do(() => game.engine.SetFocused(false));

        Jump(morning.AddMinutes(-1) - clock.GetUtcNow().DateTime);
        Assert.Null(game.Find<ReminderCard>());
        Jump(TimeSpan.FromMinutes(1));
        game.AwaitText("A new day at the club");
        game.Picture("reminder");
        game.Do(() => game.engine.SetFocused(true));
        game.AwaitGone<ReminderCard>();

        var delivered = Assert.Single(events.Find("notification_delivered"));
        Assert.Equal("DayBeginning", (string?)delivered["notification_name"]);
        // The event is sent on the return but carries the time at which the reminder appeared.
        Assert.Equal(new DateTimeOffset(morning, TimeSpan.Zero).ToUnixTimeSeconds(), (long)delivered["notification_receiving_time"]!);
    }

    [Fact]
    public void AnAdPaysOnlyWhenItIsWatchedToItsEnd()
    {
        var game = Play();
        var left = ShowAd(game);
        // Three seconds are too few, so going back ends the operation with an exception and earns
        // no token; the 12.5 seconds below outlast the ad.
        game.Wait(3);
        game.Picture("ad");
        game.PressBack();
        Assert.IsType<AdClosedTooEarlyException>(left.exception);
        Assert.Empty(game.globalContext.adMerraService.rewardsStorage.rewardTokens);

        ShowAd(game);
        game.Wait(12.5);
        game.Picture("ad watched");
        var token = Assert.Single(game.globalContext.adMerraService.rewardsStorage.rewardTokens);

        // With logins closed the token cannot be redeemed, so the next run must find it again in
        // the storage.
        Command("close-logins");
        game.Kill().Start().Await<TechnicalErrorMenu>();
        Assert.Equal([token], game.globalContext.adMerraService.rewardsStorage.rewardTokens);
    }

    [Fact]
    public void TheStoreWaitsForThePlayerAndDeliversAgainWhatWasNotConfirmed()
    {
        // without a login nobody confirms a purchase
        Command("close-logins");
        var game = Install(CreateAccount());
        var store = OpenStore(game);
        var cancelled = game.Do(() => store.Purchase(Product));
        game.Click("Cancel");
        Assert.Equal(PurchaseRequest.ResultType.ErrorUserCancelled, cancelled.resultType);

        var request = game.Do(() => store.Purchase(Product));
        // Its condition never ends by itself, so it could only time out. Ten seconds with the
        // sheet open must not use up its three, since the store pauses the game's timers.
        var patience = game.globalContext.pausableTimer.CreateWaitWhileWithNonPausedTimeout(() => true, TimeSpan.FromSeconds(3));
        game.Wait(10);
        game.Picture("store");
        Assert.False(patience.timeout);
        game.Click("Buy");
        Assert.Equal(PurchaseRequest.ResultType.Success, request.resultType);
        var transactionId = Assert.IsType<string>(FindPending()?.transactionId);

        // A new run has a new store. FindPending reads this variable, so it has to be set again
        // after each kill.
        store = OpenStore(game.Kill());
        Assert.Equal(transactionId, FindPending()?.transactionId);
        game.Do(() => store.ConfirmPendingPurchase(Product));
        store = OpenStore(game.Kill());
        Assert.Null(FindPending());

        PurchasePendingItem? FindPending() => game.Do(() => store.GetFirstPendingIapForConfirmation(clock.GetUtcNow().UtcDateTime));
    }

    [Fact]
    public void ASheetOutlastsARestartAndItsPauseCausesNone()
    {
        var game = Play();
        var first = game.player;
        var review = game.Do(game.globalContext.storeReview.Review);
        // Even a long stay in the sheet must not count as an absence that restarts the game; the
        // player object below has to be the same one.
        game.Wait(40);
        game.Picture("review");
        game.Click("Back to the game");
        game.Wait(1);
        Assert.True(review is { isFinished: true, isFailed: false });
        Assert.Same(first, game.player);

        game.Do(game.globalContext.adMerraService.debuggerController.ShowMediationDebugger);
        game.Wait(1);
        game.Picture("debugger");
        game.Do(game.globalContext.platformRestart.Request);
        game.Until(() => game.isLoggedIn && game.player != first);

        // The debugger's sheet is still open over the new run, so the pause has to last until the
        // sheet is closed.
        Assert.True(game.globalContext.pausableApplication.paused);
        game.AwaitLogin().PressBack();
        Assert.False(game.globalContext.pausableApplication.paused);
    }

    [Fact]
    public void WhatOutlivesARestartKeepsNothingOfTheOldRun()
    {
        var game = Play();
        // The objects are gathered inside the call and kept only as weak references, so the test
        // itself does not hold them alive.
        var old = game.Do(() => new[] { game.globalContext, game.globalContext.analyticsSender, (object)game.player }.Select(part => new WeakReference(part)).ToList());

        game.Do(() => game.globalContext.platformRestart.Request());
        game.Wait(1);
        game.AwaitLogin().Wait(2);
        GC.Collect();

        // A collected object gives null and drops out. Whatever survived appears by its type name
        // in the failure.
        Assert.Empty(old.Select(part => part.Target?.GetType().Name).OfType<string>());
    }

    [Fact]
    public void TheGameDoesWithoutEveryLayerThatAPlatformMayLack()
    {
        var game = Install();
        game.changeLayers = layers => layers with { attribution = null, support = null, facebook = null, notifications = null, review = null };
        game.Start().ChooseAge();
        Assert.DoesNotContain("Sign in", game.texts);
        game.Click("Play");
        game.Click("No, thanks");
        game.AwaitLogin();

        game.Do(() => game.engine.SetFocused(false));
        game.Do(game.globalContext.supporticoPresenter.ShowRequestListGeneral);
        Jump(TimeSpan.FromDays(2));

        // Without a review layer the operation is finished at once, so a caller that waits for it
        // is not left hanging.
        Assert.True(game.Do(game.globalContext.storeReview.Review).isFinished);
        Assert.Null(game.Find<Sheet>());
        Assert.Null(game.Find<ReminderCard>());
    }

    private static IAsyncOperation<string> ShowAd(Game game)
    {
        var ads = game.globalContext.adMerraService.rewardedAdUnit;
        // An ad has to be loaded before it can be shown. The returned operation is still running,
        // so the caller decides whether the ad is watched or closed.
        game.Until(() => ads.model.canShow);
        return game.Do(() => ads.controller.ShowAd("journey"));
    }

    private static Client.Services.IapStore.IIapStore OpenStore(Game game)
    {
        // Expects that logins are closed, as the error menu is what it waits for. The store is
        // then set up by hand with a single product.
        game.Start().Await<TechnicalErrorMenu>();
        game.Do(() => game.globalContext.iapStore.Initialize([new PurchaseStoreConsumableItem(Product, Product, Product)]));
        return game.globalContext.iapStore;
    }
}
