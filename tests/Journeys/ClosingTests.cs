using Client.Ui.Error;
using Client.Ui.LobbyTopMenu;
using Client.Ui.Mail;
using Common.Core.Pool8.UI;
using Lobby = Client.Ui.MainMenu.MainMenu;
using LevelScreen = Common.Core.Pve.UI.MainMenu;

namespace Journeys;

/// <summary>The window is closed where that costs something.</summary>
public class ClosingTests : TwoPlayerJourney
{
    [Fact]
    public void WhoLeavesTheBotIsAskedFirstAndFindsTheLossInTheMail()
    {
        var game = Play(account => account.Get<Clubs>().SetClubPoints(0, 10));
        game.EnterMatch();
        game.AwaitTurn();
        game.Close();
        game.AwaitText("Give up the match?");
        game.Wait(.5);
        game.Picture("bot");
        game.Click("Keep playing");
        game.Shoot();
        CloseTwice(game, "Give up the match?");

        game.Start().Await<Lobby>();
        AssertStanding(game, chips: 1900, points: 9, matches: 1);
        game.Kill().Start().Await<Lobby>();
        AssertStanding(game, chips: 1900, points: 9, matches: 1);
        Assert.Equal(["MatchLostMessage"], game.matchLetters);
        game.Click<MailSlotWidget>(slot => slot.clickRegistrator);
        game.Click<MailMenu>(menu => menu.lettersWidgets["message_message2"]);
        game.AwaitText("You were away when your last match ended, so your opponent won it.");
        game.Wait(.5);
        game.Picture("lost");
    }

    [Fact]
    public void AMatchAgainstTheBotThatDiesWithTheServerIsCalledOff()
    {
        var game = Play();
        game.EnterMatch();
        game.AwaitTurn();
        KillServer();
        game.Await<ConnectionLostMenu>();
        StartServer();
        game.Click("Reconnect");
        game.Await<Lobby>();
        AssertStanding(game, chips: 2000, points: 0, matches: 0);
        Assert.Equal(["MatchCalledOffMessage"], game.matchLetters);
    }

    [Fact]
    public void WhoClosesTheWindowBehindTheirVictoryHasWon()
    {
        var game = Play();
        game.EnterMatch();
        game.AwaitTurn();
        game.Do(() => Client.Core.Billiard8Pool.instance.FinishMatchByCheat(isPlayerWin: true));
        game.AwaitText("You win!");
        game.Close();
        Assert.False(game.isRunning);
        AssertStanding(game.Start().AwaitLogin(), chips: 2100, points: 5, matches: 1);
    }

    [Fact]
    public void TheQuestionTakesThePlaceOfADialogOfALiveMatch()
    {
        var (shooter, _) = Meet();
        shooter.Click<MainMenu>(menu => menu.spinButtonHandler.clickRegistrator);
        shooter.Await<SpinMenu>();
        CloseTwice(shooter, "Give up the match?");

        // in time
        shooter.Start().Await<MainMenu>();
        shooter.Close();
        shooter.AwaitText("Give up the match?");
        shooter.Click("Give up");
        shooter.PassResult();
        shooter.Await<Lobby>();
        shooter.Close();
        Assert.False(shooter.isRunning);
    }

    [Fact]
    public void ALevelIsNotLostByOnePress()
    {
        var game = Play(account => account.Get<Episodes>().PveSetEpisodesProgress("3"));
        game.OpenEpisodes();
        game.EnterLevel();
        game.Click<LevelScreen>(menu => menu.settingsClickRegistrator);
        game.AwaitText("Settings");
        CloseTwice(game, "Give up the level?");
    }

    private static void CloseTwice(Game game, string question)
    {
        game.Close();
        game.AwaitText(question);
        game.Close();
        Assert.False(game.isRunning);
    }
}
