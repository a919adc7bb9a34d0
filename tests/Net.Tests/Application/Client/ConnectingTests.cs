/*
 * Checks how connections and single requests to a server begin, fail and end. Each test builds its
 * own Loopback, which holds both ends, and drives it with Finish or RunUntil, since operations
 * progress as the loopback steps. Timeouts are reached by advancing the loopback's timer instead
 * of waiting. Many tests end by waiting for clientsCount to fall to 0, which shows that no
 * connection was left behind.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Transport;
using Sample;

namespace Net.Tests.Application.Client;

public sealed class ConnectingTests
{
    /// <summary>
    /// Used where no server is meant to answer, or where creation has to fail before an address
    /// matters.
    /// </summary>
    private static readonly ServerAddress _nowhere = new("127.0.0.1", 9);

    [Fact]
    public void ARefusedConnectionIsClosed()
    {
        using var loopback = new Loopback();
        loopback.Serve(new Server(loopback.processor));
        var operation = loopback.CreateNetwork().CreateConnector<IConnection.IInitiator>(loopback.serverAddress, []).Connect("wrong");
        Finish(loopback, operation);

        Assert.Equal(4, Assert.IsType<RefusedException>(operation.exception).reason);
        Assert.Equal("Sample.IConnection.Connect", operation.exception!.Data["ConnectMethod"]);
        // The token was an argument of the call, so the error must hide it while still naming the
        // method.
        Assert.Equal("(hidden)", operation.exception.Data["RpcArgs"]);
        // The operation may finish before the connection is gone, hence the further steps.
        loopback.RunUntil(() => loopback.connector.clientsCount == 0);
    }

    [Fact]
    public void AHandlerIsThereForTheServersFirstCall()
    {
        using var loopback = new Loopback();
        var player = new Player(loopback.processor);
        loopback.Serve(new Server(loopback.processor) { onConnected = Push });
        // The player is handed over before Connect, because the server pushes as soon as it is
        // connected; a handler added after Finish could miss that call.
        Finish(loopback, loopback.CreateNetwork().CreateConnector<IConnection.IInitiator>(loopback.serverAddress, [player]).Connect("token"));
        loopback.RunUntil(() => player.points is [7]);

        static void Push(IRpcConnection connection)
        {
            var batch = new RpcBatch();
            connection.GetSender<Sample.IClient.ISender>().AddPoints(batch, 7);
            connection.SendBatch(batch);
        }
    }

    [Fact]
    public void AnUnreachableServerIsGivenUpInTime()
    {
        using var loopback = new Loopback();
        var network = loopback.CreateNetwork();
        IAsyncOperation[] operations =
        [
            network.CreateConnector<IConnection.IInitiator>(_nowhere, []).Connect("token"),
            network.CreateRequester<IRequest.ICaller>(_nowhere).Greet("Ann")
        ];
        loopback.Step();
        // At 9 both attempts still wait, and at 9 + 1 = 10 both are given up. Checking either side
        // of the limit catches a timeout that comes too early as well as one that is missing.
        loopback.timer.Advance(9);
        loopback.Step();
        Assert.DoesNotContain(operations, operation => operation.isFinished);
        loopback.timer.Advance(1);
        Finish(loopback, operations);
        Assert.All(operations, operation =>
            Assert.Equal("127.0.0.1:9", Assert.IsType<ServerUnreachableException>(operation.exception).Data["ServerAddress"]));
        loopback.RunUntil(() => loopback.connector.clientsCount == 0);
    }

    [Fact]
    public void AServerOfAnotherVersionIsNotUnreachable()
    {
        // The server does answer here, so the caller must be told of the version and not get a
        // ServerUnreachableException.
        using var loopback = new Loopback(clientVersion: 6);
        var operation = loopback.CreateNetwork().CreateRequester<IRequest.ICaller>(loopback.serverAddress).Greet("Ann");
        Finish(loopback, operation);
        Assert.IsType<ClientIsOlderException>(operation.exception);
    }

    [Fact]
    public void RequestsUseConnectionsOfTheirOwn()
    {
        using var loopback = new Loopback();
        var server = new RequestServer(loopback.processor);
        loopback.Serve(requestHandler: server);
        var caller = loopback.CreateNetwork().CreateRequester<IRequest.ICaller>(loopback.serverAddress);
        var greeting = caller.Greet("Ann");
        var registration = caller.Register("Ann");
        // Two requests count as two clients at once, before a single step has run.
        Assert.Equal(2, loopback.connector.clientsCount);
        Finish(loopback, greeting, registration);
        Assert.Equal("Hello Ann", greeting.result);
        Assert.False(registration.isFailed);
        Assert.Equal(["Ann"], server.registered);

        // The name was registered above, so the server refuses it the second time.
        var second = caller.Register("Ann");
        Finish(loopback, second);
        Assert.IsType<RefusedException>(second.exception);
        Assert.Equal("Sample.IRequest.Register", second.exception!.Data["RequestMethod"]);

        // The timer has to move on before the wait, as the connections of finished requests are
        // not expected to be gone at once.
        loopback.timer.Advance(1);
        loopback.RunUntil(() => loopback.connector.clientsCount == 0);
        // The refused registration may be logged on the way; an exception of another type fails
        // the test.
        Assert.All(loopback.exceptions, exception => Assert.IsType<RefusedException>(exception));
    }

    [Fact]
    public void ARequestWaitsOnlySoLong()
    {
        using var loopback = new Loopback();
        var server = new RequestServer(loopback.processor);
        loopback.Serve(requestHandler: server);
        var operation = loopback.CreateNetwork().CreateRequester<IRequest.ICaller>(loopback.serverAddress).Ponder();
        // Waiting until the server works on the request makes sure that the connection stands, so
        // what expires next is the request and not the attempt to connect.
        loopback.RunUntil(() => server.isPondering);
        loopback.timer.Advance(10);
        Finish(loopback, operation);
        Assert.IsType<RequestTimeOutException>(operation.exception);
        loopback.RunUntil(() => loopback.connector.clientsCount == 0);
    }

    [Fact]
    public void OnlyClientSidesOfProtocolsAreGiven()
    {
        using var loopback = new Loopback();
        var network = loopback.CreateNetwork();
        // A class is turned down first, then an interface of the wrong role: a caller is no
        // initiator, and an initiator is no caller. Creation itself throws, so nothing is
        // connected.
        Assert.Equal("Protocol must be an interface", Throws(() => network.CreateConnector<Server>(_nowhere, [])));
        Assert.Equal("No initiator found", Throws(() => network.CreateConnector<IRequest.ICaller>(_nowhere, [])));
        Assert.Equal("No caller found", Throws(() => network.CreateRequester<IConnection.IInitiator>(_nowhere)));

        static string Throws(Func<object> create) => Assert.Throws<Exception>(create).Message;
    }

    /// <summary>
    /// A failed operation counts as finished too, so callers must look at its exception or result
    /// themselves.
    /// </summary>
    private static void Finish(Loopback loopback, params IAsyncOperation[] operations) =>
        loopback.RunUntil(() => operations.All(operation => operation.isFinished));
}
