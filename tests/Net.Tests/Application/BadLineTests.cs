/*
 * Runs calls in both directions over a relay that drops, repeats, delays or wholly cuts the
 * traffic, and checks that each call still takes effect once and in order. The client connects to
 * the relay's port instead of the server's, and the relay moves its traffic on whenever the
 * loopback steps. Cut breaks the line at the one stage the test case names.
 */
using System.Diagnostics;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Transport;
using Sample;

namespace Net.Tests.Application;

using IClient = Sample.IClient;

public class BadLineTests
{
    private const int Rounds = 60;

    public enum Stage
    {
        /// <summary>
        /// Cut is not called with this value, so such a case keeps its line throughout.
        /// </summary>
        None,
        Connecting,
        Talking,
        Leaving
    }

    [Theory]
    [InlineData(0, 0, 0, Stage.None)]
    [InlineData(0.05, 0, 0, Stage.Connecting)]
    [InlineData(0, 0.5, 40, Stage.None)]
    [InlineData(0.1, 0.1, 20, Stage.Talking)]
    [InlineData(0.2, 0.2, 30, Stage.Leaving)]
    public void NothingIsLostDoubledOrOutOfOrder(double loss, double repetition, int longestDelay, Stage cutAt)
    {
        using var loopback = new Loopback();
        // The fixed seed makes the relay draw the same random numbers in each run.
        using var relay = new Relay((ushort)loopback.listener.port, seed: 1)
        {
            loss = loss,
            repetition = repetition,
            longestDelay = TimeSpan.FromMilliseconds(longestDelay)
        };
        loopback.onStep += relay.Update;
        var server = new Server(loopback.processor);
        var player = new Player(loopback.processor);
        loopback.Serve(server);

        Cut(Stage.Connecting);
        var connecting = loopback.CreateNetwork()
            .CreateConnector<IConnection.IInitiator>(new ServerAddress("127.0.0.1", relay.port), [player])
            .Connect("token");
        loopback.RunUntil(() => connecting.isFinished);
        var connection = connecting.connection;

        var sender = connection.GetSender<IServer.ISender>();
        var pushes = server.connection.GetSender<IClient.ISender>();
        var calls = new List<IAsyncOperation>();
        var sums = new List<IAsyncOperation<int>>();
        for (var i = 0; i < Rounds; i++)
        {
            if (i == Rounds / 2)
                Cut(Stage.Talking);
            calls.Add(sender.Note($"{i}"));
            sums.Add(sender.Add(i, i));
            var batch = new RpcBatch();
            // Round i pushes the points 5i to 5i + 4, so round 2 sends 10 to 14 and the whole run
            // counts from 0 to 299 without a gap.
            for (var j = 0; j < 5; j++)
                pushes.AddPoints(batch, i * 5 + j);
            calls.Add(server.connection.SendBatch(batch));
            loopback.Step();
        }
        loopback.RunUntil(() => calls.Concat(sums).All(call => call.isFinished));

        Assert.DoesNotContain(calls.Concat(sums), call => call.isFailed);
        // Comparing whole sequences catches a lost, a doubled and a misplaced call alike.
        Assert.Equal(Enumerable.Range(0, Rounds).Select(i => $"{i}"), server.log);
        Assert.Equal(Enumerable.Range(0, Rounds).Select(i => 2 * i), sums.Select(sum => sum.result));
        Assert.Equal(Enumerable.Range(0, Rounds * 5), player.points);

        Cut(Stage.Leaving);
        connection.Disconnect(IConnection.DisconnectCodes.Kicked);
        // The server has to learn the code from the client even when the line was cut just before
        // the disconnect.
        loopback.RunUntil(() => server.connection.disconnectData != null);
        Assert.Equal(3, Assert.IsType<DisconnectWithCode>(server.connection.disconnectData).code);
        Assert.Empty(loopback.exceptions);

        void Cut(Stage stage)
        {
            if (stage != cutAt)
                return;
            relay.isCut = true;
            var watch = Stopwatch.StartNew();
            // The line heals by real time, not by the loopback's timer: steps within 400 ms keep
            // it cut, later ones open it. The handler stays subscribed, which does no harm to the
            // outcome because each case cuts once at most.
            loopback.onStep += () => relay.isCut = watch.ElapsedMilliseconds < 400;
        }
    }
}
