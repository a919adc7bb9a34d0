/*
 * Tests the datagram transport between a real connector and listener: delivery, disconnection,
 * refusal, pings and timeouts. Most tests take a connected pair from Loopback.Connect, act on one
 * end and pump until the other end shows the result. Those about refused or not yet logged-in
 * clients call the connector themselves, because there the client's own state is what counts. Time
 * moves by the manual timer, so long silences cost no real waiting.
 */
using QuarnMobile.Network.Transport;

namespace Net.Tests.DgramixAdapter;

public class TransportTests
{
    /// <summary>
    /// With length 0 the message is empty but must still count as received, or the wait below would
    /// run out of time.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(576)]
    [InlineData(577)]
    [InlineData(200_000)]
    public void MessagesArriveWholeInBothDirections(int length)
    {
        using var loopback = new Loopback();
        var (client, accepted) = loopback.Connect();
        var message = new byte[length];
        // The length is the seed, so a failing case has the same bytes on the next run.
        new Random(length).NextBytes(message);

        client.Send(message);
        accepted.Send(message);
        loopback.RunUntil(() => client.hasReceivedMessages && accepted.hasReceivedMessages);

        Assert.Equal(message, client.PeekMessage().ToArray());
        Assert.Equal(message, accepted.PeekMessage().ToArray());
        // Peeking leaves the message in place, and only popping removes it. A second pop finds
        // nothing and throws.
        client.PopMessage();
        Assert.False(client.hasReceivedMessages);
        Assert.Equal("No messages", Assert.Throws<Exception>(client.PopMessage).Message);
    }

    [Fact]
    public void ALongMessageBeforeLoginEndsTheConnection()
    {
        using var loopback = new Loopback();
        loopback.Serve();
        var client = loopback.connector.Connect(loopback.serverAddress, new Settings());
        loopback.RunUntil(() => client.stateMachine.state == ClientState.Connected);

        // This is 1,048,576 bytes from a client that has sent no token. The server must end the
        // connection, and the client sees that as a remote internal error.
        client.Send(new byte[1 << 20]);
        loopback.RunUntil(() => client.stateMachine.state == ClientState.Disconnected);
        Assert.IsType<RemoteInternalErrorException>(client.disconnectData!.exception);
    }

    [Fact]
    public void TheOtherSideLearnsHowAConnectionEnded()
    {
        using var loopback = new Loopback();

        // The three ends differ in what the other side gets: the bytes as sent, an empty array for
        // null, and an exception when the whole connector shuts down. The shutdown comes last
        // because the other two cases still need the connector.
        AssertEnd(client => client.Disconnect([1, 2]), data => Assert.Equal([1, 2], data.receivedData!));
        AssertEnd(client => client.Disconnect(null), data => Assert.Equal([], data.receivedData!));
        AssertEnd(_ => loopback.connector.Deinitialize(), data => Assert.IsType<UnknownDisconnectException>(data.exception));

        void AssertEnd(Action<IClient> end, Action<IDisconnectData> assert)
        {
            var (client, accepted) = loopback.Connect();
            // This message is left unread on purpose, so that the check after the end shows that a
            // disconnect drops what was waiting.
            client.Send([1]);
            loopback.RunUntil(() => accepted.hasReceivedMessages);
            end(client);
            loopback.RunUntil(() => accepted.stateMachine.state == ClientState.Disconnected);
            assert(accepted.disconnectData!);
            Assert.False(accepted.hasReceivedMessages);
            Assert.Equal(0, loopback.connector.clientsCount);
        }
    }

    /// <summary>
    /// Loopback gives the server version 7, so 6 is older and 8 is newer. In the last case the
    /// versions match, but there is room for 0 connections. The client knows the server's version
    /// after each refusal.
    /// </summary>
    [Theory]
    [InlineData(6, 10, typeof(ClientIsOlderException))]
    [InlineData(8, 10, typeof(ClientIsNewerException))]
    [InlineData(7, 0, typeof(MaxConnectionsCountReachedException))]
    public void ARefusedClientLearnsWhy(int clientVersion, int maxConnections, Type reason)
    {
        using var loopback = new Loopback(clientVersion: clientVersion, maxConnections: maxConnections);
        var client = loopback.connector.Connect(loopback.serverAddress, new Settings());
        loopback.RunUntil(() => client.stateMachine.state == ClientState.Disconnected);
        Assert.IsType(reason, client.disconnectData!.exception);
        Assert.Equal(7, client.version.remoteVersion);
    }

    [Fact]
    public void TheServerPingsAQuietLine()
    {
        using var loopback = new Loopback();
        var (client, accepted) = loopback.Connect();
        // Twenty rounds of 3 seconds make a minute, twice the silence that ends a connection in
        // the next test. Each round waits for fresh activity before time moves on.
        for (var i = 0; i < 20; i++)
        {
            loopback.timer.Advance(3);
            loopback.RunUntil(() => accepted.timeSinceLastActivity < TimeSpan.FromSeconds(1));
        }
        Assert.Equal(ClientState.Connected, client.stateMachine.state);
    }

    [Fact]
    public void ASilentSideIsGivenUp()
    {
        using var loopback = new Loopback();
        var (client, accepted) = loopback.Connect();
        // The clock jumps in one go with no update in between, so no ping can break the silence.
        // Each side must then give up by itself.
        loopback.timer.Advance(30);
        loopback.RunUntil(() => client.stateMachine.state == ClientState.Disconnected && accepted.stateMachine.state == ClientState.Disconnected);
        Assert.Equal("Timeout", Assert.IsType<ConnectionLostException>(client.disconnectData!.exception).Data["Details"]);
        Assert.IsType<ConnectionLostException>(accepted.disconnectData!.exception);
    }
}
