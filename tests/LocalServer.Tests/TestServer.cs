/*
 * Runs a server and the client side of the network in one process and moves both by hand. Each
 * step advances the test clock by one frame, then updates the connector, the client's processor
 * and the server; waiting for a time, a condition or a call comes down to such steps. The instance
 * is also the logger and exception handler it hands to both sides, and gathers what they report in
 * errors. Disposing fails the test if any are left, so a test that expects errors has to clear
 * them.
 */
using System.Buffers;
using Common.DataTypes;
using Common.PlayerAuthorization;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Exceptions;
using QuarnMobile.Math.Serialization;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Client;
using QuarnMobile.Network.DgramixAdapter;
using QuarnMobile.Network.Transport;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Processes;
using QuarnMobile.Serialization.Binary;
using QuarnMobile.Serialization.Gzip;
using Network = Client.Services.Network.Network;

namespace LocalServer.Tests;

/// <summary>A real server on a folder and a clock of its own, and the way to it over real datagrams.</summary>
public sealed class TestServer : IDisposable, ILogger, IExceptionHandler, IExceptionLogger
{
    private static readonly TimeSpan _frame = TimeSpan.FromMilliseconds(50);
    private static readonly TimeSpan _patience = TimeSpan.FromSeconds(20);

    private readonly ProcessorDriver _driver = new();
    private readonly ServerOptions _options;
    private readonly Connector _connector;
    /// <summary>
    /// Names follow the order of joining: player1, player2 and so on. Tests rely on this in their
    /// commands and SQL.
    /// </summary>
    private int _registered;

    public TestServer(bool allowsCheats = false, params Type[] extraTypes)
    {
        // Folder, clock and the list of errors are set by initialisers, which run before this
        // body, so they are ready to be handed over. The fixed seed gives each run the same random
        // numbers.
        _options = new ServerOptions(folder, clock, new Random(1), this) { allowsCheats = allowsCheats, extraTypes = [.. extraTypes, typeof(NoOnboarding)] };
        server = new Server(_options);

        var processor = new ParallelProcessor(_driver, null);
        var ticks = new NetworkClock(processor, this);
        var serializer = new Serializer(null, new ExceptionInfoBinarySerializer(), new MultiplierSerializer());
        serializer.LoadTypeHashes();
        _connector = new Connector(new Context(ticks, server.timer, new OrvexCompressor(1024), this, ArrayPool<byte>.Create(), _options.netVersion));
        network = new Network(new RpcClient(_connector, processor, new ConnectionContext(ticks, server.timer, new(), serializer, this)), _patience, _patience);
    }

    public string folder { get; } = Directory.CreateTempSubdirectory("lamplight-").FullName;
    public TestClock clock { get; } = new();
    public Server server { get; private set; }
    public Network network { get; }

    /// <summary>What either side has logged as an error. Any that is left fails the test.</summary>
    public List<string> errors { get; } = [];

    /// <summary>
    /// Made anew on each reading, because Restart puts another server in place, whose port may
    /// differ.
    /// </summary>
    public ServerAddress address => new(server.host.name, server.host.port);
    public IRequest.ICaller authorization => network.CreateRequester<IRequest.ICaller>(address);

    public static AccountCreationInfo Describe(string? publicId) =>
        new() { platform = "Unknown", bundleVersion = "1.0", publicPlayerId = publicId, age = Age.Adult };

    /// <summary>Registers a new player and connects.</summary>
    public TestPlayer Join()
    {
        var publicId = $"player{++_registered}";
        var player = new TestPlayer(this, publicId, Await(authorization.ProvideAccountAndLogin(Describe(publicId))).account.loginToken);
        player.LogIn();
        return player;
    }

    /// <summary>All that wasn't stored is lost.</summary>
    public void Restart()
    {
        server.Dispose();
        // The same options again, so the new server works on the folder, clock and random
        // generator of the one before.
        server = new Server(_options);
    }

    public string Command(string line) => server.Get<Commands>().Execute(line);

    /// <summary>Moves the date, and waits until the server has caught up.</summary>
    public void Jump(TimeSpan time)
    {
        clock.Jump(time);
        Wait(1.5);
    }

    public void Wait(double seconds)
    {
        // Part of a frame counts as a whole one: 0.12 seconds take three steps, and zero or less
        // takes none.
        for (var left = TimeSpan.FromSeconds(seconds); left > TimeSpan.Zero; left -= _frame)
            Step();
    }

    public void WaitUntil(Func<bool> condition)
    {
        // Twenty seconds at 50 ms a frame allow 400 steps. The condition is looked at once more
        // after the last, and only then does the wait fail.
        for (var left = _patience; !condition(); left -= _frame)
        {
            Assert.True(left > TimeSpan.Zero, "It never came to that");
            Step();
        }
    }

    /// <summary>Throws what the call failed with.</summary>
    public void Await(IAsyncOperation call)
    {
        WaitUntil(() => call.isFinished);
        if (call.isFailed)
            throw call.exception!;
    }

    public T Await<T>(IAsyncOperation<T> call)
    {
        // The cast picks the overload without a result; without it this method would call itself
        // endlessly.
        Await((IAsyncOperation)call);
        return call.result;
    }

    public void Dispose()
    {
        // The server has to close its files before the folder is deleted. The errors are checked
        // last, so that a failing check still leaves nothing running and no folder behind.
        _connector.Deinitialize();
        server.Dispose();
        Directory.Delete(folder, recursive: true);
        Assert.True(errors.Count == 0, string.Join("\n\n", errors));
    }

    /// <summary>
    /// Lower severities are dropped, while the two exception methods below keep whatever they are
    /// given.
    /// </summary>
    void ILogger.Log(Severity severity, LogData logData)
    {
        if (severity == Severity.Error)
            errors.Add(LogFormatter.FormatLogData(logData, needTime: false));
    }

    void IExceptionHandler.OnException(Exception exception) => errors.Add(exception.ToString());

    void IExceptionLogger.Log(Exception exception) => errors.Add(exception.ToString());

    private void Step()
    {
        // The clock goes first, so that the three updates of a frame see its new time.
        clock.Advance(_frame);
        _connector.Update();
        _driver.Update();
        server.Update();
    }
}
