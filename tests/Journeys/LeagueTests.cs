using Client.Scenarios.Leagues;
using Client.Ui.AppliedGoods;
using Client.Ui.Leagues;
using Client.Ui.MainMenu;
using Client.Ui.Seasons;
using Client.Ui.SlotLootBoxMenu;
using Client.Ui.SpinWheel;
using static Common.GameplayProtocols.Player.Missions.ServerContext;

namespace Journeys;

public sealed class LeagueTests : SeasonJourney
{
    [Fact]
    public void AWinLiftsTheRowAndTheMarkPromotesAtOnce()
    {
        var game = PlayLeague(0, chipsWon: 1, account => Hold(account, Create<CollectHardClientMission>(0, 1000)));
        Jump(TimeSpan.FromHours(2));
        var board = OpenBoard(game);
        Show(game, "board");
        var place = game.player.newestLeaguesModel.previousPlaceNumber;
        game.Click(board.leaguesInfoClickRegistrator);
        Show(game, "all leagues");
        game.Click<LeaguesInfoMenu>(menu => menu.leagueInfoWidgets.First().perksClickRegistrator);
        Show(game, "perks");
        game.Click<LeaguesInfoMenu>(menu => menu.closeClickRegistrator);
        game.Click(board.worldTopClickRegistrator);
        Show(game, "podium", 2);
        game.Click(board.closeClickRegistrator);

        game.PlayMatch(isWon: true);
        game.Await<LeagueMenu>(menu => menu.isPlayerOnBoard);
        Show(game, "rising", .8);
        game.Click<LeagueMenu>(menu => menu.closeClickRegistrator);
        Assert.Equal(place, game.player.newestLeaguesModel.previousPlaceNumber);
        game.Until(() => game.player.newestLeaguesModel.previousPlaceNumber < place);

        game.OnServer(account => account.Get<Leagues>().LeaguesAddPlayerProgress("", 4999 - 1 - 200));
        game.PlayMatch(isWon: true);
        game.Await<LeagueForcePromotionMenu>();
        Show(game, "promoted at once", 2);
        game.Click<LeagueForcePromotionMenu>(menu => menu.continueClickRegistrator);
        game.Await<AppliedGoodsMenu>();
        game.Wait(1);
        Assert.Null(game.Find<MissionsGameplayNotificationMenu>());
        game.PassReveal();
        Assert.Equal(1, game.player.newestLeaguesModel.leagueIndex);
        Show(game, "lobby");

        game.Click("5m");
        game.Click<SlotLootBoxMenu>(menu => menu.leagueLootBoxPerksWidget.clickRegistrator);
        game.AwaitText("Cards in boxes +2");
        Show(game, "box");
    }

    [Fact]
    public void ThreeWeeksAwayCostOneLeague()
    {
        var game = PlayLeague(1, chipsWon: 1);
        game.OnServer(account => account.Get<Seasons>().state.run!.isFirstActivationWatched = false);
        game.Quit();
        Jump(TimeSpan.FromDays(21));
        game.Start().AwaitText("You move down");
        Show(game, "demoted", 2);
        // the season's card in the lobby turns over when it can be seen
        Assert.False(game.player.seasonCoreModel.activeSeason!.isFirstActivationWatched);
        game.Click<LeagueMotionMenu>(menu => menu.continueClickRegistrator);
        game.Await<SpinWheelMenu>();
        game.Wait(1);
        game.PressBack();

        var board = OpenBoard(game);
        Assert.Equal(0, game.player.newestLeaguesModel.leagueIndex);
        Assert.Contains(board.GetLeagueMemberWidgets(), row => row.leagueMemberView is { isPlayer: true });

        // a week without points has no result, and its end closes the board
        Jump(TimeSpan.FromDays(4.55));
        game.AwaitGone<LeagueMenu>();
        game.Wait(2);
        Assert.Null(game.Find<LeagueMotionMenu>());
    }

    [Fact]
    public void TheResultsScreenPaysAWeekOnce()
    {
        var game = PlayLeague(0, chipsWon: 4999);
        var chips = game.player.softCurrencyModel.amount;
        // the lobby, which would tell the result its own way, waits for the profile
        game.OpenProfile();
        Jump(TimeSpan.FromDays(5));
        game.Until(() => !game.player.newestLeaguesModel.isActive);
        game.Run(lobby => new LeagueResultsScenario(lobby).Process());
        game.Await<LeagueResultsMenu>();
        Show(game, "results", 2);
        game.Click<LeagueResultsMenu>(menu => menu.continueClickRegistrator);
        game.PassReveal();
        game.ReturnToLobby();
        game.Wait(2);
        Assert.Null(game.Find<LeagueMotionMenu>());
        Assert.Equal(1, game.player.newestLeaguesModel.leagueIndex);
        Assert.True(game.player.softCurrencyModel.amount >= chips + 1000);
    }

    [Fact]
    public void ALatecomerIsToldToWaitForTheNextWeek()
    {
        Jump(TimeSpan.FromDays(4.52));
        var game = PlaySeason();
        game.Click<MainMenu>(menu => menu.leaguesLobbyButtonWidget.clickRegistrator);
        game.AwaitText("Club points still missing for the leagues: 10.");
        game.Quit().OnServer(account =>
        {
            SetClubPoints(account, 20);
            account.Get<DailyCheckIn>().SetWatched();
        });
        game.Start();
        game.Click<MainMenu>(menu => menu.leaguesLobbyButtonWidget.clickRegistrator);
        game.Await<LeagueLateJoinMenu>();
        Show(game, "late");
        Jump(TimeSpan.FromHours(2));
        game.AwaitGone<LeagueLateJoinMenu>();
        OpenBoard(game);
    }

    [Fact]
    public void BelowTheListOfTheTopLeagueThePlayerHasARowOfTheirOwn()
    {
        var game = PlayLeague(5, chipsWon: 1);
        Jump(TimeSpan.FromHours(2));
        game.Click<MainMenu>(menu => menu.leaguesLobbyButtonWidget.clickRegistrator);
        game.Until(() => game.player.newestLeaguesModel.previousPlaceNumber == 40);
        Assert.False(game.Await<LeagueMenu>().isPlayerOnBoard);
        game.AwaitText("40");
        Show(game, "top league");
    }

    private static LeagueMenu OpenBoard(Game game)
    {
        game.Click<MainMenu>(menu => menu.leaguesLobbyButtonWidget.clickRegistrator);
        return game.Await<LeagueMenu>(menu => menu.isPlayerOnBoard && !menu.inTransition);
    }
}
