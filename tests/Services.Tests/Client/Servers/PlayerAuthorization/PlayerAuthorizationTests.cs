using Client.Servers.PlayerAuthorization;
using Common.DataTypes;
using Common.PlayerAuthorization;
using Net.Tests;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Utilities;
using Services.Tests.Client.LocalAccount;
using Services.Tests.Http;

namespace Services.Tests.Client.Servers.PlayerAuthorization;

using PlayerAuthorization = global::Client.Servers.PlayerAuthorization.PlayerAuthorization;

public sealed class PlayerAuthorizationTests : IDisposable
{
    private readonly Loopback _loopback = new();
    private readonly FakeLocalAccount _account = new() { loginToken = "token", publicPlayerId = "BOB", age = Age.Child };
    private readonly FakeHttpClient _httpClient = new();
    private readonly AuthorizationServer _server;
    private readonly PlayerAuthorization _authorization;

    public PlayerAuthorizationTests()
    {
        _server = new AuthorizationServer(_loopback.processor);
        _loopback.Serve(requestHandler: _server);
        _authorization = Create(new Host("localhost", (ushort)_loopback.listener.port));
    }

    public void Dispose() => _loopback.Dispose();

    public static TheoryData<Exception?, string?, string?> loginAnswers => new()
    {
        { null, "token", "BOB" },
        { new LoginTokenNotFoundException(), null, null },
        { new ProfileAnonymizedException(), null, null },
        { new LoginDisabledException(), "token", "BOB" },
        { new AccountRedirectionException { loginToken = "other token", publicPlayerId = "OTHER", age = Age.Adult }, "other token", "OTHER" }
    };

    [Theory]
    [MemberData(nameof(loginAnswers))]
    public void TheAccountFollowsTheAnswerToALogin(Exception? refusal, string? loginToken, string? publicPlayerId)
    {
        _server.refusal = refusal;
        var login = Finish(_authorization.Login());
        Assert.Equal(refusal?.GetType(), login.exception?.GetType());
        Assert.Equal((loginToken, publicPlayerId), (_account.loginToken, _account.publicPlayerId));
        if (refusal == null)
            Assert.Equal(("session of token", new Host("players", 1)), (login.result.sessionToken, login.result.host));
    }

    [Fact]
    public void ANewAccountKeepsTheDevicesId()
    {
        Assert.Equal("first session", Finish(_authorization.RegisterNative()).result.sessionToken);
        Assert.Equal(("new token", "BOB", Age.Child), (_account.loginToken, _account.publicPlayerId, _account.age));
        Assert.Equal(("Unknown", "BOB", "1.2", 3, Age.Child), (_server.received!.platform, _server.received.publicPlayerId,
            _server.received.bundleVersion, _server.received.buildNumber, _server.received.age));

        _server.refusal = new WrongAccountCreationInfoException();
        Assert.IsType<WrongAccountCreationInfoException>(Finish(_authorization.RegisterNative()).exception);
        Assert.False(_account.isRegistered);
    }

    [Fact]
    public void AKnownPlayersAccountReplacesTheDevices()
    {
        foreach (var register in new[] { _authorization.RegisterFacebookOAuth, _authorization.RegisterFacebookOpenId, _authorization.RegisterSignInWithApple })
        {
            _account.Clear();
            Assert.False(Finish(register("ann", "secret")).isFailed);
            Assert.Equal(("ann's token", "ANN", Age.Adult), (_account.loginToken, _account.publicPlayerId, _account.age));
        }
        _account.Clear();
        var change = _authorization.GetPlayerAccountByNickname("Ann");
        _loopback.RunUntil(() => change.isFinished);
        Assert.Equal("ann's token", _account.loginToken);
    }

    [Theory]
    [InlineData(true, typeof(ServerUnreachableException))]
    [InlineData(false, typeof(InternetCheckFailedException))]
    public void AnUnreachableServerIsToldFromAMissingConnection(bool hasInternet, Type failure)
    {
        var login = Create(new Host("localhost", 9)).Login();
        _loopback.RunUntil(() => _loopback.connector.clientsCount == 1);
        _loopback.timer.Advance(10);
        _loopback.RunUntil(() => _httpClient.requests.Count == 1);
        if (hasInternet)
            _httpClient.requests[0].SetResult(new(null, new Dictionary<string, IEnumerable<string>>(), 200));
        else
            _httpClient.requests[0].SetException(new Exception());
        Assert.IsType(failure, Finish(login).exception);
        Assert.True(_account.isRegistered);
    }

    private PlayerAuthorization Create(Host host) => new(
        _loopback.processor,
        _loopback.CreateNetwork(),
        host,
        _account,
        _account,
        new AccountCreationInfoFactory(new Orvex.Device(), "1.2", 3, TimeProvider.System, _account),
        new InternetConnectionChecker(_loopback.processor, _httpClient, "internet:80", TimeSpan.FromSeconds(1)));

    private T Finish<T>(T operation) where T : IAsyncOperation
    {
        _loopback.RunUntil(() => operation.isFinished);
        return operation;
    }
}
