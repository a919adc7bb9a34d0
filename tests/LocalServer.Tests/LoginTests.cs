using Common.DataTypes;
using Common.PlayerAuthorization;
using Common.Players;
using Common.SignIn;
using DisconnectCodes = Common.Players.IConnection.DisconnectCodes;

namespace LocalServer.Tests;

public sealed class LoginTests : IDisposable
{
    private readonly TestServer _test = new();

    public void Dispose() => _test.Dispose();

    [Fact]
    public void AnAccountOutlivesTheServerAndItsTokenIsNotStored()
    {
        var registration = _test.Await(_test.authorization.ProvideAccountAndLogin(TestServer.Describe("ann")));
        var player = new TestPlayer(_test, "ann", registration.account.loginToken);
        Assert.True(registration.playerServerClientInfo.newPlayer);
        Assert.True(Login(player.loginToken).newPlayer);
        Assert.Equal(1, player.Connect(registration.playerServerClientInfo.sessionToken).session.sessionNumber);

        _test.Restart();

        Assert.False(Login(player.loginToken).newPlayer);
        Assert.Equal(2, player.LogIn().session.sessionNumber);
        _test.server.Dispose();
        Assert.DoesNotContain(player.loginToken, File.ReadAllText(Path.Combine(_test.folder, "server.db")));
    }

    [Theory]
    [InlineData("English", "Guest")]
    [InlineData("French", "Invité")]
    public void ANewPlayerIsAGuestInTheirLanguage(string language, string guest)
    {
        var registration = _test.Await(_test.authorization.ProvideAccountAndLogin(TestServer.Describe("ann")));
        var player = new TestPlayer(_test, "ann", registration.account.loginToken) { clientInfo = { language = language } };
        Assert.Matches($@"^{guest}\d{{5}}$", player.LogIn().nickname.nickname);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("player1")]
    public void AnEmptyOrTakenIdIsRefused(string? publicId)
    {
        _test.Join();
        Assert.Throws<WrongAccountCreationInfoException>(() => Register(publicId));
    }

    [Fact]
    public void ALoginIsRefusedForTheFirstReasonThatHolds()
    {
        var (player, other) = (_test.Join(), _test.Join());
        player.OnServer(account => account.Get<Access>().state.isAnonymized = true);
        foreach (var command in new[] { "limit-players 1", "ban player1 Hacks 0:01:00", "redirect player1 player2", "close-logins" })
            Assert.Equal("Done.", _test.Command(command));

        Assert.Throws<LoginDisabledException>(() => Login(""));
        Assert.Throws<LoginDisabledException>(() => Register("ann"));
        _test.Command("open-logins");
        Assert.Throws<EmptyLoginTokenException>(() => Login(""));
        Assert.Throws<LoginTokenNotFoundException>(() => Login("unknown"));
        Assert.Throws<ProfileAnonymizedException>(() => Login(player.loginToken));
        player.OnServer(account => account.Get<Access>().state.isAnonymized = false);

        var redirection = Assert.Throws<AccountRedirectionException>(() => Login(player.loginToken));
        Assert.Equal((other.publicId, Age.Adult), (redirection.publicPlayerId, redirection.age));
        Login(redirection.loginToken);
        _test.Command("redirect player1");

        var ban = Assert.Throws<PlayerBannedException>(() => Login(player.loginToken));
        Assert.Equal(BanReason.Hacks, ban.reason);
        Assert.InRange((ban.expirationUtc - ban.authorizationUtc)!.Value.TotalSeconds, 50, 60);
        _test.Jump(TimeSpan.FromMinutes(1));

        Assert.Throws<PlayersMaxCountReachedException>(() => Login(player.loginToken));
        Assert.Throws<PlayersMaxCountReachedException>(() => Register("ann"));
        _test.Command("limit-players");
        player.LogIn();
        Register("ann");
    }

    [Fact]
    public void AFailureOfTheStorageIsNeverAnUnknownToken()
    {
        var player = _test.Join();
        _test.server.database.Execute($"DROP TABLE login_tokens");

        Assert.Throws<QuarnMobile.Network.Application.UnexpectedException>(() => Login(player.loginToken));

        Assert.DoesNotContain(player.loginToken, Assert.Single(_test.errors));
        _test.errors.Clear();
    }

    [Fact]
    public void ASessionTokenServesOnceForTenMinutesAndNotAfterABan()
    {
        var player = _test.Join();
        var (used, old) = (Login(player.loginToken).sessionToken, Login(player.loginToken).sessionToken);
        player.Connect(used);
        Assert.Throws<SessionTokenNotFoundException>(() => player.Connect(used));
        _test.Wait(600);
        Assert.Throws<SessionTokenNotFoundException>(() => player.Connect(old));

        var beforeBan = Login(player.loginToken).sessionToken;
        _test.Command("ban player1 Refund");
        Assert.Equal(DisconnectCodes.Banned.value, player.AwaitDisconnectCode());
        Assert.Throws<CandidateWasKickedException>(() => player.Connect(beforeBan));
    }

    [Fact]
    public void ASecondLoginEndsTheFirst()
    {
        var first = _test.Join();
        var second = new TestPlayer(_test, first.publicId, first.loginToken);
        second.LogIn();

        Assert.Equal(DisconnectCodes.LogInFromAnotherDevice.value, first.AwaitDisconnectCode());
        second.OnServer(account => account.Get<Gems>().Change(1));
        Assert.Equal(["HardCurrency.Change(1)"], second.TakePushes());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OnlyAServerWithCheatsHandsOutAnAccountByItsName(bool allowsCheats)
    {
        using var test = new TestServer(allowsCheats);
        var player = test.Join();
        player.OnServer(account => account.Get<LocalServer.Features.Nickname>().SetNickname("Marlowe"));

        Assert.Throws<NoAccountByNicknameException>(() => Find(allowsCheats ? "Nobody" : "Marlowe"));
        if (allowsCheats)
            Assert.Equal("player1", test.server.accounts.FindByLoginToken(Find("Marlowe").loginToken)!.publicId);

        ExistingAccount Find(string name) => test.Await(test.authorization.GetAccountByNickname(name));
    }

    [Theory]
    [InlineData("user", 599, 0, true)]
    [InlineData("user", 600, 0, false)]
    [InlineData("user", 600, 3600, false)]
    [InlineData("other", 0, 0, false)]
    public void ASignInTokenServesItsUserForTenMinutesAndCannotBeProlonged(string userId, int age, int prolongedBy, bool isValid)
    {
        var parts = _test.server.signInTokens.Issue(SignInProvider.Apple, "user", "Ann").Split('.');
        parts[2] = $"{long.Parse(parts[2]) + prolongedBy}";
        _test.clock.Jump(TimeSpan.FromSeconds(age));

        Assert.Equal(isValid, _test.server.signInTokens.IsValid(string.Join('.', parts), SignInProvider.Apple, userId));
    }

    [Fact]
    public void ASignInLeadsBackToItsAccount()
    {
        var token = _test.server.signInTokens.Issue(SignInProvider.Facebook, "user", "Ann");
        var first = _test.Await(_test.authorization.ProvideAccountByFacebookOAuthAndLogin(TestServer.Describe("ann"), "user", token));
        var again = _test.Await(_test.authorization.ProvideAccountByFacebookOpenIdAndLogin(TestServer.Describe("new"), "user", token));

        Assert.IsNotType<ExistingAccount>(first.account);
        Assert.Equal("ann", Assert.IsType<ExistingAccount>(again.account).publicPlayerId);
        Assert.All([first, again], info => Assert.Equal("ann", _test.server.accounts.FindByLoginToken(info.account.loginToken)!.publicId));
        Assert.Throws<InvalidCredentialsException>(() =>
            _test.Await(_test.authorization.ProvideAccountBySignInWithAppleAndLogin(TestServer.Describe("new"), "user", token)));
    }

    [Theory]
    [InlineData("Mia", "Mia")]
    [InlineData("Maximilian von Hohenberg", "Maximilian von H")]
    [InlineData("<b>Mum's", "bMums")]
    [InlineData("😀", @"Guest\d+")]
    [InlineData("The Admin", @"Guest\d+")]
    public void ANewAccountTakesOfItsProfilesNameWhatTheRulesAllow(string name, string expected)
    {
        var token = _test.server.signInTokens.Issue(SignInProvider.Apple, "user", name);
        _test.Await(_test.authorization.ProvideAccountBySignInWithAppleAndLogin(TestServer.Describe("player"), "user", token));

        Assert.Matches($"^{expected}$", _test.server.Transact(() => _test.server.accounts.Find("player")!.Get<LocalServer.Features.Nickname>().state.nickname));
    }

    private PlayerServerClientInfo Login(string token) => _test.Await(_test.authorization.Login(token));

    private void Register(string? publicId) => _test.Await(_test.authorization.ProvideAccountAndLogin(TestServer.Describe(publicId)));
}
