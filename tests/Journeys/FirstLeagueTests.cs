using Client.Ui.Leagues;
using Client.Ui.MainMenu;
using Client.UI.OnboardingCongratulations;
using Client.Ui.TutorialOverlay;
using Lesson = LocalServer.Features.Step;

namespace Journeys;

public class FirstLeagueTests : Journey
{
    private const string Tutorial = "LeagueIntroduction";

    protected override bool hasSeasons => true;

    [Fact]
    public void BothLooksShowAClimbAndTheSecondOpensTheLobbyWithCongratulations()
    {
        var game = Play(account =>
        {
            account.Get<Onboarding>().state.due = [Lesson.League];
            account.Get<ClubMatches>().Settle(clubIndex: 0, new(isWon: true));
        });
        var welcome = game.Await<FirstLeagueCongratulationsMenu>();
        game.Wait(1);
        game.Picture("welcome");
        game.Click(welcome.continueClickRegistrator);
        game.Await<HelperHand>();
        game.Picture("first look");
        game.FollowHand();
        game.AwaitGone<LeagueMenu>();
        Assert.Equal((15, false), (game.player.firstLeagueTutorialModel.previousPlaceNumber, game.player.firstLeagueTutorialModel.needFirstProgressWatch));

        game.PlayMatch(isWon: true);
        game.Await<LeagueMenu>();
        game.Until(() => game.player.firstLeagueTutorialModel.previousPlaceNumber == 13);
        game.PressBack();
        var congratulations = game.Await<OnboardingCongratulationsMenu>();
        game.Wait(1);
        game.Picture("congratulations");
        game.Click(congratulations.continueClickRegistrator);
        game.AwaitTutorialSteps(Tutorial, 1, 2, 3, 4);
        game.AwaitTutorialSteps("OnboardingCompleted", 1);

        game.Kill().Start().AwaitLogin().Wait(2);
        Assert.Equal((true, null), (game.player.firstLeagueTutorialModel.isRegularState, game.Find<OnboardingCongratulationsMenu>()));
    }

    [Fact]
    public void AWinShowsTheClimbAndTheMarkEndsTheLeagueWithItsReward()
    {
        var game = Play(account => Enter(account, points: 1600));
        OpenBoard(game);
        game.AwaitText("The league ends in");
        game.AwaitText("Here everybody moves up");
        game.Wait(.5);
        game.Picture("board");
        var board = game.Await<LeagueMenu>();
        Assert.All([board.topExtraRowClickRegistrator, board.bottomExtraRowClickRegistrator], standIn => Assert.False(((Orvex.Component)standIn).sceneObject.activeSelf));
        game.Click("All leagues");
        game.Await<LeaguesInfoMenu>();
        game.Picture("ladder");
        game.PressBack();
        game.AwaitGone<LeaguesInfoMenu>();
        game.PressBack();

        game.PlayMatch(isWon: true);
        game.Await<LeagueMenu>();
        game.Until(() => game.player.firstLeagueTutorialModel.previousPlaceNumber == 2);
        game.PressBack();

        game.PlayMatch(isWon: true);
        var (chips, gems) = (game.player.softCurrencyModel.amount, game.player.hardCurrencyModel.amount);
        Claim(game);
        Assert.Equal((chips + 500, gems + 10), (game.player.softCurrencyModel.amount, game.player.hardCurrencyModel.amount));
        game.AwaitTutorialSteps(Tutorial, 6);
    }

    [Fact]
    public void ALeagueThatEndsWhileThePlayerIsAwayPaysAtTheLoginAndTheRegularOneFollows()
    {
        var game = Play(account => Enter(account, points: 600));
        Assert.False(game.player.newestLeaguesModel.isLeagueAvailable);
        var chips = game.player.softCurrencyModel.amount;
        game.Kill();
        Jump(TimeSpan.FromDays(1));
        game.Start().AwaitLogin();
        Claim(game);
        Assert.Equal((chips + 200, true), (game.player.softCurrencyModel.amount, game.player.newestLeaguesModel.isActive));
        game.AwaitTutorialSteps(Tutorial, 5);
    }

    [Fact]
    public void TheBoardClosesWhenTheDayIsOver()
    {
        var game = Play(account => Enter(account, points: 600));
        OpenBoard(game);
        Jump(TimeSpan.FromDays(1));
        game.Await<LeagueMotionMenu>();
        Assert.Null(game.Find<LeagueMenu>());
    }

    [Fact]
    public void TheRandomPlayerSurvivesTheBoard()
    {
        var game = Play(account => Enter(account, points: 600));
        game.Await<MainMenu>();
        OpenBoard(game);
        new RandomPlayer(game, seed: 1).Roam(moves: 40);
    }

    private static void Enter(Account account, long points)
    {
        account.Get<FirstLeague>().state.points = points;
        account.Get<Onboarding>().state.due = [Lesson.League];
        account.Get<FirstLeague>().SetOnboardingFinished();
    }

    private static void OpenBoard(Game game)
    {
        game.Click<MainMenu>(menu => menu.leaguesLobbyButtonWidget.clickRegistrator);
        game.Await<LeagueMenu>(menu => menu.isPlayerOnBoard);
    }

    private static void Claim(Game game)
    {
        var verdict = game.Await<LeagueMotionMenu>();
        game.Wait(2);
        game.Picture("promoted");
        game.Click(verdict.continueClickRegistrator);
        game.PassReveal();
        game.Until(() => game.player.firstLeagueTutorialModel.isFinishedState);
    }
}
