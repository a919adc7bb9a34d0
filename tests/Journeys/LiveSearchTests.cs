using Client.Ui.Clubs;
using Client.Ui.Error;
using Client.Ui.MainMenu;
using Client.Ui.MatchResult;
using Client.Ui.SearchOpponent;
using Common.GameplayProtocols.Player;
using Common.GameplayProtocols.Player.Matchmaking;
using Common.Ui.Graphics.FlyingParticles;
using LiveScreen = Common.Core.Pool8.UI.MainMenu;

namespace Journeys;

public class LiveSearchTests : Journey
{
    [Fact]
    public void TheWinningsOfAResumedMatchFlyInTheLobby()
    {
        var (game, other) = (Play(), Play());
        game.EnterMatch();
        other.EnterMatch();
        game.Await<LiveScreen>();
        game.Wait(4);
        other.Kill().Start().Await<LiveScreen>();
        game.Wait(3);
        game.PressBack();
        game.Click("Leave the table");
        game.Click("Give up");
        other.Await<MatchResultMenu>();
        other.Wait(6);
        other.Picture("won");
        game.Picture("lost");
        game.PassResult();
        other.PassResult();
        game.Await<MainMenu>();
        other.Await<TargetParticlesFlyingWidget>();
        other.AwaitText("2 100");
        game.AwaitText("1 900");
    }

    [Fact]
    public void AnOpponentWhoNeverComesIsWaitedForAndCostsNothing()
    {
        var (game, other) = (Play(), Play());
        game.EnterMatch();
        other.EnterMatch();
        other.AwaitText(game.player.nicknameModel.nickname);
        other.Kill();

        game.AwaitText("Your opponent is on the way");
        game.Wait(.6);
        game.Picture("waiting");
        Assert.Equal(1900, game.player.softCurrencyModel.amount);
        game.AwaitGone<SearchOpponentMenu>();
        game.Await<ClubSelectionMatchMenu>();
        Assert.Equal(2000, game.player.softCurrencyModel.amount);
        Assert.Equal(["MatchCalledOffMessage"], game.matchLetters);

        other.Start().Await<MainMenu>();
        Assert.Equal(2000, other.player.softCurrencyModel.amount);
        other.Wait(20);
        var attempts = server.Get<Analytics>().Find("pvp_connect_to_math_server");
        Assert.Equal([null, "request_connect"], attempts.Select(attempt => (string?)attempt["error_step_name"]));
        Assert.EndsWith(".NoOngoingMatchFoundException", (string?)attempts[1]["error_exceptions"]);
        Assert.False(other.Quit().Start().AwaitLogin().player.matchmakingModel.needFinished);
    }

    [Fact]
    public void ASearchThatTheLastSessionLeftEndsWithoutAMatch()
    {
        var game = Play();
        game.EnterMatch();
        game.Await<SearchOpponentMenu>();
        game.Kill().Start().Await<MainMenu>();

        Assert.True(game.player.matchmakingModel.searching);
        game.PlayMatch(isWon: true);
        Assert.Equal(2100, game.player.softCurrencyModel.amount);
    }

    [Fact]
    public void AResultThatOnlyWaitsForItsConfirmationIsConfirmedAndNothingElse()
    {
        List<string> requests = [];
        server.onRequest += (_, request) => requests.Add(request);
        Play(account => account.Get<Matchmaking>().state.appliedResult = new CancelledMatchResult()).Await<MainMenu>();
        Assert.EndsWith("NotifyCluster", Assert.Single(requests, request => request.Contains("Matchmaking")));
    }

    [Fact]
    public void AFailedQuestionAboutThatSearchIsReportedAsWhatItIs()
    {
        var game = Play();
        game.EnterMatch();
        game.Await<SearchOpponentMenu>();
        RefuseNext("GetMatchSearchResult");
        game.Kill().Start().expectsCrash = true;

        game.Await<CrashMenu>();
        Assert.Equal(typeof(RequestRefusedException), game.lastFailure);
    }

    [Fact]
    public void WhoSearchesAloneMeetsTheBotThoughAnotherPlayerIsOnline()
    {
        var (game, other) = (Play(), Play(account => account.Get<ClubUnlocking>().ForceUnlockClub(1)));
        other.EnterMatch(clubIndex: 1);
        game.EnterMatch();
        game.Wait(18);
        Assert.NotNull(game.Find<SearchOpponentMenu>());

        game.AwaitTurn();
        Assert.Null(game.live);
        Assert.Equal(1900, game.player.softCurrencyModel.amount);
    }
}
