/*
 * Plays the rewards screen with its three sections: the trophy road, the cue collection and the
 * daily check-in. Accounts are prepared on the server with points, upgrades or unlocked clubs, and
 * the journeys then follow how the client replays the progress since the last visit. What the
 * client has shown is kept apart from what the account has earned, so many steps wait for shown or
 * watched points before they check. ClickStop, Claim and OpenTrophyRoad carry the steps that the
 * journeys share.
 */
using Client.Ui.AppliedGoods;
using Client.Ui.Equipment;
using Client.Ui.Events;
using Client.Ui.LobbyClientState;
using Client.Ui.LobbyTopMenu;
using Client.Ui.MainMenu;
using Client.Ui.RewardsScreen;
using Client.Ui.RewardsScreen.CuesCollectionProgression;
using Client.Ui.Roads;
using Client.Ui.ToolTips;
using Client.Ui.Views.GeneralProgressRoadMap;
using Client.Ui.Views.Rewards;
using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Orvex;
using static Client.Ui.Roads.RewardLook;

namespace Journeys;

public class RewardsScreenTests : Journey
{
    [Fact]
    public void WinsFillTheTrophyRoadAndLossesLockNothing()
    {
        // A win brings 5 points, so two of them lead from 8 to 18, the exact height of one of the
        // stops checked below.
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 8));
        game.PlayMatch(isWon: true);
        game.PlayMatch(isWon: true);
        var road = OpenTrophyRoad(game).generalProgressRoadMapWidget;
        // The road opens as it was last shown. The stops therefore still look locked, even those
        // whose points are already reached, until the filling passes them.
        Assert.Equal([Locked, Locked, Locked], GoodLooks());
        // Catches the road in the middle of its filling for the picture.
        game.Until(() => road.road.shownPoints > 9);
        game.Picture("road filling");
        game.Until(() => game.player.generalProgressRoadMapModel.lastShownPoints == 18);
        Assert.Equal([ReadyToCollect, ReadyToCollect, Locked], GoodLooks());
        game.Picture("road");
        Assert.Contains("Lucky wheel", game.texts);

        // The stop at 18 holds the assistant that the server is asked about. The one at 26 is out
        // of reach and only explains itself.
        ClickStop(game, () => road.milestoneSlotWidgetProxies, points: 18);
        game.PassReveal();
        Assert.True(game.OnServer(account => account.Get<Assistants>().Owns("vera")));
        ClickStop(game, () => road.milestoneSlotWidgetProxies, points: 26);
        game.AwaitText("Still ahead");
        game.Wait(.5);
        game.Picture("road tip");
        // The first step back closes the tip, the second the screen.
        game.PressBack();
        game.PressBack();

        game.PlayMatch(isWon: false);
        // The defeat takes 1 point and this takes 5: 18 - 1 - 5 = 12. The reward taken at 18 stays
        // collected although the points are now below it.
        game.OnServer(account => account.Get<Clubs>().AddPoints(0, -5));
        // The screen was closed, so there is a new widget. GoodLooks reads the variable and not
        // its earlier value, and so follows to the new road.
        road = OpenTrophyRoad(game).generalProgressRoadMapWidget;
        game.Wait(2);
        game.Picture("road after losses");
        Assert.Equal(12, road.road.shownPoints);
        Assert.Equal([ReadyToCollect, Collected, Locked], GoodLooks());

        // Keeps three stops out of the road, at 5, 18 and 26 points, in the order in which they
        // stand on it.
        RewardLook[] GoodLooks() => [.. road.milestoneSlotWidgetProxies.Where(stop => stop.points is 5 or 18 or 26).Select(stop => stop.look)];
    }

    [Fact]
    public void AtTheSamePointsAGoodTakesTheWheelsStopAndStandsBeforeTheBrawls()
    {
        // Moves two milestones to the points where the wheel and the brawl unlock. This happens in
        // the server's content before the game starts, so that the road is built with the clashes
        // in it.
        var milestones = server.content.Get<GeneralProgressRewards.Config>().milestones;
        var (wheel, brawl) = (server.content.Get<SpinWheel.Config>().unlockPoints, server.content.Get<VipBrawl.Config>().unlockPoints);
        (milestones[0], milestones[6]) = (milestones[0] with { points = wheel }, milestones[6] with { points = brawl });
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 6));

        OpenTrophyRoad(game);

        // Groups the kinds of stops by their points and keeps their order within a group. At the
        // wheel's points the good must stand alone; at the brawl's it must come first.
        var stops = game.context.generalProgressRoadMapViewModel.GetView().milestones.ToLookup(stop => stop.requiredPoints, stop => stop.GetType());
        Assert.Equal([typeof(GoodMilestoneView)], stops[wheel]);
        Assert.Equal([typeof(GoodMilestoneView), typeof(VipBrawlMilestoneView)], stops[brawl]);
    }

    [Fact]
    public void TheRoadStillAnswersAfterASecondOneWasOpenAndPointsCame()
    {
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 6));
        var road = OpenTrophyRoad(game).generalProgressRoadMapWidget;
        // With 6 points the wheel at 9 is still locked, and its stop leads to the events instead
        // of a reward.
        ClickStop(game, () => road.milestoneSlotWidgetProxies, points: 9);
        game.Await<EventsMenu>();
        game.Picture("locked wheel");
        // Opens a second rewards screen on top, while the first one stays open beneath the events.
        // Two steps back lead to the first again.
        game.Click<LobbyTopMenu>(panel => panel.clubsPointsSlotWidget.clickRegistrator);
        game.Await<RewardsScreenMenu>();
        game.Click("Cue collection");
        game.AwaitText("Collection level 1");
        game.PressBack();
        game.Await<EventsMenu>();
        game.PressBack();

        // A change of points makes the stops anew. The first road must follow it, although another
        // one was open in the meantime.
        game.OnServer(account => account.Get<Clubs>().AddPoints(0, 1));
        game.Wait(1);
        ClickStop(game, () => road.milestoneSlotWidgetProxies, points: 5);
        game.PassReveal();
        game.Wait(1);
        // The last stop is far off screen and has to be brought into view before it can be
        // clicked.
        game.Do(() => road.road.CenterOnPoints(1105));
        ClickStop(game, () => road.milestoneSlotWidgetProxies, points: 1105);
        game.Wait(.5);
        game.Picture("end of the road");
        // With the screen already open, the same button scrolls the road back from its end.
        game.Click<LobbyTopMenu>(panel => panel.clubsPointsSlotWidget.clickRegistrator);
        game.Until(() => road.road.IsSeen(1));
    }

    [Fact]
    public void ARankThatIsClaimedFromACuesCardRaisesTheValuesOnIt()
    {
        var game = Play(account => Upgrade(account, "HarbourCue", levels: 3));
        game.OpenCard(game.OpenEquipment().cuesCollectionWidget.cards["HarbourCue"]);
        // Waits out the transition, so that the values are read from a card at rest. The widget is
        // kept, as the same card has to show the raised value later.
        var values = game.Await<CueCardInfoMenu>(menu => !menu.inTransition).cueParametersWidget;
        var before = int.Parse(game.Read(values)[1]);
        game.Click<LobbyTopMenu>(panel => panel.cuesProgressPointsSlotWidget.clickRegistrator);
        game.AwaitText("Click to close");
        game.Click<AppliedCuesCollectionRankGoodMenu>(menu => menu.clickRegistrator);
        // The first rank is followed by the tutorial's pages, which have to be closed before the
        // way back to the card is free.
        game.Await<InfoMenu>();
        game.PressBack();
        game.AwaitGone<InfoMenu>();
        game.PressBack();
        game.AwaitGone<RewardsScreenMenu>();
        game.Until(() => int.Parse(game.Read(values)[1]) > before);
    }

    [Fact]
    public void UpgradesPassARankWhoseFrameAndBonusLast()
    {
        var game = Play(account => Upgrade(account, "HarbourCue", levels: 3));
        game.Click<MainMenu>(menu => menu.rewardsLobbyButtonWidget.clickRegistrator);
        var collection = game.Await<RewardsScreenMenu>().cuesCollectionProgressionWidget;
        // The road starts from zero, although the upgrades have already earned 30 points, because
        // none of them has been shown yet.
        Assert.Equal(0, collection.road.shownPoints);
        game.Await<MainWidget.Trail>();
        // A moment chosen to picture the trails in flight.
        game.Wait(.45);
        game.Picture("trails");
        game.AwaitText("Click to close");
        game.Picture("rank");
        game.Click<AppliedCuesCollectionRankGoodMenu>(menu => menu.clickRegistrator);
        for (var page = 1; page <= 3; page++)
        {
            game.Await<InfoMenu>();
            game.Picture($"information {page}");
            // The third page offers to start over instead of going on, and stepping back has to
            // close the pages even then.
            game.Click(page < 3 ? "Next" : "Read again");
        }
        game.PressBack();
        // The rank counts as watched only some time after its dialogs, so the journey waits for
        // the model.
        game.Until(() => game.player.cuesCollectionProgressionModel.rankIndex == 1);

        game.Click(collection.rankPanel.parameters[0].clickRegistrator);
        game.Await<ToolTipWidget>();
        game.Wait(1);
        game.Picture("collection");
        var chips = game.player.softCurrencyModel.amount;
        ClickStop(game, () => collection.stageWidgets, points: 10);
        game.PassReveal();
        Assert.Equal(chips + 300, game.player.softCurrencyModel.amount);

        game.Quit().Start().AwaitLogin().Await<MainMenu>();
        game.Click<LobbyTopMenu>(panel => panel.cuesProgressPointsSlotWidget.clickRegistrator);
        collection = game.Await<RewardsScreenMenu>().cuesCollectionProgressionWidget;
        // After the restart the road stands at 30 at once: the progress was saved as seen and is
        // not replayed.
        Assert.Equal(30, collection.road.shownPoints);
        // The first rank gives two of the four bonuses a value and leaves the others at zero.
        Assert.Equal([true, true, false, false], collection.rankPanel.parameters.Select(bonus => bonus.formattedValue > 0));
        Assert.Same(game.context.configuration.avatarFramesConfig.GetAvatarFrameSprite(1), game.context.playerAvatar.CreateCurrentProfileAvatar().frame);

        game.PressBack();
        game.Click("Equipment");
        // A cue that this journey has not upgraded.
        game.Click("House cue");
        var force = game.Await<CueCardInfoMenu>().GetComponentInChildren<CueParameterWidget>()!;
        game.Picture("cue card");
        Assert.Contains("52", force.GetComponentsInChildren<Text>().Select(text => text.text));
    }

    [Fact]
    public void LeavingAReplayKeepsTheRanksSeenAndTheRestComeNextTime()
    {
        var game = Play(account =>
        {
            // Enough points for five ranks at once. The tutorial is marked as watched, so that its
            // pages do not come between them.
            AddCollectionPoints(account, 2500);
            account.Get<CuesCollectionTutorial>().Watch();
        });
        var model = game.player.cuesCollectionProgressionModel;
        game.Click<MainMenu>(menu => menu.rewardsLobbyButtonWidget.clickRegistrator);
        // The menu is there before it can be closed. Until its prompt appears the selector gives
        // null, and the click waits.
        game.Click<AppliedCuesCollectionRankGoodMenu>(menu => game.texts.Contains("Click to close") ? menu.clickRegistrator : null);
        // Leaves while the road is still filling, past 120 points but short of the 2500 it is
        // heading for.
        var left = game.Await<RewardsScreenMenu>(menu => menu.cuesCollectionProgressionWidget.road.shownPoints > 120).cuesCollectionProgressionWidget.road;
        game.PressBack();
        game.Await<MainMenu>();
        // The range shows that the filling stopped on leaving. Only the rank that was seen is
        // saved, with its 30 points, and not the points passed after it.
        Assert.InRange(left.shownPoints, 121, 209);
        Assert.Equal((1, 30), (model.rankIndex, model.lastWatchedPoints));

        game.Click<MainMenu>(menu => menu.rewardsLobbyButtonWidget.clickRegistrator);
        for (var rank = 2; rank <= 5; rank++)
        {
            game.Click<AppliedCuesCollectionRankGoodMenu>(menu => game.texts.Contains("Click to close") ? menu.clickRegistrator : null);
            // Without this wait the next round could click the dialog of the same rank again.
            game.AwaitGone<AppliedCuesCollectionRankGoodMenu>();
        }
        game.Until(() => model.lastWatchedPoints == 2500);
        Assert.Equal(5, model.rankIndex);
        var road = game.Await<RewardsScreenMenu>().cuesCollectionProgressionWidget.road;
        // The replay is over and the road is back at its first stage; the arrow to the right must
        // lead to the last one, at index 19.
        game.Until(() => road.IsSeen(0));
        game.Click(road.rightNavigationToolTip.clickRegistrator);
        game.Wait(1.5);
        game.Picture("last rank");
        Assert.True(road.IsSeen(19));
    }

    [Fact]
    public void TheCheckInOpensWithTheSecondClubAndAWeekBringsItsCue()
    {
        var game = Play();
        game.Click<MainMenu>(menu => menu.rewardsLobbyButtonWidget.clickRegistrator);
        game.Wait(2);
        game.Click("Daily check-in");
        game.AwaitText("opens with club 2");
        game.Wait(.5);
        game.Picture("locked check-in");
        // The click on the locked section explains the condition but leaves the collection
        // selected.
        Assert.Equal(SectionMode.CuesCollection, game.Find<RewardsScreenMenu>()!.navigationWidget.selectedSectionMode);

        // Clubs count from zero, so index 1 is club 2.
        game.OnServer(account => account.Get<ClubUnlocking>().ForceUnlockClub(1));
        // After the restart the rewards screen comes up without a click, because there is a
        // check-in to claim.
        var checkIn = game.Quit().Start().AwaitLogin().Await<RewardsScreenMenu>().dailyCheckInWidget;
        game.Picture("check-in");
        game.Click(checkIn.minorRewardWidgets[1].clickRegistrator);
        game.AwaitText("Come back tomorrow");
        game.Click(checkIn.minorRewardWidgets[6].clickRegistrator);
        game.AwaitText("How to get it");
        game.Wait(.5);
        game.Picture("seventh day");
        game.PressBack();
        // The first gift can be claimed at once. Another click on it afterwards tells what was
        // inside instead of granting it again.
        Claim(game, checkIn.majorRewardProgressWidgets[0].clickRegistrator);
        game.Click(checkIn.majorRewardProgressWidgets[0].clickRegistrator);
        game.AwaitText("Always inside");
        game.Picture("claimed gift");
        Assert.DoesNotContain("Weekly gift", game.texts);
        foreach (var day in checkIn.minorRewardWidgets)
        {
            Claim(game, day.clickRegistrator);
            game.AwaitText($"{day.rewardIndex + 1} / 7");
            // The clock moves between the days but not after the seventh, so the full week can be
            // checked and its cue claimed on the same day.
            if (day.rewardIndex < 6)
                Jump(TimeSpan.FromDays(1));
        }
        game.Picture("full week");
        Claim(game, checkIn.majorRewardProgressWidgets[1].clickRegistrator);
        Assert.True(game.OnServer(account => account.Get<Cues>().Owns("DaybreakCue")));

        Jump(TimeSpan.FromDays(1));
        game.AwaitText("Week 2");
        game.Picture("second week");
        // Just one reward waits on the eighth day, the first of the new week.
        Assert.Single(game.texts, "Claim");
        Assert.True(game.player.dailyCheckInModel.availableState!.isWatched);
    }

    [Fact]
    public void ARefusedClaimShowsNothingAndCanBeRepeated()
    {
        var game = Play(account => account.Get<ClubUnlocking>().ForceUnlockClub(1));
        // The badge counts what can be claimed: the first day and the first gift, the two rewards
        // of the loop below.
        Assert.Equal(["2"], game.Read(game.Await<MainMenu>().rewardsLobbyButtonWidget.counterBadgeWidget));
        game.Click<MainMenu>(menu => menu.rewardsLobbyButtonWidget.clickRegistrator);
        game.Wait(2);
        game.Click("Daily check-in");
        var checkIn = game.Await<RewardsScreenMenu>().dailyCheckInWidget;
        foreach (var reward in new[] { checkIn.minorRewardWidgets[0].clickRegistrator, checkIn.majorRewardProgressWidgets[0].clickRegistrator })
        {
            // The number of claimable rewards must be the same after the refusal as before, since
            // a card that already looked claimed could not be tried again.
            var waiting = game.texts.Count(text => text == "Claim");
            RefuseNext("orReward");
            game.Click(reward);
            game.Wait(2);
            Assert.Equal(waiting, game.texts.Count(text => text == "Claim"));
            // The refusal is used up by now, so the same click succeeds.
            Claim(game, reward);
        }
        Assert.DoesNotContain("Claim", game.texts);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void TheRandomPlayerSurvives(int seed)
    {
        // Gives each section something to collect, along with wheel tickets and loot boxes, so
        // that the random clicks find rewards.
        var game = Play(account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(1);
            account.Get<Clubs>().SetClubPoints(0, 33);
            AddCollectionPoints(account, 220);
            account.Get<Economy>().Grant(new WheelTicketsGoodConfig(WheelType.Basic, 2));
            foreach (var key in new[] { "wood", "silver", "diamond" })
                account.Get<SlotLootBoxes>().AddSlotLootBox(key, 0);
        });
        game.Await<MainMenu>();
        new RandomPlayer(game, seed)
        {
            // Leaves out the lobby's play button alone, so that the moves are spent on the menus
            // and not in a match.
            avoids = button => button.GetComponentInParent<MainMenu>() is { } lobby && button == ((Component)lobby.playClickRegistrator).sceneObject,
        }
            .Play(moves: 150);
    }

    /// <summary>
    /// Grants just the cards that are missing for the cue and then raises its level step by step.
    /// Three levels of the cue used here come to 30 collection points, enough for the first rank.
    /// </summary>
    private static void Upgrade(Account account, string cueKey, int levels)
    {
        account.Get<Economy>().Grant(new CueGoodConfig(cueKey, account.Get<Cues>().GetMissingCards(cueKey)));
        for (var level = 0; level < levels; level++)
            account.Get<Cues>().RaiseLevel(cueKey);
        SkipClubNews(account);
    }

    private static void AddCollectionPoints(Account account, int points)
    {
        account.Get<CuesCollectionProgression>().AddPoints(points);
        SkipClubNews(account);
    }

    /// <summary>
    /// With the highest possible index no club lies beyond what was watched, so news of clubs
    /// opened by the collection's level does not get in the way.
    /// </summary>
    private static void SkipClubNews(Account account) => account.Get<ClubUnlocking>().SetCuesCollectionLevelConditionWatchedMaxClubIndex(int.MaxValue);

    private static RewardsScreenMenu OpenTrophyRoad(Game game)
    {
        // The top panel is shown over other screens too, so the lobby is awaited first.
        game.Await<MainMenu>();
        game.Click<LobbyTopMenu>(panel => panel.clubsPointsSlotWidget.clickRegistrator);
        return game.Await<RewardsScreenMenu>();
    }

    /// <summary>The stops are made anew whenever the road changes.</summary>
    private static void ClickStop(Game game, Func<IEnumerable<RoadStop>> stops, int points) =>
        game.Click<RewardsScreenMenu>(_ => stops().Single(stop => stop.points == points).widget?.card.clickRegistrator);

    /// <summary>
    /// Goes through the reveal and leaves the screen two seconds to settle, so that texts checked
    /// afterwards already show the claimed state.
    /// </summary>
    private static void Claim(Game game, object reward)
    {
        game.Click(reward);
        game.PassReveal();
        game.Wait(2);
    }
}
