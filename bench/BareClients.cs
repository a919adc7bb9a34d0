/*
 * Runs players against a server through the network stack, driven by hand from the calling thread.
 * Await repeats Step until an operation has finished, and Step moves the timer, the connector and
 * the processor before it calls onStep. Register yields a login token, which LogIn trades for a
 * session token and then for a connection. The instance is also the handler that receives the
 * server's pushes, and from these it keeps the latest snapshot.
 */
using System.Buffers;
using System.Diagnostics;
using Common.DataTypes;
using Common.PlayerAuthorization;
using Common.Players;
using Net.Tests;
using Common.Network.Utilities;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Exceptions;
using QuarnMobile.Math.Serialization;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Client;
using QuarnMobile.Network.DgramixAdapter;
using QuarnMobile.Network.Presentation;
using QuarnMobile.Network.Transport;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Processes;
using QuarnMobile.Serialization.Binary;
using QuarnMobile.Serialization.Gzip;
using Network = Client.Services.Network.Network;
using Snapshot = Common.GameplayProtocols.Player.ClientInitializer.ServerContext;

/// <summary>Players without a game around them, on the real clock. They drop every push but the snapshot.</summary>
internal sealed class BareClients : IDisposable, IRpcHandler, IExceptionHandler, IExceptionLogger
{
    private static readonly TimeSpan _patience = TimeSpan.FromSeconds(30);

    private readonly ProcessorDriver _driver = new();
    private readonly ManualTimer _timer = new();
    private readonly Stopwatch _clock = Stopwatch.StartNew();
    private readonly Connector _connector;
    private readonly Network _network;
    private readonly ServerAddress _address;

    public BareClients(Host host)
    {
        var processor = new ParallelProcessor(_driver, null);
        var ticks = new NetworkClock(processor, this);
        var timer = new NetworkTimer(_timer);
        var serializer = new Serializer(null, new ExceptionInfoBinarySerializer(), new MultiplierSerializer());
        serializer.LoadTypeHashes();
        _address = new ServerAddress(host.name, host.port);
        _connector = new Connector(new Context(ticks, timer, new OrvexCompressor(1024), this, ArrayPool<byte>.Create(), 1));
        _network = new Network(new RpcClient(_connector, processor, new ConnectionContext(ticks, timer, new(), serializer, this)), _patience, _patience);
    }

    /// <summary>For a server in this process.</summary>
    public Action? onStep { get; init; }

    /// <summary>Of the last login.</summary>
    public Snapshot snapshot { get; private set; } = null!;

    /// <summary>
    /// Found by reflection when the instance is created, not at each read. A protocol without a
    /// nested IReceiver adds nothing.
    /// </summary>
    public IEnumerable<uint> methodHashes { get; } =
    [
        .. from protocol in typeof(Snapshot).Assembly.GetTypes()
           where protocol.IsInterface && protocol.Name.EndsWith("Client") && protocol.FullName!.StartsWith("Common.GameplayProtocols.Player.")
           from push in protocol.GetNestedType("IReceiver")?.GetMethods() ?? []
           select NetworkHelpers.GetMethodHash(protocol, push.Name)
    ];

    /// <summary>
    /// Each read makes a new requester. It goes to the server's own address even when LogIn is
    /// given another line, which only the later connection uses.
    /// </summary>
    private IRequest.ICaller authorization => _network.CreateRequester<IRequest.ICaller>(_address);

    /// <returns>The login token.</returns>
    public string Register() =>
        Await(authorization.ProvideAccountAndLogin(new() { platform = "Unknown", bundleVersion = "1.0", publicPlayerId = Guid.NewGuid().ToString(), age = Age.Adult })).result.account.loginToken;

    /// <param name="line">Where the player connects, if not at the server itself.</param>
    public IRpcConnection LogIn(string loginToken, ServerAddress? line = null) => Await(_network.CreateConnector<IConnection.IInitiator>(line ?? _address, [this]).Connect(
        Await(authorization.Login(loginToken)).result.sessionToken,
        new() { bundleVersion = "1.0", deviceModel = "", deviceOs = "", deviceId = "bench", language = "English" })).connection;

    /// <summary>
    /// Hands back the same operation once it has succeeded, so that callers can read its result or
    /// connection in one expression; a failed one throws its own exception here.
    /// </summary>
    public T Await<T>(T call) where T : IAsyncOperation
    {
        while (!call.isFinished)
            Step();
        return call.isFailed ? throw call.exception! : call;
    }

    public void Step()
    {
        // Advances by the gap to the real clock, not by a fixed step, so slow steps don't add up
        // to a lag: with 2.50 s elapsed and a timestamp of 2.48 s the timer moves 0.02 s.
        _timer.Advance((_clock.Elapsed - _timer.timestamp).TotalSeconds);
        _connector.Update();
        _driver.Update();
        // A server in the same process gets its turn here. Without it, Await would wait for an
        // answer that the blocked thread never lets the server give.
        onStep?.Invoke();
    }

    public void Dispose() => _connector.Deinitialize();

    string IEndpoint.GetMethodName(uint hash) => $"{hash}";

    IAsyncOperation IRpcHandler.ExecuteVoidMethod(uint methodNameHash, object?[] args)
    {
        // Recognised by its shape alone, a single argument of the snapshot type; the method hash
        // isn't looked at. Other pushes leave the earlier snapshot in place.
        snapshot = args is [Snapshot taken] ? taken : snapshot;
        // Already finished when it is returned, so a dropped push counts as carried out.
        var done = new AsyncOperation();
        done.SetFinished();
        return done;
    }

    IAsyncOperation<object?> IRpcHandler.ExecuteMethodWithResult(uint methodNameHash, object?[] args) => throw new MethodForbiddenException(methodNameHash);

    void IRpcHandler.ExecuteSyncVoidMethod(uint methodNameHash, object?[] args) => throw new MethodForbiddenException(methodNameHash);

    void IExceptionHandler.OnException(Exception exception) => Console.Error.WriteLine(exception);

    void IExceptionLogger.Log(Exception exception) => Console.Error.WriteLine(exception);
}
