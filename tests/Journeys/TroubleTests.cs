using Client.Ui.Error;
using Client.Ui.MainMenu;

namespace Journeys;

/// <summary>Whatever ends a session has its screen, and a way back into the game.</summary>
public class TroubleTests : Journey
{
    [Fact]
    public void AServerThatDiedIsFoundAgainWithAllThatItHadAnswered()
    {
        var game = Play();
        game.OnServer(account => account.Get<Chips>().Change(-300));

        KillServer();
        game.Await<ConnectionLostMenu>();
        StartServer();
        game.Click("Reconnect");

        Assert.Equal(1700, game.AwaitLogin().player.softCurrencyModel.amount);
    }

    [Fact]
    public void ABanShowsItsReasonAndCountsDownThenTheGameLogsInByItself()
    {
        var game = Play();
        var start = clock.GetUtcNow();
        Command($"ban {game.account.publicId} Hacks 0:00:20");

        game.Await<BannedMenu>();
        var first = game.texts;
        Assert.Contains(first, text => text.Contains(game.Do(() => Common.Localization.LocalizationContainer.model!.GetText("BanReasonHacks"))));
        game.Picture("banned");
        game.Wait(3);
        Assert.Single(game.texts.Except(first));

        game.AwaitLogin();
        Assert.InRange((clock.GetUtcNow() - start).TotalSeconds, 20, 30);
    }

    [Theory]
    [InlineData("close-logins", "open-logins", typeof(TechnicalErrorMenu))]
    [InlineData("limit-players 0", "limit-players", typeof(PlayersMaxCountReachedMenu))]
    public void ARefusedLoginShowsWhyAndCanBeTriedAgain(string close, string open, Type screen)
    {
        Command(close);
        var game = Install(CreateAccount()).Start();
        Assert.IsType(screen, game.Await<BaseErrorMenu>());
        game.Picture(close);

        Command(open);
        game.Click<BaseErrorMenu>(menu => menu.continueClickRegistrator);
        game.AwaitLogin();
    }

    [Fact]
    public void AnOldClientIsSentToTheUpdatePage()
    {
        var game = Install(CreateAccount());
        game.configure = config => config.network.netVersion--;
        game.Start().Await<WrongVersionMenu>();
        game.Picture("old client");

        game.Click<WrongVersionMenu>(menu => menu.updateClickRegistrator);

        Assert.EndsWith("/pages/update", Assert.Single(game.openedAddresses));
    }

    [Fact]
    public void TwoDevicesTakeOneAccountFromEachOther()
    {
        var first = Play();
        var second = Install(first.account).Start().AwaitLogin();
        first.Await<LoggedInFromAnotherDeviceMenu>();
        first.Picture("another device");

        first.Click<LoggedInFromAnotherDeviceMenu>(menu => menu.continueClickRegistrator);

        first.AwaitLogin();
        second.Await<LoggedInFromAnotherDeviceMenu>();
    }

    [Fact]
    public void ARedirectedDevicePlaysOnWithTheOtherAccount()
    {
        var game = Play();
        var other = CreateAccount(account => account.Get<Gems>().Set(77));

        Command($"redirect {game.account.publicId} {other.publicId}");

        game.Click("No, thanks");
        game.Until(() => game.isLoggedIn && game.player.hardCurrencyModel.amount == 77);
        Assert.Same(other, game.account);
    }

    [Fact]
    public void ACrashInAMatchIsShownOnceAndReachesTheServer()
    {
        var game = Play();
        game.Click<MainMenu>(menu => menu.playClickRegistrator);
        game.Shoot();

        game.Crash("The cue broke");
        game.Await<CrashMenu>();
        game.Picture("crash");
        game.Click<CrashMenu>(menu => menu.continueClickRegistrator);
        game.AwaitLogin();
        game.Kill().Start().AwaitLogin();

        Assert.Contains("The cue broke", Assert.Single(game.OnServer(account => account.Get<LastException>().state)).text);
    }

    [Fact]
    public void TheRandomPlayerSurvives() => new RandomPlayer(Play(), seed: 1).Play(moves: 150);
}
