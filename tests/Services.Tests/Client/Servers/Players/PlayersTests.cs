using Client.Misc;
using Client.Servers.Players;
using Client.Services.Analytics;
using Client.Services.ConnectionMonitor;
using Client.Services.LastExceptionRepository;
using Common.GameplayProtocols.Player.ClientInitializer;
using Common.Players;
using Net.Tests;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Platform.Restart;
using QuarnMobile.Processes;
using Services.Tests.Client.LocalAccount;
using Services.Tests.Http;

namespace Services.Tests.Client.Servers.Players;

using DisconnectCodes = IConnection.DisconnectCodes;

public sealed class PlayersTests
    : IDisposable, IPlayerFactory<IShop.ISender>, ILogger, ILastExceptionRepository, IController, IRpcSenderInitializer
{
    private static readonly ClientInfo _clientInfo = new() { bundleVersion = "1.2", deviceId = "id", deviceModel = "model", deviceOs = "os", language = "English" };

    private readonly Loopback _loopback = new();
    private readonly PlayersServer _server;
    private readonly Players<IShop.ISender> _players;
    private readonly ConnectionsMonitor _monitor;
    private readonly List<string> _events = [];
    private readonly List<string?> _log = [];
    private Exception? _lastException;
    private Exception? _creationFailure;

    public PlayersTests()
    {
        _server = new PlayersServer(_loopback.processor);
        _loopback.Serve(_server);
        _monitor = new ConnectionsMonitor(_loopback.processor, _loopback.timer, new Config(TimeSpan.FromSeconds(7), TimeSpan.FromSeconds(5), TimeSpan.FromSeconds(1)));
        var context = new Context(
            _loopback.processor,
            new SerialProcessor(_loopback.driver, null),
            _loopback.CreateNetwork(),
            _loopback.timer,
            TimeProvider.System,
            this,
            this,
            this,
            new FakeLocalAccount { publicPlayerId = "BOB" },
            _monitor,
            this,
            new InternetConnectionChecker(_loopback.processor, new FakeHttpClient(), "internet:80", TimeSpan.FromSeconds(1)),
            playerContextAwaitingTimeout: TimeSpan.FromSeconds(20));
        _players = new Players<IShop.ISender>(context, this);
    }

    public bool hasLastException => _lastException != null;
    public bool isCurrentSessionException => hasLastException;

    public void Dispose() => _loopback.Dispose();

    [Fact]
    public void APlayerIsBuiltFromTheServersFirstCall()
    {
        var player = Connect(newPlayerInfo: new NewPlayerInfo { installReferrer = new() { ["from"] = "friend" } });
        Assert.NotNull(player.result);
        Assert.Equal("friend", _server.newPlayerInfo!.installReferrer!["from"]);
        Assert.Equal(["player", "analytics"], _events);
        _loopback.timer.Advance(1);
        _loopback.RunUntil(() => _monitor.allConnected);

        _players.Deinitialize();
        _players.Deinitialize();
        Assert.Equal(["player", "analytics", "no analytics", "no player"], _events);
        AssertServerSees(DisconnectCodes.NoError);
    }

    [Fact]
    public void AFailedConnectLeavesNothingBehind()
    {
        Assert.IsType<SessionTokenNotFoundException>(Connect("wrong").exception);

        _server.sendsState = false;
        var operation = Start();
        _loopback.RunUntil(() => _log.Contains("Player connected"));
        _loopback.timer.Advance(20);
        _loopback.RunUntil(() => operation.isFinished);
        Assert.IsType<InitializationTimeoutException>(operation.exception);

        _server.sendsState = true;
        _creationFailure = new Exception("bad state");
        Assert.Same(_creationFailure, Connect().exception);

        _loopback.RunUntil(() => _loopback.connector.clientsCount == 0);
        Assert.Empty(_events);
    }

    [Fact]
    public void TheServersGoodbyeStartsTheGameAnew()
    {
        Connect();
        _server.connection.Disconnect(DisconnectCodes.LogInFromAnotherDevice);
        _loopback.RunUntil(() => _events.Contains("restart"));
        Assert.Equal(["player", "analytics", "no analytics", "no player", "restart"], _events);
        Assert.IsType<DisconnectCodes.LogInFromAnotherDeviceDisconnectException>(_lastException);
    }

    [Fact]
    public void OnlyARefusalLeavesTheSessionAlone()
    {
        var shop = Connect().result;
        var refused = shop.Buy(breaksRules: false);
        _loopback.RunUntil(() => refused.isFinished);
        Assert.IsType<SoldOutException>(refused.exception);
        Assert.Null(_lastException);

        shop.Buy(breaksRules: true);
        _loopback.RunUntil(() => _events.Contains("restart"));
        var details = (Dictionary<string, object?>)Assert.IsType<CheatedException>(_lastException).Data["ConnectionDetails"]!;
        Assert.Equal(["BundleVersion", "DeviceId", "DeviceModel", "DeviceOs", "IsPc", "PublicPlayerId"], details.Keys);
        AssertServerSees(DisconnectCodes.InternalError);
    }

    IShop.ISender IPlayerFactory<IShop.ISender>.Create(IRpcConnection connection, IProcessor rpcsProcessor, ServerContext serverContext)
    {
        if (_creationFailure != null)
            throw _creationFailure;
        _events.Add("player");
        return connection.GetSender<IShop.ISender>();
    }

    void IPlayerFactory<IShop.ISender>.Deinitialize(IShop.ISender player) => _events.Add("no player");

    void ILogger.Log(Severity severity, LogData logData) => _log.Add(logData.message);

    void ILastExceptionRepository.Set(DateTime utc, Exception exception) => _lastException = exception;

    void IController.Request() => _events.Add("restart");

    void IRpcSenderInitializer.SetPlayerConnection(IRpcConnection rpcConnection) => _events.Add("analytics");

    void IRpcSenderInitializer.RemovePlayerConnection() => _events.Add("no analytics");

    private IAsyncOperation<IShop.ISender> Start(string token = "token", NewPlayerInfo? newPlayerInfo = null) =>
        _players.Connect(new Host("localhost", (ushort)_loopback.listener.port), token, _clientInfo, newPlayerInfo);

    private IAsyncOperation<IShop.ISender> Connect(string token = "token", NewPlayerInfo? newPlayerInfo = null)
    {
        var operation = Start(token, newPlayerInfo);
        _loopback.RunUntil(() => operation.isFinished);
        return operation;
    }

    private void AssertServerSees(DisconnectCodes.Code code)
    {
        _loopback.RunUntil(() => _server.connection.disconnectData != null);
        Assert.Equal(code.value, Assert.IsType<DisconnectWithCode>(_server.connection.disconnectData).code);
    }
}
