/*
 * Feeds broken messages and random datagrams into the network code and checks that the damage
 * stays with the connection it arrived on. The first test works above the transport:
 * RecordMessages collects genuine messages, Damage spoils a copy, and a ScriptedClient delivers
 * it. The second sends over real sockets while an ordinary client stays connected, and that client
 * must still work at the end. Fixed seeds make the random choices repeatable.
 */
using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using LiteNetLib;
using LiteNetLib.Layers;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Client;
using QuarnMobile.Network.Transport;
using Sample;

namespace Net.Tests;

public class DamagedMessageTests
{
    [Fact]
    public void ADamagedCallCostsOnlyItsOwnConnection()
    {
        using var loopback = new Loopback();
        var messages = RecordMessages(loopback);
        var random = new Random(1);
        var survivors = 0;
        for (var i = 0; i < 20_000; i++)
        {
            // A fresh connection each round, because the previous one may have been ended by its
            // message.
            var client = new ScriptedClient();
            var connection = new RpcConnection(client, loopback.context);
            connection.handlers.Add(new Player(loopback.processor), forbidden: false);
            // With a call open, a damaged result can also meet a caller who is waiting.
            connection.rawRpcSender.Rpc(1, []);
            client.Say(Damage(messages[random.Next(messages.Length)], random));
            loopback.Step();

            // The message must be taken within one step, whether it could be read or not.
            Assert.False(client.hasReceivedMessages);
            if (connection.disconnectData == null)
                survivors++;
            // Ends the survivors too, so that they do not pile up in the context shared by all
            // rounds.
            connection.Disconnect(DefaultDisconnectCodes.NoError);
        }
        // Both outcomes have to occur: without survivors the damage would be too coarse, and with
        // nothing but survivors it would test nothing.
        Assert.InRange(survivors, 1, 19_999);
    }

    [Fact]
    public void NoiseLeavesOtherClientsAlone()
    {
        using var loopback = new Loopback();
        // Connected before the noise starts and used again after it, to prove that bystanders are
        // unharmed.
        var (client, accepted) = loopback.Connect();
        var random = new Random(2);
        var server = new IPEndPoint(IPAddress.Loopback, loopback.listener.port);

        using var stranger = new UdpClient();
        var listener = new EventBasedLiteNetListener();
        var hostile = new LiteNetManager(listener, new Crc32cLayer()) { MtuOverride = 576 };
        hostile.Start();
        for (var i = 0; i < 300; i++)
        {
            var noise = new byte[random.Next(1, 500)];
            random.NextBytes(noise);
            noise[0] = (byte)random.Next(32);
            stranger.Send(noise, server);
        }
        for (var i = 0; i < 10; i++)
        {
            // Attempts 0 to 3 send that many bytes, too few for an int, and are turned away. From
            // 4 on the data is the 4-byte number 7, which gets in.
            var connectionData = new byte[i < 5 ? i : sizeof(int)];
            if (i >= 4)
                BinaryPrimitives.WriteInt32LittleEndian(connectionData, 7);
            var peer = hostile.Connect(server, connectionData);
            loopback.RunUntil(() => peer.ConnectionState != ConnectionState.Outgoing);
            Assert.Equal(i >= 4, peer.ConnectionState == ConnectionState.Connected);
            if (i < 4)
                continue;
            loopback.RunUntil(() => loopback.listener.hasNewlyConnectedClients);
            // The server's end of the peer just accepted. Popping it in each round keeps the next
            // wait from ending on an old client.
            var victim = loopback.listener.PopClient();
            var message = new byte[random.Next(1, 2000)];
            random.NextBytes(message);
            // Even rounds start with 1 and odd ones with 4 to 255, the rest being random. Either
            // way both ends must come to be disconnected.
            message[0] = (byte)(i % 2 == 0 ? 1 : random.Next(4, 256));
            peer.Send(message, DeliveryMethod.ReliableOrdered);
            loopback.RunUntil(() => victim.stateMachine.state == ClientState.Disconnected);
            loopback.RunUntil(() => peer.ConnectionState == ConnectionState.Disconnected);
        }
        hostile.Stop();

        client.Send([1, 2, 3]);
        loopback.RunUntil(() => accepted.hasReceivedMessages);
        Assert.Equal([1, 2, 3], accepted.PeekMessage().ToArray());
        Assert.Empty(loopback.exceptions);
    }

    /// <summary>
    /// Returns genuine messages of several kinds as the connection wrote them. The disconnect comes
    /// last because it ends the connection that the others need.
    /// </summary>
    private static byte[][] RecordMessages(Loopback loopback)
    {
        var client = new ScriptedClient();
        var connection = new RpcConnection(client, loopback.context);
        var batch = new RpcBatch();
        var pushes = connection.GetSender<Sample.IClient.ISender>();
        pushes.AddPoints(batch, 5);
        pushes.AddPoints(batch, 6);
        connection.SendBatch(batch);
        connection.GetSender<IServer.ISender>().Note("a text of some length");
        connection.GetSender<IUnreliableServer.ISender>().Move(1);
        connection.rawRpcSender.SuccessResult(0, new[] { "one", "two" });
        connection.rawRpcSender.ErrorResult(1, new UnexpectedException(new Exception("failure")));
        connection.Disconnect(DefaultDisconnectCodes.NoError);
        return [.. client.sent];
    }

    private static byte[] Damage(byte[] message, Random random)
    {
        // Works on a copy, since the recorded message is drawn again in later rounds.
        byte[] damaged = [.. message];
        switch (random.Next(4))
        {
            case 0:
                // Flips one to three bits. Two flips can hit the same bit and cancel out, so a
                // message may stay intact.
                for (var i = random.Next(1, 4); i > 0; i--)
                    damaged[random.Next(damaged.Length)] ^= (byte)(1 << random.Next(8));
                return damaged;
            case 1:
                // The upper bound is exclusive, so at least the last byte is cut off, and possibly
                // the whole message.
                return damaged[..random.Next(damaged.Length)];
            case 2:
                int[] lengths = [int.MaxValue, -1, 1 << 30, int.MinValue];
                byte[] length = BitConverter.GetBytes(lengths[random.Next(lengths.Length)]);
                // Writes an extreme number over four bytes, as a false length would look. In 10
                // bytes it starts at 0 to 5; a message shorter than four bytes is overwritten from
                // 0 with as much as fits.
                length.AsSpan(0, int.Min(length.Length, damaged.Length)).CopyTo(damaged.AsSpan(random.Next(int.Max(1, damaged.Length - length.Length))));
                return damaged;
            default:
                // Replaces the tail from a random position on, which is at least one byte.
                random.NextBytes(damaged.AsSpan(random.Next(damaged.Length)));
                return damaged;
        }
    }
}
