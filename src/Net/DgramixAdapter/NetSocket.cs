using System.Net;
using System.Net.Sockets;
using LiteNetLib;
using LiteNetLib.Layers;
using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.DgramixAdapter;

/// <summary>
/// One socket of the library, run without its threads, on the context's clock. It takes the library's events to the
/// client that each peer bears as its tag. None of that may throw: the library would drop what is still waiting.
/// </summary>
internal sealed class NetSocket : ILiteNetEventListener
{
    /// <summary>Passes on every path, so packets never depend on a search for the line's own limit.</summary>
    private const int PacketSize = 576;

    private readonly Context _context;

    /// <summary>They are told at the next update: not inside their own call to disconnect, and after their last messages.</summary>
    private readonly Queue<Client> _ended = new();

    private TimeSpan _lastUpdate;

    public NetSocket(Context context, Settings settings)
    {
        _context = context;
        _lastUpdate = context.timer.timestamp;
        manager = new LiteNetManager(this, context.packetLayer ?? new Crc32cLayer())
        {
            MtuOverride = PacketSize,
            AutoRecycle = true,
            MaxConnectAttempts = settings.maxConnectAttempts,
            DisconnectTimeout = (int)settings.disconnectTimeout.TotalMilliseconds,
            PacketPoolSize = settings.packetPoolSize,
            PingInterval = (int)settings.pingInterval.TotalMilliseconds
        };
    }

    public event Action<LiteConnectionRequest>? onConnectionRequest;
    public event Action<IPEndPoint?, SocketError>? onNetworkError;
    public event Action<DisconnectInfo>? onPeerDisconnected;

    public LiteNetManager manager { get; }

    /// <summary>Delivers what has arrived and sends what is waiting. Whoever is told of an end may stop the socket.</summary>
    public void Update()
    {
        while (manager.IsRunning && _ended.TryDequeue(out var client))
            client.End();
        var now = _context.timer.timestamp;
        if (manager.IsRunning)
            manager.PollEvents();
        if (manager.IsRunning)
            manager.ManualUpdate((float)(now - _lastUpdate).TotalMilliseconds);
        _lastUpdate = now;
    }

    public void OnPeerConnected(LiteNetPeer peer) => (peer.Tag as Client)?.OnConnected();

    public void OnNetworkReceive(LiteNetPeer peer, NetPacketReader reader, DeliveryMethod deliveryMethod) =>
        (peer.Tag as Client)?.OnReceived(reader, deliveryMethod);

    public void OnPeerDisconnected(LiteNetPeer peer, DisconnectInfo disconnectInfo)
    {
        onPeerDisconnected?.Invoke(disconnectInfo);
        if (peer.Tag is not Client client)
            return;
        client.OnPeerDisconnected(disconnectInfo);
        _ended.Enqueue(client);
    }

    public void OnNetworkError(IPEndPoint? endPoint, SocketError socketError) => onNetworkError?.Invoke(endPoint, socketError);

    public void OnConnectionRequest(LiteConnectionRequest request) => onConnectionRequest?.Invoke(request);
}
