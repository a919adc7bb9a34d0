using System.Buffers.Binary;
using System.Net;
using LiteNetLib;
using QuarnMobile.Network.Monitoring;
using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.DgramixAdapter;

/// <summary>Lets connections in at one port: those of its own protocol version, and no more than it may hold.</summary>
public sealed class Listener : IListener
{
    private readonly Context _context;
    private readonly Settings _settings;
    private readonly int _maxConcurrentConnections;
    private readonly NetSocket _socket;
    private readonly LiteNetManager _netManager;
    private readonly Queue<IClient> _clients = new();

    /// <param name="portToListen">0 for any free port.</param>
    /// <param name="address">The one address to listen at; all addresses of this machine when null.</param>
    public Listener(Context context, Settings settings, int maxConcurrentConnections, ushort portToListen, IPAddress? address = null)
    {
        _context = context;
        _settings = settings;
        _maxConcurrentConnections = maxConcurrentConnections;
        _socket = new NetSocket(context, settings);
        _socket.onConnectionRequest += OnConnectionRequest;
        _netManager = _socket.manager;
        _netManager.AllowPeerAddressChange = true;
        _netManager.EnableStatistics = true;
        _netManager.IPv6Enabled = address == null;
        if (!_netManager.StartInManualMode(address ?? IPAddress.Any, IPAddress.IPv6Any, portToListen))
            throw new Exception("Port can't be listened at") { Data = { ["Port"] = portToListen } };
    }

    public int port => _netManager.LocalPort;
    public bool hasNewlyConnectedClients => _clients.Count > 0;

    public IClient PopClient() => hasNewlyConnectedClients ? _clients.Dequeue() : throw new Exception("No clients to consume");

    public void Update()
    {
        _socket.Update();
        if (_context.monitor is not { } monitor)
            return;
        var statistics = _netManager.Statistics;
        monitor.Set(MonitorValueType.TransportConnectionsCount, _netManager.ConnectedPeersCount);
        monitor.Set(MonitorValueType.TransportBytesReceived, statistics.BytesReceived);
        monitor.Set(MonitorValueType.TransportBytesSent, statistics.BytesSent);
        monitor.Set(MonitorValueType.TransportPacketsSent, statistics.PacketsSent);
        monitor.Set(MonitorValueType.TransportPacketsReceived, statistics.PacketsReceived);
        monitor.Set(MonitorValueType.TransportPacketLoss, statistics.PacketLoss);
        monitor.Set(MonitorValueType.TransportPacketLossPercent, statistics.PacketLossPercent);
    }

    public void Deinitialize()
    {
        _socket.onConnectionRequest -= OnConnectionRequest;
        while (hasNewlyConnectedClients)
            PopClient().Disconnect(null);
        _netManager.Stop();
    }

    private void OnConnectionRequest(LiteConnectionRequest request)
    {
        if (!request.Data.TryGetInt(out var clientVersion) || clientVersion != _context.netVersion)
        {
            Reject(request);
        }
        else if (_netManager.ConnectedPeersCount >= _maxConcurrentConnections && !MakeRoom())
        {
            Reject(request);
            _context.monitor?.Add(MonitorValueType.ExceededClientsCount, 1);
        }
        else
        {
            Accept(request, clientVersion);
        }
    }

    /// <summary>Whoever has waited longest to be let in gives way.</summary>
    private bool MakeRoom()
    {
        var waiting = _netManager.Select(peer => peer.Tag).OfType<Client>().Where(client => client.isWaiting).MinBy(client => client.start);
        waiting?.Disconnect(null);
        return waiting != null;
    }

    private void Accept(LiteConnectionRequest request, int clientVersion)
    {
        try
        {
            var version = new Version(_context.netVersion, clientVersion);
            _clients.Enqueue(new Client(request.Accept(), _context, _settings, version, connectionInitiator: false));
        }
        catch (Exception exception)
        {
            _context.exceptionLogger.Log(exception);
            _context.monitor?.Add(MonitorValueType.DroppedClientsCount, 1);
        }
    }

    private void Reject(LiteConnectionRequest request)
    {
        var data = new byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(data, _context.netVersion);
        request.Reject(data);
    }
}
