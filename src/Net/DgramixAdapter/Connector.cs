using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using LiteNetLib;
using LiteNetLib.Layers;
using QuarnMobile.Events;
using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.DgramixAdapter;

/// <summary>Opens connections, each with a socket of its own.</summary>
public sealed class Connector : IConnector
{
    private readonly Context _context;
    private readonly NetEvents _netEvents = new();
    private readonly EventWithException<Action<IPEndPoint?, SocketError>> _onNetworkError = new();
    private readonly EventWithException<Action<DisconnectInfo>> _onDisconnected = new();
    private readonly List<LiteNetManager> _netManagers = [];

    /// <summary>Those that still repeat their last word until the other side has it.</summary>
    private readonly List<LiteNetManager> _leavingNetManagers = [];

    public Connector(Context context)
    {
        _context = context;
        _netEvents.onNetworkError += (endPoint, error) => _onNetworkError.Fire(action => action(endPoint, error));
        _netEvents.onPeerDisconnected += info => _onDisconnected.Fire(action => action(info));
    }

    public IEventWithException<Action<IPEndPoint?, SocketError>> onNetworkError => _onNetworkError;
    public IEventWithException<Action<DisconnectInfo>> onDisconnected => _onDisconnected;
    public int clientsCount => _netManagers.Count;

    public IClient Connect(ServerAddress serverAddress, Settings settings)
    {
        var netManager = new LiteNetManager(_netEvents, new Crc32cLayer());
        netManager.Apply(settings);
        netManager.Start();
        try
        {
            var connectionData = new byte[sizeof(int)];
            BinaryPrimitives.WriteInt32LittleEndian(connectionData, _context.netVersion);
            var peer = netManager.Connect(new IPEndPoint(IPAddress.Parse(serverAddress.ip), serverAddress.port), connectionData);
            if (peer is not { ConnectionState: not ConnectionState.Disconnected })
                throw new ConnectionLostException("'connect' returned disconnected peer");

            var client = new Client(peer, _context, settings, new Version(_context.netVersion), connectionInitiator: true);
            _netManagers.Add(netManager);
            client.stateMachine.onStateChanged.Subscribe(state =>
            {
                if (state != ClientState.Disconnected)
                    return;
                _netManagers.Remove(netManager);
                _leavingNetManagers.Add(netManager);
            });
            return client;
        }
        catch
        {
            netManager.Stop();
            throw;
        }
    }

    /// <summary>Delivers what has arrived since the last call.</summary>
    public void Update()
    {
        // from the end, since a manager leaves the list when its own connection ends
        for (var i = _netManagers.Count - 1; i >= 0; i--)
        {
            if (i < _netManagers.Count)
                _netManagers[i].PollEvents();
        }
        _leavingNetManagers.RemoveAll(StopIfHeard);
    }

    public void Deinitialize()
    {
        foreach (var netManager in _netManagers.Concat(_leavingNetManagers))
            netManager.Stop();
        _netManagers.Clear();
        _leavingNetManagers.Clear();
    }

    private static bool StopIfHeard(LiteNetManager netManager)
    {
        if (netManager.GetPeersCount(ConnectionState.ShutdownRequested) > 0)
            return false;
        netManager.Stop();
        return true;
    }
}
