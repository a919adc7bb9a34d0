using System.Numerics;
using Client.PlatformOrvex;
using Client.Ui;
using Client.Ui.Error;
using Client.Ui.EulaMenu;
using Client.Ui.LoadingMenu;
using Common.DataTypes;
using Desktop;
using LocalServer;
using Orvex;

namespace Journeys;

/// <summary>From a device without an account into the game.</summary>
public class StartTests : Journey
{
    private const string Local = "Sign in with a local profile";

    [Fact]
    public void TheCheckOfThePhysicsLeadsIntoTheGame()
    {
        var game = Install();
        game.firstScene = Client.Core.DeterminismTest.SceneName;
        game.Start().AwaitText("Hit2 hash");
        game.Picture("determinism");

        game.Click(game.Do(() => game.FindAll<Text>().Single(text => text.text == "Exit").rect.worldRect.center));
        game.Await<EulaMenu>();
    }

    [Fact]
    public void ANewPlayerIsAskedOnceAndKeepsTheChosenHand()
    {
        var game = Install().Start();
        game.Await<LoadingMenu>();
        game.Picture("loading");
        var welcome = game.Await<EulaMenu>();
        foreach (var dimmed in (Component[])[(Component)welcome.playInputClickRegistrator, (Component)welcome.signInInputClickRegistrator])
        {
            game.Wait(.2);
            game.Click(dimmed.sceneObject.rect.worldRect.center);
        }
        game.Wait(3);
        game.Picture("no age");
        Assert.Equal(nameof(EulaMenu), game.menus[^1]);
        Assert.Empty(server.accounts.all);
        Assert.Equal(2, server.Get<Analytics>().Find().Count(sent => (bool?)sent["eula_ticked"] == false));

        game.ChooseAge();
        game.Picture("age");
        game.Click("Play");
        game.Click("I agree");
        game.AwaitLogin().EnterMatch();
        game.Shoot();
        game.AwaitTurn();
        game.PressBack();
        game.Click("Left hand");
        game.Wait(1);
        game.Quit().Start().AwaitLogin();

        Assert.True(game.player.clientPrefsModel.isLeftHanded);
        Assert.Equal(Age.Adult, game.OnServer(account => account.Get<Registration>().state.age));
        Assert.Single(server.accounts.all);
        game.EnterMatch();
        game.Shoot();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TwoWindowsOnTheFirstEveningLeaveTheAccountThatWasPlayed(bool isPlayedOneClosedFirst)
    {
        var played = Install().Start();
        var other = InstallBeside(played).Start();
        other.Await<EulaMenu>();
        Register(played);

        (isPlayedOneClosedFirst ? played : other).Quit();
        (isPlayedOneClosedFirst ? other : played).Quit();

        played.Start().AwaitLogin();
        Assert.Same(Assert.Single(server.accounts.all), played.account);
    }

    [Fact]
    public void ASecondWindowPlaysTheAccountThatTheFirstHasMadeMeanwhile()
    {
        var first = Install().Start();
        var second = InstallBeside(first).Start();
        second.Await<EulaMenu>();
        Register(first);
        second.ChooseAge();
        second.Click("Play");

        second.AwaitLogin();
        var notice = first.Await<LoggedInFromAnotherDeviceMenu>();
        Assert.Single(server.accounts.all);

        var other = CreateAccount();
        second.Do(() => second.globalContext.localAccountController.ChangeAccount(server.accounts.IssueLoginToken(other), other.publicId, Age.Adult));
        first.Click(notice.continueClickRegistrator);
        first.Click("I agree");
        Assert.Same(other, first.AwaitLogin().account);
    }

    [Fact]
    public void TheWelcomeLinksToThePagesOfTheServer()
    {
        var game = Install().Start();
        var agreements = game.Await<EulaMenu>().hyperlinkWidget.GetComponent<Text>()!;
        var area = agreements.rect.worldRect;
        var places = from x in Enumerable.Range(0, 50) from y in Enumerable.Range(0, 6) select area.min + area.size * new Vector2(x / 50f, y / 6f);

        foreach (var link in agreements.links.ToList())
            game.Click(game.Do(() => places.First(place => agreements.FindLink(place)?.id == link.id)));

        Assert.Equal(2, game.openedAddresses.Distinct().Count());
        Assert.All(game.openedAddresses, address => Assert.NotEmpty(server.web.Serve(new("GET", new Uri(address).AbsolutePath, [], null!)).body));
    }

    [Theory]
    [InlineData("Linux", Local)]
    [InlineData(Device.Android, Local)]
    [InlineData(Device.Ios, Local)]
    [InlineData(Device.Ios, "Sign in with Apple (local)")]
    public void ASignInBringsTheAccountBackWhenThePreferencesAreLost(string platform, string provider)
    {
        var game = Install();
        game.platformName = platform;
        OpenSignIn(game.Start(), provider);
        if (platform == Device.Ios)
            game.Click("Don't allow");
        game.Await<SignInSheet>();
        game.Wait(10);
        game.Type("Marlowe");
        game.Click("Add profile");
        game.Click("No, thanks");
        var first = game.AwaitLogin().account;
        Assert.Equal("Marlowe", game.player.nicknameModel.nickname);
        game.OnServer(account => account.Get<Gems>().Set(77));

        File.Delete(Path.Combine(game.Quit().dataFolder, Platform.PreferencesFile));
        OpenSignIn(game.Start(), provider);
        game.Await<SignInSheet>();
        game.Wait(1);
        game.Picture("profiles");
        game.Click("Marlowe");
        game.Click("No, thanks");

        Assert.Equal(77, game.AwaitLogin().player.hardCurrencyModel.amount);
        Assert.Same(first, game.account);
    }

    [Fact]
    public void ACancelledSignInLeavesItsMenuAndAForgedOneIsRefused()
    {
        var game = Install();
        // a key that the server has never seen
        File.Delete(Path.Combine(game.dataFolder, "sign-in.key"));
        OpenSignIn(game.Start(), Local);
        game.Click("Cancel");
        game.Wait(1);
        game.Picture("sign-in menu");
        Assert.Null(game.Find<SignInSheet>());
        game.Click<AuthorizationTypeSelectionMenu>(menu => menu.closeClickRegistrator);
        game.AwaitGone<AuthorizationTypeSelectionMenu>();

        game.Click("Sign in");
        game.Click(Local);
        game.Await<SignInSheet>();
        game.Type("Mallory");
        game.Click("Add profile");

        game.Click<Client.Ui.Error.CrashMenu>(menu => menu.continueClickRegistrator);
        game.Await<EulaMenu>();
        Assert.Empty(server.accounts.all);
    }

    [Theory]
    [InlineData("Linux", true, false)]
    [InlineData(Device.Android, true, true)]
    [InlineData(Device.Ios, true, true)]
    [InlineData(Device.Android, false, false)]
    [InlineData(Device.Ios, false, false)]
    public void OnlyAnAdultIsAskedForConsentOnceAndOnlyAnAdultsPhoneGivesItsId(string platform, bool isAdult, bool hasId)
    {
        var game = Install();
        game.platformName = platform;
        game.Start().ChooseAge(isAdult);
        game.Click("Play");
        if (isAdult && platform == Device.Ios)
        {
            game.Await<AttPrecedeMenu>();
            game.Picture("before tracking");
            game.Click("Continue");
        }
        if (platform == Device.Ios)
        {
            game.Await<TrackingSheet>();
            game.Wait(1);
            game.Picture("tracking");
            game.Click("Allow");
        }
        if (isAdult)
        {
            game.Await<ConsentSheet>();
            game.Wait(1);
            game.Picture("consent");
            game.Click("I agree");
        }
        game.AwaitLogin().Quit().Start().AwaitLogin().Wait(2);

        Assert.Equal(hasId, game.OnServer(account => account.Get<Sessions>().state.lastClient!.advertisingId != null));
        Assert.Equal(isAdult, game.globalContext.adMerraService.rewardedAdUnit.model.canShow);
    }

    [Fact]
    public void AClientNewerThanTheMainServerRegistersWithTheReviewServer()
    {
        var game = Install();
        using var older = new Server(server.options with { dataFolder = game.dataFolder, port = 0, netVersion = 0 });
        game.configure = config => (config.network.playerAuthorizationServerHost, config.network.playerAuthorizationReviewServerHost) = (older.host, server.host);
        game.Start().ChooseAge(isAdult: false);
        game.Click("Play");

        game.Until(() =>
        {
            older.Update();
            return game.isLoggedIn;
        });

        Assert.Single(server.accounts.all);
        Assert.Empty(older.accounts.all);
    }

    [Fact]
    public void TheServerLearnsTheAddressAndTheReferrerThatItAsksFor()
    {
        var game = Play();
        game.Wait(1);

        Assert.Equal("127.0.0.1", game.OnServer(account => account.Get<ClientIp>().state.ip));
        Assert.Equal("Organic", game.OnServer(account => account.Get<InstallReferrer>().state.referrer?["af_status"]));
    }

    [Theory]
    [InlineData("Linux", 1)]
    [InlineData(Device.Ios, 2)]
    [InlineData(Device.Android, 3)]
    public void TheRandomPlayerFindsIn(string platform, int seed)
    {
        var game = Install();
        game.platformName = platform;

        new RandomPlayer(game.Start(), seed).Roam(moves: 60);

        Assert.Single(server.accounts.all);
    }

    private static void Register(Game game)
    {
        game.ChooseAge();
        game.Click("Play");
        game.Click("I agree");
        game.AwaitLogin();
    }

    private static void OpenSignIn(Game game, string provider)
    {
        game.ChooseAge();
        game.Click("Sign in");
        game.Click(provider);
        if (game.engine.device.isIos)
            game.Click<AttPrecedeMenu>(menu => menu.allowClickRegistrator);
    }
}
