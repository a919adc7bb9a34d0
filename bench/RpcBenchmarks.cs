/*
 * Measures remote calls over a loopback connection in three ways: many calls in flight, many
 * pushes in one batch, and one call at a time. Connect sets up the server, logs a player in and
 * takes a sender for each direction. Nothing is answered unless the loopback is stepped, which
 * Finish does until the awaited operation is done.
 */
using BenchmarkDotNet.Attributes;
using Net.Tests;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using Sample;

/// <summary>Calls over one connection; client and server share this thread and the machine.</summary>
[MemoryDiagnoser]
public class RpcBenchmarks
{
    private const int Calls = 1000;

    private readonly Loopback _loopback = new() { secondsPerStep = 0 };
    private readonly IAsyncOperation[] _pending = new IAsyncOperation[Calls];
    private Server _server = null!;
    private IServer.ISender _sender = null!;
    private IClient.ISender _pushes = null!;

    [GlobalSetup]
    public void Connect()
    {
        _server = new Server(_loopback.processor);
        _loopback.Serve(_server);
        var connecting = _loopback.CreateNetwork()
            .CreateConnector<IConnection.IInitiator>(_loopback.serverAddress, [new Player(_loopback.processor)])
            .Connect("token");
        // Both senders below come from the connection that this waits for.
        _loopback.RunUntil(() => connecting.isFinished);
        _sender = connecting.connection.GetSender<IServer.ISender>();
        _pushes = _server.connection.GetSender<IClient.ISender>();
    }

    [GlobalCleanup]
    public void Disconnect() => _loopback.Dispose();

    [Benchmark(OperationsPerInvoke = Calls)]
    public void CallsWithAResult()
    {
        for (var i = 0; i < Calls; i++)
            _pending[i] = _sender.Add(i, i);
        // Waits on the last call alone, so the calls overlap instead of each costing a round trip
        // of its own.
        Finish(_pending[^1]);
    }

    [Benchmark(OperationsPerInvoke = Calls)]
    public void PushesInABatch()
    {
        var batch = new RpcBatch();
        for (var i = 0; i < Calls; i++)
            _pushes.AddPoints(batch, i);
        var sent = _server.connection.SendBatch(batch);
        Finish(sent);
    }

    /// <summary>
    /// Here each call waits for its answer before the next begins, so the figure is a full round
    /// trip.
    /// </summary>
    [Benchmark]
    public void OneCallAtATime() => Finish(_sender.Add(1, 2));

    /// <summary>
    /// Throws on failure, so that a call that fails early can't pass for a fast one.
    /// </summary>
    private void Finish(IAsyncOperation operation)
    {
        while (!operation.isFinished)
            _loopback.Step();
        if (operation.isFailed)
            throw operation.exception!;
    }
}
