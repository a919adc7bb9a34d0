/*
 * Checks remote calls between a connected client and server: results, failures, batches, timeouts
 * and disconnects. xUnit creates the class anew for each test, so each starts with the fresh
 * connection that the constructor sets up. Calls return operations at once, and these progress
 * while Finish or RunUntil steps the loopback. Where a test needs a peer that stays silent or
 * sends chosen bytes, it uses Silent or a ScriptedClient instead of the usual ends.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Client;
using QuarnMobile.Network.Presentation;
using QuarnMobile.Network.Transport;
using Sample;

namespace Net.Tests.Application;

using IClient = Sample.IClient;
using ServedConnection = QuarnMobile.Network.Application.Server.RpcConnection;

public sealed class RpcTests : IDisposable
{
    private readonly Loopback _loopback = new();
    private readonly Server _server;
    private readonly Player _player;
    private readonly IRpcConnection _connection;
    private readonly IServer.ISender _sender;
    /// <summary>
    /// Collects what onRpcException reports for the client's connection, and in one test for a
    /// served connection as well.
    /// </summary>
    private readonly List<Exception> _failedCalls = [];

    public RpcTests()
    {
        _server = new Server(_loopback.processor);
        _player = new Player(_loopback.processor);
        _loopback.Serve(_server);
        var operation = _loopback.CreateNetwork()
            .CreateConnector<IConnection.IInitiator>(_loopback.serverAddress, [_player])
            .Connect("token");
        Finish(operation);
        // Finish also returns after a failure, so this stops a test whose connection was refused
        // before it goes on.
        Assert.Null(operation.exception);
        _connection = operation.connection;
        _connection.onRpcException.Subscribe(_failedCalls.Add);
        _sender = _connection.GetSender<IServer.ISender>();
    }

    public void Dispose() => _loopback.Dispose();

    [Fact]
    public void CallsReturnWhatTheServerAnswers()
    {
        var sum = _sender.Add(1, 2);
        var slowSum = _sender.AddSlowly(3, 4);
        var note = _sender.Note(null);
        var slowNote = _sender.NoteSlowly("a");
        Finish(sum, slowSum, note, slowNote);

        Assert.Equal((3, 7), (sum.result, slowSum.result));
        // The log shows the order of execution: the quick note comes before both halves of the
        // slow one. A null argument arrives as null and is logged as a word.
        Assert.Equal(["null", "a begins", "a ends"], _server.log);
        // The condition is true for whatever is in the list, so this demands an empty list.
        Assert.DoesNotContain(_failedCalls, _ => true);
    }

    [Fact]
    public void FailuresReachTheCaller()
    {
        // Added before the calls so that their exceptions carry it under ConnectionDetails.
        _connection.AddDetail("Device", "tester");
        // Three kinds of failure: a refusal with a reason, an unexpected overflow from
        // int.MaxValue + 1, and an operation whose value was not set.
        var refused = _sender.Add(-5, 0);
        var overflown = _sender.Add(int.MaxValue, 1);
        var unset = _sender.AddSlowly(0, 1);
        Finish(refused, overflown, unset);

        var exception = Assert.IsType<RefusedException>(refused.exception);
        Assert.Equal(("Refused", -5), (exception.Message, exception.reason));
        Assert.Equal("Outgoing", exception.Data["RpcDirection"]);
        Assert.Equal("Sample.IServer.Add", exception.Data["MethodName"]);
        Assert.Equal("(-5, 0)", exception.Data["RpcArgs"]);
        Assert.Equal("tester", ((Dictionary<string, object?>)exception.Data["ConnectionDetails"]!)["Device"]);
        // The type of the server's exception crosses the line as exceptionInfo, inside an
        // UnexpectedException.
        Assert.Equal(typeof(OverflowException), Assert.IsType<UnexpectedException>(overflown.exception).exceptionInfo!.GetExceptionType());
        Assert.Equal("Attempt to get unset value", unset.exception!.Message);
        Assert.Equal(3, _failedCalls.Count);
        // Failed calls must not cost the connection.
        Assert.Equal(RpcConnectionState.Connected, _connection.stateMachine.state);
    }

    [Fact]
    public void UnreliableCallsArriveWithoutAnAnswer()
    {
        _connection.GetSender<IUnreliableServer.ISender>().Move(5);
        // There is no operation to wait for, so the server's log is the sole sign of arrival.
        _loopback.RunUntil(() => _server.log is ["move 5"]);
    }

    [Fact]
    public void ABatchStartsAsAWhole()
    {
        var pushes = _server.connection.GetSender<IClient.ISender>();
        var batch = new RpcBatch();
        for (var i = 0; i < 1000; i++)
            pushes.AddPoints(batch, i);
        var sent = _server.connection.SendBatch(batch);
        // Stops at the first point seen. If the batch were carried out piecemeal, fewer than 1000
        // points would be there for the next check.
        _loopback.RunUntil(() => _player.points.Count > 0);
        Assert.Equal(Enumerable.Range(0, 1000), _player.points);

        // An empty batch must finish as well, although it has no call to wait for.
        Finish(sent, _server.connection.SendBatch(new RpcBatch()));
        Assert.False(sent.isFailed);
        // Once sent, a batch takes no more calls and cannot be sent again.
        Assert.Throws<Exception>(() => pushes.AddPoints(batch, 1));
        Assert.Throws<Exception>(() => { _server.connection.SendBatch(batch); });
    }

    [Fact]
    public void ABatchFailsWithItsFirstFailedCall()
    {
        var sender = _server.connection.GetSender<IClient.ISender>();
        var batch = new RpcBatch();
        sender.AddPoints(batch, 1);
        // No handler knows this hash, so the second call of the batch fails after a good first
        // one. The cause is found in InnerException.
        batch.AddRpc(12345, []);
        var sent = _server.connection.SendBatch(batch);
        var stop = sender.Stop();
        Finish(sent, stop);
        Assert.Equal("Method not found exception", sent.exception!.InnerException!.Message);
        Assert.IsType<RefusedException>(stop.exception);

        var interrupted = new RpcBatch();
        sender.AddPoints(interrupted, 1);
        sender.AddPoints(interrupted, 2);
        sent = _server.connection.SendBatch(interrupted);
        // Disconnecting before the next step leaves no time for answers, so the batch is
        // interrupted.
        _server.connection.Disconnect(IConnection.DisconnectCodes.Kicked);
        Finish(sent);
        Assert.IsType<RpcInterruptedException>(sent.exception!.InnerException);
    }

    [Fact]
    public void AnUnansweredCallExpires()
    {
        _server.connection.handlers.Add(new Silent(), forbidden: false);
        // Silent has no protocol interface to get a sender from, so the call goes out by its hash.
        var call = ((BaseRpcConnection)_connection).rawRpcSender.Rpc<int>(Silent.Hash, []);
        // An answer to this later call shows that the connection works and that the silent call
        // alone stays open.
        var answered = _sender.Add(1, 1);
        Finish(answered);
        // Still waiting at 29, expired at 29 + 5 = 34; the limit lies between. The ten steps give
        // an early expiry the chance to show.
        _loopback.timer.Advance(29);
        for (var i = 0; i < 10; i++)
            _loopback.Step();
        Assert.False(call.isFinished);
        _loopback.timer.Advance(5);
        Finish(call);
        Assert.IsType<RpcResultTimeoutException>(call.exception);
    }

    [Fact]
    public void AResultThatNobodyConfirmsIsReported()
    {
        var caller = new ScriptedClient();
        var question = NetworkHelpers.GetMethodHash<IRequest>(nameof(IRequest.ICaller.Greet));
        // This connection serves to produce the bytes of a genuine request, which caller.sent
        // keeps for use below.
        new RpcConnection(caller, _loopback.context).rawRpcSender.Rpc<string>(NetworkHelpers.RequestRpcMethodNameHash, [question, "Ann"]);

        var silentClient = new ScriptedClient();
        var served = new ServedConnection(silentClient, _loopback.context, null, new RequestServer(_loopback.processor));
        served.onRpcException.Subscribe(_failedCalls.Add);
        silentClient.Say(caller.sent[0]);
        // One message sent means that the answer is out. silentClient does not confirm it, which
        // is no failure until the timer moves on.
        _loopback.RunUntil(() => silentClient.sent.Count == 1);
        Assert.Empty(_failedCalls);

        _loopback.timer.Advance(35);
        _loopback.RunUntil(() => _failedCalls.Count > 0);
        Assert.IsType<RpcResultAckTimeoutException>(Assert.Single(_failedCalls));
    }

    [Fact]
    public void AnUnfittingResultFailsItsCallAtOnce()
    {
        var hash = NetworkHelpers.GetMethodHash<IServer>(nameof(IServer.ISender.Add));
        // Add answers with the number 3 while the caller expects a string. The call must fail
        // without the timer being advanced.
        var call = ((BaseRpcConnection)_connection).rawRpcSender.Rpc<string>(hash, [1, 2]);
        Finish(call);
        Assert.IsType<InvalidCastException>(call.exception);
    }

    [Fact]
    public void BothSidesKnowTheCodeOfADisconnect()
    {
        // No step runs between this call and the disconnect, so it is still open when the
        // connection ends.
        var pending = _sender.Add(1, 2);
        _server.connection.Disconnect(IConnection.DisconnectCodes.Kicked, [7, 8]);
        _loopback.RunUntil(() => _connection.disconnectData != null && _server.connection.disconnectData != null);

        foreach (var data in new[] { _connection.disconnectData, _server.connection.disconnectData })
        {
            var withCode = Assert.IsType<DisconnectWithCode>(data);
            Assert.Equal(3, withCode.code);
            Assert.Equal([7, 8], withCode.payload.ToArray());
        }
        Assert.IsType<RpcInterruptedException>(pending.exception);
        // A call made after the end returns a failed operation instead of throwing.
        Assert.IsType<RpcInterruptedException>(_sender.Add(1, 2).exception);
    }

    [Theory]
    [InlineData(new byte[] { 1, 5, 9 }, 5)]
    [InlineData(new byte[] { 1, 5 }, 5)]
    [InlineData(new byte[] { 1 }, null)]
    [InlineData(new byte[] { }, null)]
    [InlineData(new byte[] { 2 }, null)]
    public void AnyDisconnectPayloadEndsTheConnection(byte[] payload, int? code)
    {
        // Read must not throw, however short the payload. One that yields a code has to come back
        // from Write byte for byte; the others become a RemoteInternalErrorException.
        var data = DisconnectPayload.Read(payload);
        if (code == null)
            Assert.IsType<RemoteInternalErrorException>(Assert.IsType<DisconnectWithException>(data).exception);
        else
            Assert.Equal(payload, DisconnectPayload.Write(Assert.IsType<DisconnectWithCode>(data)));
    }

    [Fact]
    public void OnlySendersOfProtocolsAreGiven()
    {
        // Server is a class, and IReceiver is an interface but the receiving side of its protocol.
        Assert.Equal("Protocol must be an interface", Assert.Throws<Exception>(_connection.GetSender<Server>).Message);
        Assert.Equal("No sender found", Assert.Throws<Exception>(_connection.GetSender<IServer.IReceiver>).Message);
    }

    private void Finish(params IAsyncOperation[] operations) => _loopback.RunUntil(() => operations.All(operation => operation.isFinished));

    /// <summary>
    /// Accepts calls but returns operations that nobody completes, so the caller gets no answer
    /// while its connection lives on.
    /// </summary>
    private sealed class Silent : IRpcHandler
    {
        public const uint Hash = 99;

        public IEnumerable<uint> methodHashes => [Hash];
        public string GetMethodName(uint hash) => "Silent";
        public IAsyncOperation<object?> ExecuteMethodWithResult(uint methodNameHash, object?[] args) => new AsyncOperation<object?>();
        public IAsyncOperation ExecuteVoidMethod(uint methodNameHash, object?[] args) => new AsyncOperation<object?>();
        public void ExecuteSyncVoidMethod(uint methodNameHash, object?[] args)
        {
        }
    }
}
