using Client.Ui;
using Client.Ui.Error;
using Desktop;
using LocalServer;
using Orvex;

namespace Journeys;

/// <summary>Whatever ends a session has its screen, and a way back into the game.</summary>
public class TroubleTests : Journey
{
    [Fact]
    public void AShortCutOfTheLineOnlyCoversTheGame()
    {
        var game = Play();
        var player = game.player;
        game.OpenSettings();

        game.CutLine();
        game.Await<ReconnectingMenu>(seconds: 12);
        game.Wait(3);
        game.MendLine();

        game.AwaitGone<ReconnectingMenu>(seconds: 3);
        Assert.Same(player, game.player);
        game.Wait(35);
        var reported = server.Get<Analytics>().Find("reconnecting_menu");
        Assert.Equal(["show", "hide"], reported.Select(sent => (string?)sent["menu_state"]));
        Assert.Equal("RootScenarioRunner,PlayerScenario,LobbyScenario,PlayerProfileScenario,ProfileSettingsScenario", (string?)reported[0]["scenarios_stack"]);
    }

    [Fact]
    public void ALineThatStaysCutRestartsTheGameAndOneClickReconnects()
    {
        var game = Play();
        game.EnterMatch();
        game.AwaitTurn();

        game.CutLine();
        game.Await<ConnectionLostMenu>();
        game.Picture("connection lost");
        AssertSupportIsToldOf(game, "No Internet");
        game.MendLine();
        game.Click("Reconnect");

        game.AwaitLogin();
    }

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
    public void AServerWhosePagesAnswerButNotItsLoginIsSaidToBeOffline()
    {
        var game = Install(CreateAccount());
        using var silent = new Server(server.options with { dataFolder = game.dataFolder, port = 0 });
        game.configure = config => config.network.playerAuthorizationServerHost = silent.host;

        game.Start().Await<TechnicalErrorMenu>(seconds: 200);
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
        AssertSupportIsToldOf(game, "Banned");

        game.AwaitLogin();
        Assert.InRange((clock.GetUtcNow() - start).TotalSeconds, 20, 30);
    }

    [Theory]
    [InlineData("close-logins", "open-logins", typeof(TechnicalErrorMenu), "Maintenance")]
    [InlineData("limit-players 0", "limit-players", typeof(PlayersMaxCountReachedMenu), "General")]
    public void ARefusedLoginShowsWhyAndCanBeTriedAgain(string close, string open, Type screen, string subject)
    {
        Command(close);
        var game = Install(CreateAccount()).Start();
        Assert.IsType(screen, game.Await<BaseErrorMenu>());
        game.Picture(close);
        AssertSupportIsToldOf(game, subject);

        Command(open);
        game.Click<BaseErrorMenu>(menu => menu.continueClickRegistrator);
        game.AwaitLogin();
    }

    [Theory]
    [InlineData("Linux", "General")]
    [InlineData(Device.Android, "Google")]
    public void AnOldClientIsSentToTheUpdatePage(string platform, string subject)
    {
        var game = Install(CreateAccount());
        game.platformName = platform;
        game.configure = config => config.network.netVersion--;
        game.Start().Await<WrongVersionMenu>();
        game.Picture($"old client on {platform}");
        AssertSupportIsToldOf(game, subject);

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
        AssertSupportIsToldOf(first, "General");

        first.Click<LoggedInFromAnotherDeviceMenu>(menu => menu.continueClickRegistrator);

        first.AwaitLogin();
        second.Await<LoggedInFromAnotherDeviceMenu>();
    }

    [Fact]
    public void ARedirectedDevicePlaysOnWithTheOtherAccountAndLogsNoToken()
    {
        var game = Play();
        var other = CreateAccount(account => account.Get<Gems>().Set(77));
        var log = new List<string>();
        game.engine.log.onLine += line => log.Add(line.text);
        List<string> tokens = [game.globalContext.localAccountModel.loginToken!];

        Command($"redirect {game.account.publicId} {other.publicId}");

        game.Click("No, thanks");
        game.Until(() => game.isLoggedIn && game.player.hardCurrencyModel.amount == 77);
        Assert.Same(other, game.account);
        tokens.Add(game.globalContext.localAccountModel.loginToken!);
        Assert.DoesNotContain(log, line => tokens.Exists(line.Contains));
    }

    [Fact]
    public void ACrashInAMatchIsShownOnceAndReachesTheServer()
    {
        var game = Play();
        game.EnterMatch();
        game.Shoot();

        game.Crash("The cue broke");
        game.Await<CrashMenu>();
        game.Picture("crash");
        AssertSupportIsToldOf(game, "Crash");
        game.Click<CrashMenu>(menu => menu.continueClickRegistrator);
        game.AwaitLogin();
        game.Kill().Start().AwaitLogin();

        Assert.Contains("The cue broke", Assert.Single(game.OnServer(account => account.Get<LastException>().state)).text);
    }

    [Fact]
    public void AStopOfTheServerIsCountedDown()
    {
        var game = Play();
        Command("stop 0:00:20");

        var notice = game.Await<ServerDelayedStopMenu>();
        var first = Read();
        game.Picture("stop notice");
        game.Wait(3);
        Assert.Single(Read().Except(first));

        game.Await<TechnicalErrorMenu>();
        game.Click("Reconnect");
        game.AwaitLogin();
        Assert.Null(game.Find<ServerDelayedStopMenu>());

        string[] Read() => [.. notice.GetComponentsInChildren<Text>().Select(text => text.text)];
    }

    [Fact]
    public void AForcedMoveRestartsTheGameOnOk()
    {
        var game = Play();
        var player = game.player;
        Command("force-redirect");

        game.Await<ForceServerRedirectMenu>();
        game.Picture("forced move");
        game.Wait(5);
        Assert.Same(player, game.player);
        game.Click("OK");

        game.Until(() => game.isLoggedIn && game.player != player);
        game.AwaitLogin();
        Assert.Null(game.Find<ForceServerRedirectMenu>());
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void ALongAbsenceRestartsTheGameOnlyIfItStoodStill(bool doFramesRun, bool restarts)
    {
        var game = Play();
        var player = game.player;

        game.Do(() => game.engine.SetFocused(false));
        if (doFramesRun)
            game.Wait(31);
        else
            clock.Advance(TimeSpan.FromSeconds(31));
        game.Do(() => game.engine.SetFocused(true));
        game.Wait(1);

        Assert.Equal(restarts, game.AwaitLogin().player != player);
    }

    [Fact]
    public void TheRandomPlayerSurvives() => new RandomPlayer(Play(), seed: 1).Play(moves: 150);

    [Fact]
    public void TheRandomPlayerSurvivesAClosedServerAndItsSupport()
    {
        Command("close-logins");

        new RandomPlayer(Install(CreateAccount()).Start(), seed: 1).Roam(moves: 80);
    }

    private static void AssertSupportIsToldOf(Game game, string subject)
    {
        game.Click("Support");
        Assert.Contains($"6QZ {subject} PublicPlayerId: {game.account.publicId}", File.ReadAllText(game.SaveRequest("What now?")));
        game.PressBack();
        game.AwaitGone<RequestsSheet>(seconds: 1);
    }
}
