using System.Buffers;
using System.Collections;
using System.Net;
using QuarnMobile.Exceptions;
using QuarnMobile.Math.Serialization;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Server;
using QuarnMobile.Network.DgramixAdapter;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Processes;
using QuarnMobile.Serialization.Binary;
using QuarnMobile.Serialization.Gzip;

namespace LocalServer;

/// <summary>The server's ports, all on loopback, and the processes that serve them.</summary>
public sealed class ServerNetwork : IDisposable, IExceptionHandler, IExceptionLogger, IDefaultExceptionHandler
{
    private const int MaxConnections = 256;
    private const int CompressorBufferSize = 4096;

    /// <summary>Some milliseconds of work, so that nobody waits long for a player who asks much.</summary>
    private const int CallsPerTurn = 4;

    private readonly ProcessorDriver _driver = new();
    private readonly List<Listener> _listeners = [];
    private readonly Serializer _serializer = new(null, new ExceptionInfoBinarySerializer(), new MultiplierSerializer());
    private readonly Action<Exception> _report;
    private readonly ConnectionContext _connections;
    private readonly Context _transport;

    internal ServerNetwork(TimeProvider clock, int netVersion, Action<Exception> report)
    {
        _report = report;
        _serializer.LoadTypeHashes();
        processor = CreateProcessor();
        timer = new Timer(clock);
        var ticks = new NetworkClock(processor, this);
        _connections = new ConnectionContext(ticks, timer, new Settings { callsPerTurn = CallsPerTurn }, _serializer, this);
        _transport = new Context(ticks, timer, new OrvexCompressor(CompressorBufferSize), this, ArrayPool<byte>.Create(), netVersion);
    }

    public IProcessor processor { get; }
    public ITimer timer { get; }

    /// <summary>For processes that end together.</summary>
    public ParallelProcessor CreateProcessor() => new(_driver, this);

    public Host Listen(IConnectionHandler connectionHandler, IRequestHandler? requestHandler = null, ushort port = 0,
        QuarnMobile.Network.Transport.Settings? transport = null)
    {
        var listener = new Listener(_transport, transport ?? _connections.settings.transportSettings, MaxConnections, port, IPAddress.Loopback);
        _listeners.Add(listener);
        new RpcServer(listener, _connections, connectionHandler, requestHandler).onRpcException += _report;
        return new Host(IPAddress.Loopback.ToString(), (ushort)listener.port);
    }

    public void Dispose()
    {
        _listeners.ForEach(listener => listener.Deinitialize());
        _listeners.Clear();
    }

    void IExceptionHandler.OnException(Exception exception) => _report(exception);

    void IExceptionLogger.Log(Exception exception) => _report(exception);

    void IDefaultExceptionHandler.OnException(Exception exception) => _report(exception);

    internal void Update()
    {
        _listeners.ForEach(listener => listener.Update());
        _driver.Update();
    }

    /// <summary>The value as the other side would read it now.</summary>
    internal T Copy<T>(T value)
    {
        using var stream = new MemoryStream();
        _serializer.WriteObject(value, new BinaryWriter(stream));
        stream.Position = 0;
        return (T)_serializer.ReadObject(new BinaryReader(stream))!;
    }

    private sealed class Timer(TimeProvider clock) : ITimer
    {
        private readonly long _start = clock.GetTimestamp();

        public TimeSpan timestamp => clock.GetElapsedTime(_start);

        public IEnumerator Delay(TimeSpan delay) => WaitWhileWithTimeout(() => true, delay);

        public IEnumerator WaitWhileWithTimeout(Func<bool> condition, TimeSpan timeout)
        {
            var end = timestamp + timeout;
            while (condition() && timestamp < end)
                yield return null;
        }
    }
}
