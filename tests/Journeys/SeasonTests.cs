/*
 * Plays the season feature from the player's side: a simulated game client is clicked through its
 * menus while the server's account, clock and requests are changed behind it. A test seeds an
 * account in the callback of PlaySeason, Play or PlayLeague, drives the client with Click, Await
 * and Until, and then compares the client's models and widgets with the expected outcome. The
 * reward views in the season menu can trail the token model until an unlocking has been shown, so
 * Until often precedes an assertion. Where something must not appear, a Wait usually comes first
 * to give it the time to show up.
 */
using Client.Ui.AppliedGoods;
using Client.Ui.Clubs;
using Client.Ui.Error;
using Client.Ui.Leagues;
using Client.Ui.LobbyClientState;
using Client.Ui.LobbyTopMenu;
using Client.UI.LockedByTotalClubPoints;
using Client.Ui.Mail;
using Client.Ui.MainMenu;
using Client.Ui.MatchResult;
using Client.Ui.Roads;
using Client.Ui.Seasons;
using Client.Ui.SpinWheel;
using Common.GameplayConfigs.Player.Goods;
using Orvex;
using QuarnMobile.MathHelpers;
using static Common.GameplayProtocols.Player.Missions.ServerContext;
using OfferCard = Client.Ui.Offers.SeasonOffer.OfferCardWidget;

namespace Journeys;

/// <summary>
/// Many numbers below rest on one scale: slot 0 is open from the start, slot n opens at n times 100
/// tokens up to stage 30, and beyond 3000 tokens a bonus level takes 150. So 110 tokens reach slot
/// 1, 305 reach slot 3 and 1100 reach slot 11. A change to the configured stages moves these
/// expectations together.
/// </summary>
public sealed class SeasonTests : SeasonJourney
{
    /// <summary>
    /// Has to match the end of the season that the server runs. Tests jump by the difference
    /// between this moment and server.calendar.now, so they land at a fixed distance from the end
    /// whatever the clock said before.
    /// </summary>
    private static readonly DateTime _finish = new(2027, 1, 31, 23, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void FifteenPointsOpenTheSeasonAndItsFirstStageIsCollected()
    {
        // Twelve points are three short of the fifteen that open the season, so the lobby button
        // leads to the lock, and the single win further down has to bring at least the missing
        // three.
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 12));
        game.Click<MainMenu>(menu => menu.seasonLobbyButtonWidget.clickRegistrator);
        game.Await<LockedByTotalClubPointsMenu>();
        game.AwaitText("15");
        Show(game, "locked");
        game.Click<LockedByTotalClubPointsMenu>(menu => menu.closeClickRegistrator);

        game.PlayMatch(isWon: true);
        game.Await<SeasonStartMenu>();
        Show(game, "start");
        game.Click("See the rewards");
        var tab = game.Await<SeasonMenu>().rewardsTabWidget;
        // A slot has a widget only while it is near the visible part of the line. The last one
        // being there shows that the menu first presents the end of the line.
        game.Until(() => tab.rewardsSlotWidgetsProxy[^1].widget != null);
        Show(game, "end of the line", .5);
        var last = tab.rewardsSlotWidgetsProxy[^1].widget!;
        Assert.Equal([false, true], new[] { last.basicCard, last.passCard }.Select(card => card.GetComponentInChildren<RewardCard>()!.color != null));
        // The line then travels back to its start: the first slot gains its widget and the last
        // one loses it, so both conditions together mean that the travel is over.
        game.Until(() => tab.rewardsSlotWidgetsProxy[0].widget != null && tab.rewardsSlotWidgetsProxy[^1].widget == null);
        Show(game, "line", 2);

        // Read before both clicks, so the exact gain of 200 also proves that the locked pass card
        // paid nothing.
        var chips = game.player.softCurrencyModel.amount;
        game.Click(tab.rewardsSlotWidgetsProxy[0].widget!.passCard.clickRegistrator);
        game.AwaitText("This reward comes with the season pass.");
        Show(game, "locked reward", .5);
        game.Click(tab.rewardsSlotWidgetsProxy[0].widget!.basicCard.clickRegistrator);
        game.PassReveal();
        // The balance is compared only after the view reports the collection, because the click
        // returns before the reward has gone through.
        game.Until(() => tab.rewardsSlotWidgetsProxy[0].view.basicReward.isCollected);
        Assert.Equal(chips + 200, game.player.softCurrencyModel.amount);
        game.Wait(1);
        Assert.False(game.IsInReach(tab.rewardsSlotWidgetsProxy[0].widget!.basicCard.clickRegistrator));
        game.PressBack();
        game.AwaitText("Winter Cup");
        Show(game, "lobby");

        // A second run on the same account shows that the start menu's watched mark outlasts the
        // client, not just the current session.
        game.Quit().Start().AwaitLogin().Wait(3);
        Assert.Null(game.Find<SeasonStartMenu>());
    }

    [Fact]
    public void AWinCompletesAMissionWhoseTokensReachAStage()
    {
        // One win touches two of these three missions: it completes the first, 0 of 1, and moves
        // the second from 1 to 2 of 4. The wheel mission stays untouched until the spin at the
        // end.
        var game = PlaySeason(account => Hold(
            account, Create<WinMatchesClientMission>(0, 1), Create<PlayMatchesOnMaxUnlockedClubClientMission>(1, 4), Create<SpinWheelClientMission>(0, 3)));
        game.Click<MainMenu>(menu => menu.playClickRegistrator);
        Show(game, "club card");
        game.PressBack();
        game.EnterMatch();
        game.FinishMatch(isWon: true);
        game.Await<MatchResultMenu>(menu => ((Component)menu.continueClickRegistrator).sceneObject.activeSelf);
        Assert.Equal(2, game.FindAll<MissionNotificationCardWidget>().Count);
        // The completed mission gives 100 tokens and the won match 10, the same 10 that a club
        // card promises without an assistant.
        Assert.Equal(100 + 10, game.player.seasonCoreModel.activeSeason!.tokens.current);
        Show(game, "result");
        game.PassResult();
        game.Wait(2);
        // The result has already shown the progress of these missions, so the lobby must not
        // announce it again.
        Assert.Null(game.Find<MissionsGameplayNotificationMenu>());

        var tab = OpenSeason(game).rewardsTabWidget;
        // The model already holds 110 tokens, yet the slot opens in the view only after its
        // unlocking has been played. Asserting this right after the menu opens catches the state
        // in between.
        Assert.False(tab.rewardsSlotWidgetsProxy[1].view.basicReward.isCollectionAvailable);
        game.Until(() => tab.rewardsSlotWidgetsProxy[1].isUnlocking);
        Show(game, "unlocking", .2);
        // The watched tokens must catch up with 110 as well, or the next visit would play the same
        // unlocking again.
        game.Until(() => tab.rewardsSlotWidgetsProxy[1].view.basicReward.isCollectionAvailable && game.player.seasonCoreModel.activeSeason!.lastWatchedTokens == 110);
        game.Wait(2);
        game.PressBack();

        game.Click<MainMenu>(menu => menu.eventsLobbyWidget.clickRegistrator);
        game.Click("Lucky wheel");
        game.Await<SpinWheelMenu>();
        Show(game, "wheel", 6);
        game.Click<SpinWheelMenu>(menu => menu.spinButtonClickRegistrator);
        game.Await<AppliedGoodsMenu>();
        // The spin has advanced the wheel mission, but its card has to wait while the reveal of
        // the prize is on the screen. The second gives a premature card time to appear.
        game.Wait(1);
        Assert.Null(game.Find<MissionsGameplayNotificationMenu>());
        game.PassReveal();
        game.Await<MissionsGameplayNotificationMenu>();
        Show(game, "notification");
        game.AwaitGone<MissionsGameplayNotificationMenu>();
    }

    [Fact]
    public void AMissionThatALevelAdvancesWaitsUntilTheTableHasGone()
    {
        var game = PlaySeason(account => Hold(account, Create<CollectHardClientMission>(0, 5)));
        game.OpenEpisodes();
        game.EnterLevel();
        game.ClearTable();
        game.AwaitText("Continue");
        // The level's hard currency has moved the mission by now, and the table is still open
        // behind the Continue button, so the card must be held back until WinLevel leaves it.
        Assert.Null(game.Find<MissionsGameplayNotificationMenu>());
        game.WinLevel();
        game.Await<MissionsGameplayNotificationMenu>();
    }

    [Fact]
    public void AMissionThatAdvancesWaitsUntilTheSeasonIsAnnouncedButNotForTheVisitToIt()
    {
        var game = PlaySeason(account =>
        {
            Hold(account, Create<CollectHardClientMission>(0, 5));
            var run = account.Get<Seasons>().state.run!;
            // Clearing all three marks makes the season count as not yet announced, so the start
            // menu takes its turn in the lobby before anything else.
            run.isWatched = run.isStartMenuWatched = run.isFirstActivationWatched = false;
        });
        // One unit of hard currency moves the mission to 1 of 5. It is granted on the server, so
        // no menu of the client is involved in the progress.
        game.OnServer(account => account.Get<Economy>().Grant(new HardCurrencyGoodConfig(1)));
        game.Await<SeasonStartMenu>();
        game.Wait(1);
        Assert.Null(game.Find<MissionsGameplayNotificationMenu>());
        game.Click<SeasonStartMenu>(menu => menu.startClickRegistrator);
        // The card is awaited before the season menu: the click that ends the announcement
        // releases it, and the visit that follows must not hold it back any longer.
        game.Await<MissionsGameplayNotificationMenu>();
        game.Await<SeasonMenu>();
    }

    [Fact]
    public void NewsForTheSeasonsPosterEndsItsTurnAtOnce()
    {
        var game = PlaySeason(account => account.Get<Seasons>().state.run!.isFirstActivationWatched = false);
        game.AwaitText("Winter Cup");
        // The poster is on show but its turn is not over, which is why the mark is still unset.
        // Without this check the assertion at the end could pass for the wrong reason.
        Assert.False(game.player.seasonCoreModel.activeSeason!.isFirstActivationWatched);
        game.OnServer(account => account.Get<Seasons>().AddTokens(100));
        // The wait is kept this short so that a turn that merely runs out by itself is not
        // mistaken for one that the new tokens ended.
        game.Wait(.2);
        Assert.True(game.player.seasonCoreModel.activeSeason!.isFirstActivationWatched);
    }

    [Fact]
    public void AMissionsCardGivesWayToWhatThePlayerStartsUnderIt()
    {
        var game = PlaySeason(account => Hold(account, Create<CollectHardClientMission>(0, 5)));
        game.Click<MainMenu>(menu => menu.eventsLobbyWidget.clickRegistrator);
        game.Click("Lucky wheel");
        game.Await<SpinWheelMenu>();
        game.OnServer(account => account.Get<Economy>().Grant(new HardCurrencyGoodConfig(1)));
        // The card comes up over the wheel, and the spin button beneath it must still take the
        // click; starting the spin then sends the card away.
        game.Await<MissionsGameplayNotificationMenu>();
        game.Wait(.5);
        game.Click<SpinWheelMenu>(menu => menu.spinButtonClickRegistrator);
        game.Wait(1);
        Assert.Null(game.Find<MissionsGameplayNotificationMenu>());
    }

    [Fact]
    public void ClubCardsPromiseDoubleTokensOnlyWhileTheAssistantOfTheDayHasEnergy()
    {
        var game = PlaySeason();
        // Taken from the running season instead of being written down, so the test holds whichever
        // assistant the season favours.
        var helper = game.player.seasonCoreModel.activeSeason!.assistant.assistantKey;
        game.Click<MainMenu>(menu => menu.playClickRegistrator);
        AwaitPromise("10");
        game.OnServer(account =>
        {
            // Unlocking comes before selecting, since the account may not own this assistant yet.
            // The promise doubles from 10 to 20 once it is in the deck with energy left.
            account.Get<Assistants>().UnlockAssistant(helper);
            account.Get<Deck>().SelectAssistant(helper);
        });
        AwaitPromise("20");
        game.OnServer(account =>
        {
            // Drains the energy step by step through the same call that spends it, so the loop
            // relies on each call lowering the value. At zero the promise falls back to 10.
            while (account.Get<Assistants>().GetEnergy(helper) > 0)
                account.Get<Assistants>().ConsumeAssistantEnergy(helper);
        });
        AwaitPromise("10");

        // Polls until the first badge shows exactly one text and it equals the expected number.
        // With no badge on the screen the pattern fails and the polling goes on.
        void AwaitPromise(string tokens) => game.Until(() => game.FindAll<SeasonBangeWidget>() is [var first, ..] && game.Read(first) is [var shown] && shown == tokens);
    }

    [Fact]
    public void TheResultPagesThroughManyMissionsWithButtonsThatStayInPlace()
    {
        // One win advances all four missions, and the goals are high enough that they stay
        // unfinished, as with 1 of 2 wins. Three cards fill the first page and leave one for the
        // second.
        var game = PlaySeason(account => Hold(account, Create<WinMatchesClientMission>(0, 2), Create<CollectClubPointsClientMission>(0, 30),
            Create<CollectExperienceClientMission>(0, 900), Create<CollectSoftClientMission>(0, 9000)));
        game.EnterMatch();
        game.FinishMatch(isWon: true);
        // The continue button becomes active when the result has finished presenting itself;
        // paging before that would meet a menu that is still changing.
        var missions = game.Await<MatchResultMenu>(menu => ((Component)menu.continueClickRegistrator).sceneObject.activeSelf).missionsProgressWidget;
        game.Wait(1);
        // Remembered from the first page and compared on the last one with the button that leads
        // back, to within one unit, so a shorter page must not shift the buttons.
        var height = ((Component)missions.nextPageClickRegistrator).rect.worldRect.center.Y;

        game.Click(missions.nextPageClickRegistrator);
        Show(game, "last page of missions");
        Assert.Single(game.FindAll<MissionNotificationCardWidget>());
        Assert.Equal(height, ((Component)missions.prevPageClickRegistrator).rect.worldRect.center.Y, 1f);
        game.Click(missions.prevPageClickRegistrator);
        Assert.Equal(3, game.FindAll<MissionNotificationCardWidget>().Count);
    }

    [Fact]
    public void TwoSwapsADayOfWhichARefusedOneIsNone()
    {
        var game = PlaySeason();
        var menu = OpenSeason(game);
        game.Click("Missions");
        Show(game, "missions");
        game.Do(() => menu.missionsTabWidget.scrollRect.horizontalNormalizedPosition = 1);
        Show(game, "last missions");
        // Looks at the title of the last pool with the line scrolled to its far end: it must
        // neither slide out past the left edge nor be faded.
        var title = game.Do(() => menu.sceneObject.GetComponentsInChildren<MissionsPoolTitleWidget>(true).Last());
        Assert.True(game.Do(() => title.rect.worldRect.min.X >= 0 && title.GetOrAdd<Orvex.CanvasGroup>().alpha == 1));
        // Swap picks the first card, so the line has to be back at its start before that card can
        // be clicked.
        game.Do(menu.missionsTabWidget.ScrollToStart);
        // Held for the whole test, which relies on the client updating this state in place, even
        // when the next day refills the swaps.
        var missions = game.player.missionModel.activeState!;
        var keys = GetKeys();

        game.Click(menu.missionsProgressWidget.swapWidget.activateSwapClickRegistrator);
        game.AwaitText("Cancel");
        game.PressBack();
        // The next swap request is refused by the server. The dialog still runs to its end, but
        // the missions and the two swaps must stay as they were.
        RefuseNext("SwapMission");
        Swap();
        Assert.Equal(keys, GetKeys());
        Assert.Equal(2, missions.swapsRemaining);
        Swap();
        Swap();
        // Both swaps replaced the first mission, one after the other, so the first key differs and
        // the rest keep their places.
        Assert.Equal(keys[1..], GetKeys()[1..]);
        Assert.NotEqual(keys[0], GetKeys()[0]);
        Assert.Equal(0, missions.swapsRemaining);
        Show(game, "no swaps");

        Assert.False(game.IsInReach(menu.missionsProgressWidget.swapWidget.activateSwapClickRegistrator));
        // Fourteen hours have to carry the clock into the next day, when the count returns to 2;
        // the swap after it leaves 1.
        Jump(TimeSpan.FromHours(14));
        game.Until(() => missions.swapsRemaining == 2);
        Swap();
        Assert.Equal(1, missions.swapsRemaining);

        // Lists the mission keys in card order. Cards without a view are left out, so indexes
        // count filled cards.
        string[] GetKeys() => [.. menu.missionsTabWidget.cards.Select(card => card.view?.missionKey).OfType<string>()];

        // Performs a whole swap of the first mission: enter the swap state, pick the card,
        // approve. It returns after the dialog has gone and a short wait, so the counts and keys
        // can be read straight afterwards.
        void Swap()
        {
            game.Click(menu.missionsProgressWidget.swapWidget.activateSwapClickRegistrator);
            Show(game, "swap state", .5);
            game.Click(menu.missionsTabWidget.cards.First().widget!.clickRegistrator);
            Show(game, "swap");
            game.Click<ApproveMissionsSwapMenu>(dialog => dialog.approveClickRegistrator);
            game.AwaitGone<ApproveMissionsSwapMenu>();
            game.Wait(2);
        }
    }

    [Fact]
    public void ABundleThatWasPaidBeforeTheLineWasCutComesOnce()
    {
        var game = PlaySeason(account => account.Get<Gems>().Set(50));
        var tab = OpenSeason(game).rewardsTabWidget;
        game.Wait(1);
        // Gives null for a stage number whose price is hidden, so the click goes to the stage that
        // is for sale now. It costs 20 of the 50 gems.
        game.Click<StageNumberWidget>(number => ((Component)number.priceClickRegistrator).sceneObject.activeInHierarchy ? number.priceClickRegistrator : null);
        Show(game, "next stage");
        game.Click<ApproveNextStageUnlockMenu>(dialog => dialog.buyClickRegistrator);
        game.Until(() => tab.rewardsSlotWidgetsProxy[1].view.basicReward.isCollectionAvailable);
        Assert.Equal(30, game.player.hardCurrencyModel.amount);

        game.Click(tab.activatePassClickRegistrator);
        Show(game, "offer");
        game.Click<OfferCard>(card => card.infoClickRegistrator);
        Show(game, "all rewards");
        game.PressBack();
        // Attached only now, after the stage was bought, and before the payment, so the request
        // that is lost is the one that should hand over the bundle.
        server.onRequest += CutLine;
        game.Click<OfferCard>(card => card.buyBundlePassClickRegistrator);
        game.Click("Buy");
        game.Await<ConnectionLostMenu>();
        game.Quit().MendLine();
        // The new run finds the purchase that was paid but never applied, delivers it and tells
        // the player so.
        game.Start().Click<DeferredIapProcessedMenu>(notice => notice.confirmClickRegistrator);

        tab = OpenSeason(game).rewardsTabWidget;
        // The restart made a new menu, hence the fresh tab. Its first pass reward still looks
        // locked, because the opening of the pass is played after the menu appears.
        Assert.True(tab.rewardsSlotWidgetsProxy[0].view.passReward.isLockedByPass);
        game.Until(() => tab.rewardsSlotWidgetsProxy[11].view.passReward.isCollectionAvailable);
        Show(game, "with the pass", 3);
        // One more run shows that the delivery is settled: no second notice, and still 1100
        // tokens, which are 100 from the bought stage and 1000 from the bundle.
        game.Quit().Start().AwaitLogin().Wait(2);
        Assert.Null(game.Find<DeferredIapProcessedMenu>());
        Assert.True(game.player.seasonCoreModel.activeSeason is { tokens.current: 1100, lastWatchedTokens: 1100, isPassActivationWatched: true });

        void CutLine(Account account, string request)
        {
            // Requests with other names pass through unharmed.
            if (!request.EndsWith("ApplyBundlePurchase", StringComparison.Ordinal))
                return;
            // Detaches itself first, so that the repeated request after the restart gets through.
            // The call below cuts the client's connection and is not this local function, despite
            // the shared name.
            server.onRequest -= CutLine;
            game.CutLine();
            throw new Common.GameplayProtocols.Player.RequestRefusedException("The request is lost");
        }
    }

    [Fact]
    public void APassThatIsPaidAfterTheSeasonIsPromisedForLater()
    {
        var game = PlaySeason();
        var tab = OpenSeason(game).rewardsTabWidget;
        game.Click(tab.activatePassClickRegistrator);
        game.Click<OfferCard>(card => card.buyDefaultPassClickRegistrator);
        game.AwaitText("Buy");
        // The season ends while the payment sheet is open, so the payment is made for a pass that
        // can no longer be applied at once.
        Jump(_finish.AddMinutes(1) - server.calendar.now);
        game.Click("Buy");
        game.AwaitText("as soon as it is confirmed");
        game.Click("OK");
        game.AwaitText("Coming soon");
    }

    [Fact]
    public void BeyondTheLastStageThePassCollectsItsBonusRewards()
    {
        var game = PlaySeason(account =>
        {
            var seasons = account.Get<Seasons>();
            seasons.state.run!.hasPass = true;
            // 400 tokens beyond the 3000 of the last stage make two bonus levels of 150, with 100
            // left towards a third.
            seasons.AddTokens(3400);
            // or the bonus would earn the next one
            Hold(account);
        });
        var tab = OpenSeason(game).rewardsTabWidget;
        game.Wait(10);
        // The bonus reward gets its widget only when the line is scrolled near it, so each poll
        // turns the wheel once over the middle of the screen until the widget exists.
        game.Until(() =>
        {
            game.engine.pointer.Wheel(game.engine.screenSize / 2, new(0, -5));
            return tab.bonusReward.widget != null;
        });
        game.ScrollTo(tab.bonusReward.widget!);
        Show(game, "bonus");
        Assert.Equal(2, game.player.seasonCoreModel.activeSeason!.rewards.bonus.availableRewardsGoods.Length);

        // A single click collects both waiting rewards, which is why nothing may be left
        // afterwards.
        game.Click(tab.bonusReward.widget!.card.clickRegistrator);
        game.PassReveal();
        Show(game, "bonus collected");

        Assert.Empty(game.player.seasonCoreModel.activeSeason!.rewards.bonus.availableRewardsGoods);
    }

    [Fact]
    public void ALastChanceThatWasPaidElsewhereArrivesAtTheLogin()
    {
        var game = PlaySeason(account => account.Get<Seasons>().AddTokens(400));
        var chips = game.player.softCurrencyModel.amount;
        game.Kill();
        Jump(_finish.AddMinutes(1) - server.calendar.now);
        // Puts the paid key straight into the account while no client is running, as if the
        // purchase had been made on another device.
        server.Transact(() => game.account.Get<IapCurrency>().state.keys.Add("season_last_chance"));

        game.Start().Click<DeferredIapProcessedMenu>(notice => notice.confirmClickRegistrator);
        game.PassReveal();
        game.Wait(3);

        // The 2000 chips have arrived, and the offer for what is already paid does not come up.
        Assert.Equal((chips + 2000, null), (game.player.softCurrencyModel.amount, game.Find<LastChanceMenu>()));
    }

    [Fact]
    public void InTheLastHourNothingLeadsToThePass()
    {
        // Seventy minutes before the end the pass can still be bought; the jump of twenty minutes
        // below leaves fifty and so enters the last hour.
        Jump(_finish.AddMinutes(-70) - server.calendar.now);
        var game = PlaySeason();
        var menu = OpenSeason(game);
        game.Click("Missions");
        game.Wait(.5);
        game.Do(() => menu.missionsTabWidget.scrollRect.horizontalNormalizedPosition = 1);
        game.Until(() => GetPassMissions().Any(game.IsInReach));
        Jump(TimeSpan.FromMinutes(20));
        game.Until(() => !GetPassMissions().Any(game.IsInReach));
        // The pass missions are still in the list and merely out of reach, so the check before it
        // did not succeed for lack of cards.
        Assert.NotEmpty(GetPassMissions());
        Show(game, "missions in the last hour");
        game.PressBack();

        game.Click<MainMenu>(menu => menu.eventsLobbyWidget.clickRegistrator);
        game.Click("Lucky wheel");
        game.Await<SpinWheelMenu>();
        Show(game, "wheel in the last hour");
        Assert.DoesNotContain("Get the pass", game.texts);

        // A card counts when one of its texts is exactly "Pass"; a longer text that contains the
        // word does not match.
        IEnumerable<MissionCardWidget> GetPassMissions() => game.FindAll<MissionCardWidget>().Where(card => game.Read(card).Contains("Pass"));
    }

    [Fact]
    public void TheEndClosesTheMenuAndLeavesALastChanceAndALetter()
    {
        Jump(_finish.AddMinutes(-10) - server.calendar.now);
        var game = PlaySeason(account => account.Get<Seasons>().AddTokens(400));
        OpenSeason(game);
        Show(game, "purchase locked", 6);
        // Both balances are read before the end, as the base for the last chance and then for the
        // letter.
        var (chips, gems) = (game.player.softCurrencyModel.amount, game.player.hardCurrencyModel.amount);
        // The season menu is open at this moment, so the end has to close it by itself and bring
        // the last chance in its place.
        Jump(TimeSpan.FromMinutes(10));
        game.Await<LastChanceMenu>();
        Assert.Null(game.Find<SeasonMenu>());
        Show(game, "last chance");
        game.Click<LastChanceMenu>(menu => menu.closeClickRegistrator);
        Show(game, "leave");
        game.Click("Look again");
        game.Click<LastChanceMenu>(menu => menu.buyClickRegistrator);
        game.Click("Buy");
        game.PassReveal();
        Assert.Equal((chips + 2000, gems + 30), (game.player.softCurrencyModel.amount, game.player.hardCurrencyModel.amount));
        game.AwaitText("Coming soon");
        Show(game, "between seasons");

        game.Click<MailSlotWidget>(slot => slot.clickRegistrator);
        game.Await<SeasonLetterContentWidget>();
        Show(game, "letter", 3);
        game.Click("Claim");
        game.PassReveal();
        // The letter adds 450 chips to the 2000 of the last chance.
        Assert.Equal(chips + 2000 + 450, game.player.softCurrencyModel.amount);
        game.Wait(1);
        game.PressBack();

        // An hour later the next season has begun, and neither tokens nor the pass may carry over
        // from the old one.
        Jump(TimeSpan.FromHours(1));
        game.Click<SeasonStartMenu>(menu => menu.closeClickRegistrator);
        Assert.True(game.player.seasonCoreModel.activeSeason is { key: "garden", tokens.current: 0, passIsActive: false });
    }

    [Fact]
    public void AfterAMatchTheThirdStageShowsWhatThePassWouldBringAndTheWheelLeadsToItsSpins()
    {
        var game = PlaySeason(account =>
        {
            account.Get<Seasons>().state.run!.watchedStageIndex = 0;
            // Five tokens short of the third stage: the ten of a win lead past 300, and with no
            // stage watched yet the progress menu has something to show.
            account.Get<Seasons>().AddTokens(295);
        });
        game.PlayMatch(isWon: true);
        game.Await<SeasonProgressMenu>();
        Show(game, "progress");
        game.Click("Get the pass");
        game.Click<OfferCard>(card => card.buyDefaultPassClickRegistrator);
        game.Click("Buy");
        var tab = game.Await<SeasonMenu>().rewardsTabWidget;
        game.Until(() => tab.rewardsSlotWidgetsProxy[3].view.passReward.isCollectionAvailable);
        game.Wait(2);
        game.PressBack();

        game.Click<MainMenu>(menu => menu.eventsLobbyWidget.clickRegistrator);
        game.Click("Lucky wheel");
        game.Click<SpinWheelMenu>(menu => menu.getSeasonBonusClickRegistrator);
        game.Wait(2);
        // The first slot may have no widget until the line has moved to it; the null then makes
        // the click wait. Its pass reward holds the spins for the wheel.
        game.Click<SeasonMenu>(menu => menu.rewardsTabWidget.rewardsSlotWidgetsProxy[0].widget?.passCard.clickRegistrator);
        game.PassReveal();
        game.Wait(1);
        game.PressBack();
        // With the spins collected, the wheel's button that led to the season has done its work
        // and must be hidden.
        game.Await<SpinWheelMenu>(menu => !((Component)menu.getSeasonBonusClickRegistrator).sceneObject.activeInHierarchy);
        Assert.True(game.player.spinWheelSeasonBonusModel.spinCount > 0);
        Show(game, "bonus spins");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheSeasonsCueSellsThePassAndLeadsToTheLine(bool fromAMatchEntry)
    {
        var game = PlaySeason();
        // The two ways to the cue list differ only here. From a match entry, buying the pass also
        // has to leave the entry's menus behind and still end in the season menu.
        if (fromAMatchEntry)
        {
            game.Click(game.OpenEntry().manageCueClickRegistrator);
            game.Click("Change");
        }
        else
        {
            game.OpenEquipment();
        }
        game.Wait(1);
        game.ScrollTo(game.Await<Text>(text => text.text == "Carousel"));
        game.Click("Carousel");
        Show(game, "cue");
        game.Click<CueCardInfoMenu>(menu => menu.cueOfferClickRegistrator);
        game.Click<OfferCard>(card => card.buyDefaultPassClickRegistrator);
        game.Click("Buy");
        game.Await<SeasonMenu>();
        Assert.Null(game.Find<CueCardInfoMenu>());
        Assert.True(game.player.seasonCoreModel.activeSeason!.passIsActive);
    }

    [Fact]
    public void EveryKindOfMissionHasWordsAndAPicture()
    {
        var game = PlaySeason();
        // Finds the mission kinds by reflection, so a new class is covered without a change here.
        // It needs a constructor without parameters, or creating it throws.
        var kinds = typeof(BaseClientMission).Assembly.GetTypes().Where(type => type is { IsAbstract: false } && type.IsSubclassOf(typeof(BaseClientMission))).ToList();
        Assert.All(kinds, kind =>
        {
            // The type is the class name without its suffix, so WinMatchesClientMission becomes
            // WinMatches. The goal of 77 is a number that is easy to find again in the
            // description.
            var mission = (BaseClientMission)Activator.CreateInstance(kind)!;
            (mission.type, mission.rawGoal) = (kind.Name.Replace("ClientMission", ""), new IntGoal(0, 77).GetRaw());
            // Only some kinds have these fields. For the others GetField returns null and the
            // assignment is skipped.
            kind.GetField("cueKey")?.SetValue(mission, "CarouselCue");
            kind.GetField("assistantKey")?.SetValue(mission, game.player.assistantsCollectionModel.allAssistantKeys.First());
            var view = game.Do(() => game.context.missionsViewModel.GenerateMissionView("key", mission));
            Assert.Contains("77", view.localizedDescription);
        });
    }

    /// <summary>
    /// With no tokens the next stage is 1, and 199 tokens leave 99 of 100 towards stage 2. At 3000
    /// the thirty stages are done, so level 31 starts at 0 of 150. At 3310 two bonus levels take
    /// 300 of the extra 310, which leaves 10 towards level 33.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0, 100)]
    [InlineData(199, 2, 99, 100)]
    [InlineData(3000, 31, 0, 150)]
    [InlineData(3310, 33, 10, 150)]
    public void BeyondTheLastStageTheBonusLevelsCountOn(int tokens, int nextStageIndex, int earned, int needed)
    {
        var progress = PlaySeason().context.seasonsDataModel.GetSeasonStageProgressByTokens(tokens);
        Assert.Equal((nextStageIndex, earned, needed), (progress.stageIndex, progress.currentTokens, progress.maxTokens));
    }

    [Theory]
    [InlineData(1, 650)]
    [InlineData(2, 3400)]
    public void TheRandomPlayerSurvives(int seed, int tokens)
    {
        // The same number serves as chips and as season tokens: 650 stands in the middle of the
        // line, 3400 lies two bonus levels beyond it.
        var game = PlayLeague(0, chipsWon: tokens, account => account.Get<Seasons>().AddTokens(tokens));
        new RandomPlayer(game, seed) { avoids = LeadsElsewhere }.Play(moves: 200);

        // Keeps the random clicks near the feature: of the main menu's buttons, only those of the
        // season and the leagues are allowed. Buttons in other menus are not restricted.
        static bool LeadsElsewhere(SceneObject button) =>
            button.GetComponentInParent<MainMenu>() != null && button.GetComponentInParent<SeasonLobbyButtonWidget>() == null
                && button.GetComponentInParent<LeaguesLobbyButtonWidget>() == null;
    }
}
