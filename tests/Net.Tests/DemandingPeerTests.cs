/*
 * Checks that a server holds a greedy, malformed or idle client to its limits without harming the
 * other clients. The constructor serves one Loopback with small limits, and Connect logs clients
 * in to it, each over a network of its own. The tests then send calls and pump both sides with
 * RunUntil until the effect shows in the server's log or in a connection's state. Tests that
 * expect a refusal end in AssertRefused, which reads the latest connection the server has seen.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Presentation;
using QuarnMobile.Network.Transport;
using Sample;

namespace Net.Tests;

using IClient = QuarnMobile.Network.Transport.IClient;

/// <summary>One client asks for more than its share.</summary>
public sealed class DemandingPeerTests : IDisposable
{
    /// <summary>
    /// The limit given to the server's settings, on which the sizes in the tests are built.
    /// </summary>
    private const int CallsPerTurn = 3;
    private const int MaxConnections = 5;

    private static readonly uint _note = NetworkHelpers.GetMethodHash<IServer>(nameof(IServer.ISender.Note));

    private readonly Loopback _loopback = new(settings => settings.callsPerTurn = CallsPerTurn, maxConnections: MaxConnections);
    private readonly Server _server;

    public DemandingPeerTests() => _loopback.Serve(_server = new Server(_loopback.processor));

    public void Dispose() => _loopback.Dispose();

    [Fact]
    public void ManyCallsTakeTurnsWithThoseOfOthers()
    {
        var (busy, modest) = (Connect(), Connect());
        // Nothing is pumped while these are queued, so a long backlog stands when the modest
        // client makes its call.
        var calls = Enumerable.Range(0, 50).Select(i => busy.GetSender<IServer.ISender>().Note($"{i}")).ToList();
        _loopback.RunUntil(() => _server.log.Count > 0);
        var call = modest.GetSender<IServer.ISender>().Note("modest");
        var served = _server.log.Count;
        while (!call.isFinished)
        {
            _loopback.RunUntil(() => _server.log.Count > served);
            // Each wait ends at the first step that adds to the log, so the difference is the work
            // of one step: at most 3 notes of the busy client and the 1 of the modest client, 4 in
            // all.
            Assert.InRange(_server.log.Count - served, 1, CallsPerTurn + 1);
            served = _server.log.Count;
        }
        // Without unfinished calls here, the modest client might only have been served because the
        // backlog had run out.
        Assert.Contains(calls, waiting => !waiting.isFinished);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ABatchWithoutEndIsCutOff(bool isServed)
    {
        var connection = Connect();
        var batch = new RpcBatch();
        // Counting up to and including the limit gives 4 calls, one too many for a turn.
        // AssertRefused then finds an empty log, so not even the first 3 may run.
        for (var i = 0; i <= CallsPerTurn; i++)
            batch.AddRpc(isServed ? _note : 12345, ["text"]);
        AssertRefused(connection, connection.SendBatch(batch));
    }

    [Fact]
    public void NothingIsReadThatTheProcedureDoesNotTake()
    {
        // One list has the wrong type for Note's text, the other has an argument too many. The raw
        // sender takes loose objects, so the compiler can't stop either. A refusal ends the
        // connection, hence a new one for each case.
        foreach (object?[] args in new object?[][] { [new List<long> { 1 }], ["text", "more"] })
        {
            var connection = Connect();
            AssertRefused(connection, ((BaseRpcConnection)connection).rawRpcSender.Rpc(_note, args));
        }
    }

    [Fact]
    public void WhoDoesNotLogInIsSentAway()
    {
        var connection = Connect();
        // This client connects at transport level only and sends no token, so for the server it
        // stays outside.
        var idler = _loopback.connector.Connect(_loopback.serverAddress, new());
        _loopback.RunUntil(() => idler.stateMachine.state == ClientState.Connected);
        // The idler is still in after 14 seconds and out after 2 more, which puts the limit
        // between 14 and 16. The wait in between gives the logged-in connection fresh activity.
        _loopback.timer.Advance(14);
        _loopback.RunUntil(() => connection.timeSinceLastActivity < TimeSpan.FromSeconds(1));
        Assert.Equal(ClientState.Connected, idler.stateMachine.state);
        _loopback.timer.Advance(2);
        _loopback.RunUntil(() => idler.stateMachine.state == ClientState.Disconnected);
        Assert.Equal(RpcConnectionState.Connected, connection.stateMachine.state);
    }

    [Fact]
    public void WhoWaitsLongestMakesRoomInAFullServer()
    {
        var connection = Connect();
        List<IClient> idlers = [];
        // Five idlers and the logged-in connection are six for five places, so the first idler has
        // to go.
        while (idlers.Count < MaxConnections)
        {
            idlers.Add(_loopback.connector.Connect(_loopback.serverAddress, new()));
            _loopback.RunUntil(() => idlers[^1].stateMachine.state == ClientState.Connected);
        }
        _loopback.RunUntil(() => idlers[0].stateMachine.state == ClientState.Disconnected);
        Assert.All(idlers[1..], idler => Assert.Equal(ClientState.Connected, idler.stateMachine.state));
        Assert.Equal(RpcConnectionState.Connected, connection.stateMachine.state);
    }

    private IRpcConnection Connect()
    {
        var connecting = _loopback.CreateNetwork().CreateConnector<IConnection.IInitiator>(_loopback.serverAddress, []).Connect("token");
        _loopback.RunUntil(() => connecting.isFinished);
        return connecting.connection;
    }

    private void AssertRefused(IRpcConnection connection, IAsyncOperation call)
    {
        // The two sides learn of the end in different steps, so both must be waited for. The
        // server keeps the precise InvalidDataException, while the client is told only of an
        // internal error.
        _loopback.RunUntil(() => call.isFinished && _server.connection.disconnectData != null);
        Assert.IsType<RemoteInternalErrorException>(Assert.IsType<DisconnectWithException>(connection.disconnectData).exception);
        Assert.IsType<InvalidDataException>(Assert.IsType<DisconnectWithException>(_server.connection.disconnectData).exception);
        Assert.Empty(_server.log);
    }
}
