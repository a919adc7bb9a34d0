using Client.Core;
using Client.Ui;
using Client.Ui.AppliedGoods;
using Client.Ui.Clubs;
using Client.Ui.Equipment;
using Client.Ui.LobbyTopMenu;
using Client.Ui.MainMenu;
using Client.Ui.ToolTips;
using Common.Core.Visualizers.Table;
using Orvex;
using QuarnMobile.AsyncOperation.Extensions;

namespace Journeys;

public class ClubLadderTests : Journey
{
    [Fact]
    public void TheListExplainsItsCardsAndEndsWithAClubToCome()
    {
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 12));
        game.Click<MainMenu>(menu => menu.playClickRegistrator);
        game.Await<ClubSelectionMatchMenu>();
        game.Picture("list");

        game.Click(Card(game, 0).progressToolTipClickRegistrator);
        game.AwaitText("Points left to master club 1: 28");
        game.Click(Card(game, 1).lockedToolTipClickRegistrator);
        game.AwaitText("This club is locked");
        game.Wait(.5);
        game.Picture("locked tip");
        Assert.True(game.Await<ToolTipWidget>().rect.worldRect.width < game.engine.screenSize.X / 2);
        for (var club = 1; club <= 6; club++)
        {
            game.Click<ClubSelectionMatchMenu>(menu => menu.rightClickRegistrator);
            game.Wait(.5);
            if (club == 3)
                game.Picture("locked clubs");
        }
        game.AwaitText("Coming soon");
        game.Picture("coming soon");

        game.Click(Card(game, 5).winToolTipClickRegistrator);
        game.Await<ToolTipWidget>();
        game.PressBack();
        game.PressBack();
        game.Await<MainMenu>();
        Assert.Null(game.Find<ToolTipWidget>());
    }

    [Fact]
    public void TheListOpensOnTheClubThatWasPlayedLast()
    {
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 25));
        var newcomer = new Newcomer(game) { clubIndex = 0 };
        newcomer.PlayUntil<ClubSelectionMatchMenu>();
        Assert.Equal(1, GetMiddleClub());

        newcomer.PlayUntil(() => game.player.statsModel.totalMatches == 1 && newcomer.isInLobby);
        newcomer.PlayUntil<ClubSelectionMatchMenu>();
        Assert.Equal(0, GetMiddleClub());

        int GetMiddleClub() => game.FindAll<ClubWidget>().MinBy(card => Math.Abs(card.rect.worldRect.center.X - game.engine.screenSize.X / 2))!.clubIndex;
    }

    [Fact]
    public void EachCardTellsTheRulesThatItsClubPlaysBy()
    {
        var game = Play();
        Assert.All(game.context.configuration.clubViews.clubViews.Index(), club =>
        {
            var rules = club.Item.rules.Select(rule => rule.valueLocalizationKey);
            Assert.Contains($"ClubRuleCall{game.player.clubMatchModel.clubMatchConfigs[club.Index].callingPocketType}", rules);
            Assert.Equal(game.context.coreConfiguration.core.ball8FallModeByClub[club.Index], rules.Contains("ClubRuleEarly8Forgiven"));
        });
    }

    [Fact]
    public void TheListOpensOnItsClubAndStaysThereWhenTheEventBeforeItGoes()
    {
        var game = Play(account => account.Get<ClubUnlocking>().ForceUnlockClub(2));
        game.Await<MainMenu>();
        BaseMatchEntryContext[] clubs = game.Do(() => game.context.clubsViewModel.GetAllClubs());
        BaseMatchEntryContext[] entries = [new VipBrawlEventWidget.Context { state = new VipBrawlEventWidget.Context.UnlockedState { hasFreePass = true } }, .. clubs];
        game.Do(() => game.Run(lobby => lobby.mainFlowMenuManager.StartShowMenu<ClubSelectionMatchMenu, ClubSelectionMatchMenu.Context>(
            new() { clubs = entries, targetClubIndex = 2 }).WaitFinishedProcess()));
        var menu = game.Await<ClubSelectionMatchMenu>();
        foreach (var list in new[] { entries, clubs, entries })
        {
            game.Do(() => menu.RefreshClubsList(list));
            game.Wait(.5);
            AssertIsInTheMiddle(2);
        }

        game.Do(menu.ScrollToLeft);
        game.Wait(.1);
        game.Do(() => menu.RefreshClubsList(clubs));
        game.Wait(.5);
        AssertIsInTheMiddle(1);
        game.Do(() => menu.RefreshClubsList(entries));

        // the cards that come into view are those that have left it
        game.Do(() => menu.ScrollToClub(0));
        game.Wait(1);
        game.Picture("event in the list");
        game.Click(Card(game, 0).playClickRegistrator);
        Assert.Equal([0], menu.clubWidgets.OfType<IClubWidget>().Where(club => club.playClickRegistrator.isClicked).Select(club => club.clubIndex));

        void AssertIsInTheMiddle(int club) => Assert.Equal(game.engine.screenSize.X / 2, Card(game, club).rect.worldRect.center.X, tolerance: 1);
    }

    [Fact]
    public void EachNotchOfTheWheelTurnsToTheNextClubHoweverFastTheyCome()
    {
        var game = Play();
        game.Click<MainMenu>(menu => menu.playClickRegistrator);
        game.Await<ClubSelectionMatchMenu>();
        game.Wait(1);
        for (var part = 0; part < 6; part++)
        {
            game.Do(() => game.engine.pointer.Wheel(game.engine.screenSize / 2, new(0, -.5f)));
            game.Wait(.02);
        }
        game.Wait(1);
        Assert.Equal(game.engine.screenSize.X / 2, Card(game, 3).rect.worldRect.center.X, tolerance: 1);
    }

    [Fact]
    public void WhatGrowsWithANewClubIsKnownAtOnce()
    {
        var game = Play();
        game.OnServer(account => account.Get<ClubUnlocking>().ForceUnlockClub(3));
        new RandomPlayer(game, seed: 1).CompareWithFreshLogin();
    }

    [Fact]
    public void AClickOnAClubBesideTheMiddleTurnsToIt()
    {
        var game = Play(account => account.Get<ClubUnlocking>().ForceUnlockClub(1));
        game.Click<MainMenu>(menu => menu.playClickRegistrator);
        game.Await<ClubSelectionMatchMenu>();
        game.Wait(1);
        var area = Card(game, 0).rect.worldRect;
        game.Click(area.center with { Y = area.max.Y - area.height / 5 });
        game.Wait(1);
        Assert.Equal(game.engine.screenSize.X / 2, Card(game, 0).rect.worldRect.center.X, tolerance: 1);
    }

    [Fact]
    public void TwentyPointsOpenTheSecondClub()
    {
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 15));
        game.PlayMatch(isWon: true);

        var stage = game.Await<ClubUnlockingMenu>();
        game.Wait(.65);
        game.Picture("comet");
        game.Click(stage.tapToContinueClickRegistrator);
        game.Until(() => IsFireworkHeard(game));
        game.Wait(.5);
        game.Picture("opened");
        Assert.Null(game.Find<ClubUnlockingWidget>());
        game.Click(stage.tapToContinueClickRegistrator);
        game.Await<CueInfoToolTipContainer>();
        game.Wait(1);
        game.Picture("cues");
        game.Click<CueInfoToolTipContainer>(cue => cue.toolTipClickRegistrator);
        game.Await<ToolTipWidget>();
        game.Wait(.5);
        game.Picture("cue's tip");
        Assert.False(IsFireworkHeard(game));
        game.Click(stage.tapToContinueClickRegistrator);

        game.Await<MainMenu>();
        Assert.Equal(1, game.player.clubsModel.maxUnlockedClubIndex);
        game.Until(() => HasMilestone(game, "club_unlocked"));
        game.EnterMatch(1);
        game.AwaitTurn();
        game.Picture("second cloth");
        Assert.Equal(Pool8Table.GetClubPath(1), game.Do(() => Billiard8Pool.instance!.parameters.tableVisualizationTemplatePath));
    }

    [Fact]
    public void ASingleConditionWaitsForAClickAndIsShownOnce()
    {
        var game = Play(account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(1);
            account.Get<CuesCollectionProgression>().AddPoints(10);
        });
        var stage = game.Await<ClubUnlockingMenu>();
        game.Wait(6);
        game.Picture("one condition");
        Assert.Equal(2, stage.clubWidget.clubIndex);
        game.Click(stage.tapToContinueClickRegistrator);
        game.Await<MainMenu>();

        game.Kill().Start().AwaitLogin().Wait(3);
        Assert.Null(game.Find<ClubUnlockingMenu>());
        Assert.Equal(1, game.player.clubsModel.maxUnlockedClubIndex);
    }

    [Fact]
    public void ClubsThatFallDueWhileTheListIsOpenAreOpenedThereInTurn()
    {
        var game = Play(account => account.Get<ClubUnlocking>().ForceUnlockClub(1));
        game.Click<MainMenu>(menu => menu.playClickRegistrator);
        game.Await<ClubSelectionMatchMenu>();
        game.OnServer(account =>
        {
            account.Get<Clubs>().SetClubPoints(0, 39);
            account.Get<Clubs>().SetClubPoints(1, 79);
            account.Get<CuesCollectionProgression>().AddPoints(30);
        });

        game.Until(() => IsFireworkHeard(game));
        game.Click<ClubUnlockingMenu>(menu => menu.tapToContinueClickRegistrator);
        game.AwaitText("New cue cards");
        game.Click<ClubUnlockingMenu>(menu => menu.tapToContinueClickRegistrator);
        game.Until(() => game.player.clubUnlockingModel.cuesCollectionLevelConditionWatchedMaxClubIndex == 3);
        game.Wait(.5);
        game.Picture("news in the list");

        Assert.Equal(2, game.player.clubsModel.maxUnlockedClubIndex);
        Assert.True(((Component)Card(game, 2).playClickRegistrator).sceneObject.activeInHierarchy);
        game.Click("Reward");
    }

    [Fact]
    public void AFullClubGivesItsAvatarOnce()
    {
        var game = Play(account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(1);
            account.Get<Clubs>().SetClubPoints(0, 38);
        });
        game.PlayMatch(isWon: true);

        var menu = game.Await<ClubMaxProgressRewardsMenu>();
        game.AwaitText("Claim");
        game.Click(menu.clubWidget.progressToolTipClickRegistrator);
        game.AwaitText("You have all the points of club 1");
        game.Wait(.5);
        game.Picture("mastered");
        game.Click("Claim");
        game.Until(() => game.player.avatarsCollectionModel.ownedAvatarKeys.Contains("pig"));
        game.Await<AppliedGoodsMenu>();
        ClickUntilLobby(game);

        game.PlayMatch(isWon: false);
        Assert.Equal(39, game.player.clubsModel.GetClubPoints(0));
        game.PlayMatch(isWon: true);
        game.Wait(3);
        Assert.Equal(40, game.player.clubsModel.GetClubPoints(0));
        Assert.Null(game.Find<ClubMaxProgressRewardsMenu>());
    }

    [Fact]
    public void ARefusedClaimShowsNothingAndComesBackWithTheNextLogin()
    {
        var game = Play(account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(1);
            account.Get<Clubs>().SetClubPoints(0, 40);
        });
        RefuseNext("Collect");
        game.Click("Claim");
        game.Await<MainMenu>();
        Assert.DoesNotContain("pig", game.player.avatarsCollectionModel.ownedAvatarKeys);

        game.Kill().Start().Await<ClubMaxProgressRewardsMenu>();
    }

    [Fact]
    public void ASecondMatchInTheHighestClubIsPaidAndReported()
    {
        var game = Play(account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(5);
            account.Get<Chips>().Set(5000);
            account.Get<ClubMatches>().state.matchesFinished = 1;
        });
        game.PlayMatch(isWon: true, clubIndex: 5);
        game.Await<MainMenu>();
        Assert.Equal((10_000, 20), (game.player.softCurrencyModel.amount, game.player.clubsModel.GetClubPoints(5)));
        game.Until(() => HasMilestone(game, "second_match_finished"));
        Assert.False(HasMilestone(game, "fourth_match_finished"));
    }

    [Fact]
    public void TheLobbyFollowsPointsAndPottedBalls()
    {
        var game = Play();
        game.Await<LobbyTopMenu>();
        game.OnServer(account =>
        {
            account.Get<Clubs>().AddPoints(0, 3);
            account.Get<PottedBalls>().Add(9);
        });
        game.AwaitText("9/25");
        game.Picture("lobby");
        Assert.StartsWith("3/", game.Find<ClubsPointsSlotWidget>()!.GetComponentInChildren<Text>()!.text);
        game.OnServer(account => account.Get<PottedBalls>().Add(16));
        game.Until(() => game.Find<PottedBallsRewardLobbyWidget>()!.GetComponentsInChildren<Text>().Any(text => text.text == "Open"));
    }

    [Theory]
    [InlineData(4)]
    [InlineData(5)]
    public void TheRandomPlayerSurvives(int seed)
    {
        var game = Play(account =>
        {
            account.Get<ClubUnlocking>().ForceUnlockClub(1);
            account.Get<Clubs>().SetClubPoints(0, 37);
            account.Get<Clubs>().SetClubPoints(1, 20);
        });
        game.Await<MainMenu>();
        new RandomPlayer(game, seed).Play(moves: 120);
    }

    private static ClubWidget Card(Game game, int clubIndex) => game.FindAll<ClubWidget>().Single(card => card.clubIndex == clubIndex);

    private static bool HasMilestone(Game game, string name) =>
        File.ReadAllText(Path.Combine(game.dataFolder, "milestones.log")).Contains($"\"{name}\"");

    private static bool IsFireworkHeard(Game game) => game.sounds.Contains(game.context.coreConfiguration.soundsConfig.fireworksLoopSoundName);

    private static void ClickUntilLobby(Game game)
    {
        for (var clicks = 0; clicks < 10 && game.Find<MainMenu>() == null; clicks++)
        {
            game.PressBack();
            game.Wait(1);
        }
        game.Await<MainMenu>();
    }
}
