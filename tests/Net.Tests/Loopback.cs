/*
 * Sets up a complete client and server in the calling thread, joined by real sockets on the
 * loopback address. Each Step updates the connector, the listener and the processor's driver, and
 * then moves the manual timer on; RunUntil repeats this until a condition holds. Connect gives a
 * bare pair of transport clients, while Serve and CreateNetwork add the RPC layer on top.
 * Exceptions that reach the handler or the logger gather in one list.
 */
using System.Buffers;
using System.Diagnostics;
using System.Net;
using System.Threading;
using Common.Network.Utilities;
using QuarnMobile.Exceptions;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Client;
using QuarnMobile.Network.Application.Server;
using QuarnMobile.Network.DgramixAdapter;
using QuarnMobile.Network.Transport;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Processes;
using QuarnMobile.Serialization.Binary;
using QuarnMobile.Serialization.Gzip;

namespace Net.Tests;

/// <summary>A client and a server in one thread, with real datagrams between them and a clock of their own.</summary>
public sealed class Loopback : IDisposable, IExceptionHandler, IExceptionLogger
{
    /// <summary>
    /// Measured in real time by a Stopwatch, not by the manual timer, so a test that moves the
    /// clock far ahead doesn't use it up.
    /// </summary>
    private static readonly TimeSpan _patience = TimeSpan.FromSeconds(30);

    private readonly NetworkClock _clock;

    public Loopback(Action<QuarnMobile.Network.Application.Settings>? change = null, int clientVersion = 7, int maxConnections = 100)
    {
        var settings = new QuarnMobile.Network.Application.Settings();
        // Runs before the context and the listener are built, so both get the changed settings.
        change?.Invoke(settings);
        processor = new ParallelProcessor(driver, null);
        _clock = new NetworkClock(processor, this);
        var networkTimer = new NetworkTimer(timer);
        var serializer = new Serializer(null, new ExceptionInfoBinarySerializer());
        serializer.LoadTypeHashes();

        context = new ConnectionContext(_clock, networkTimer, settings, serializer, this);
        var transport = new Context(_clock, networkTimer, new OrvexCompressor(1024), this, ArrayPool<byte>.Create(), netVersion: 7);
        // Port 0 lets the system pick a free port, which serverAddress then reads back from the
        // listener. Fixtures can so run side by side.
        listener = new Listener(transport, settings.transportSettings, maxConnections, portToListen: 0, IPAddress.Loopback);
        // The copy differs only in its version, so client and server share the clock, the timer,
        // the compressor and the pool even when their versions clash.
        connector = new Connector(transport with { netVersion = clientVersion });
        rpcClient = new RpcClient(connector, processor, context);
    }

    public event Action? onStep;

    /// <summary>
    /// At 0.001 it takes 1000 steps to pass one second of the manual timer.
    /// </summary>
    public double secondsPerStep { get; init; } = 0.001;
    public ManualTimer timer { get; } = new();
    public ProcessorDriver driver { get; } = new();
    public ParallelProcessor processor { get; }
    public ConnectionContext context { get; }
    public Listener listener { get; }
    public Connector connector { get; }
    public RpcClient rpcClient { get; }
    public ServerAddress serverAddress => new("127.0.0.1", (ushort)listener.port);

    /// <summary>What nobody else handled.</summary>
    public List<Exception> exceptions { get; } = [];

    public Client.Services.Network.Network CreateNetwork() => new(rpcClient, TimeSpan.FromSeconds(10), TimeSpan.FromSeconds(10));

    public void Serve(IConnectionHandler? connectionHandler = null, IRequestHandler? requestHandler = null) =>
        _ = new RpcServer(listener, context, connectionHandler, requestHandler);

    /// <summary>
    /// Waits for both ends, since the client may be connected before the listener has one to hand
    /// over, or the other way round.
    /// </summary>
    public (IClient client, IClient accepted) Connect()
    {
        var client = connector.Connect(serverAddress, context.settings.transportSettings);
        RunUntil(() => listener.hasNewlyConnectedClients && client.stateMachine.state == ClientState.Connected);
        return (client, listener.PopClient());
    }

    public void Step()
    {
        connector.Update();
        listener.Update();
        driver.Update();
        timer.Advance(secondsPerStep);
        // Comes last, so a subscriber sees the state after both sides and the clock have moved.
        onStep?.Invoke();
    }

    public void RunUntil(Func<bool> condition)
    {
        var watch = Stopwatch.StartNew();
        // The condition is tested before the first step, so nothing moves if it already holds.
        while (!condition())
        {
            if (watch.Elapsed > _patience)
                throw new TimeoutException($"It never came to that. {string.Join('\n', exceptions)}");
            Step();
            // The datagrams are real and need real time to arrive, however the manual timer
            // stands.
            Thread.Sleep(1);
        }
    }

    public void Dispose()
    {
        // Both ends are shut down before the clock they share.
        connector.Deinitialize();
        listener.Deinitialize();
        _clock.Deinitialize();
    }

    void IExceptionHandler.OnException(Exception exception) => exceptions.Add(exception);

    /// <summary>
    /// Handled and logged exceptions land in the same list, and RunUntil prints them when it gives
    /// up, which often tells why a test hangs.
    /// </summary>
    void IExceptionLogger.Log(Exception exception) => exceptions.Add(exception);
}
