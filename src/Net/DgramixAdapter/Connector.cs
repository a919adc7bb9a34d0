using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using LiteNetLib;
using QuarnMobile.Events;
using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.DgramixAdapter;

/// <summary>Opens connections, each with a socket of its own.</summary>
public sealed class Connector(Context context) : IConnector
{
    private readonly EventWithException<Action<IPEndPoint?, SocketError>> _onNetworkError = new();
    private readonly EventWithException<Action<DisconnectInfo>> _onDisconnected = new();
    private readonly List<(NetSocket socket, Client client)> _connections = [];

    public IEventWithException<Action<IPEndPoint?, SocketError>> onNetworkError => _onNetworkError;
    public IEventWithException<Action<DisconnectInfo>> onDisconnected => _onDisconnected;
    public int clientsCount => _connections.Count(connection => connection.client.stateMachine.state != ClientState.Disconnected);

    public IClient Connect(ServerAddress serverAddress, Settings settings)
    {
        var address = IPAddress.Parse(serverAddress.ip);
        var socket = new NetSocket(context, settings);
        socket.onNetworkError += (endPoint, error) => _onNetworkError.Fire(action => action(endPoint, error));
        socket.onPeerDisconnected += info => _onDisconnected.Fire(action => action(info));
        if (IPAddress.IsLoopback(address))
            socket.manager.StartInManualMode(IPAddress.Loopback, IPAddress.IPv6Loopback, 0);
        else
            socket.manager.StartInManualMode(0);
        try
        {
            var connectionData = new byte[sizeof(int)];
            BinaryPrimitives.WriteInt32LittleEndian(connectionData, context.netVersion);
            var peer = socket.manager.Connect(new IPEndPoint(address, serverAddress.port), connectionData);
            if (peer is not { ConnectionState: not ConnectionState.Disconnected })
                throw new ConnectionLostException("'connect' returned disconnected peer");

            var client = new Client(peer, context, settings, new Version(context.netVersion), connectionInitiator: true);
            _connections.Add((socket, client));
            return client;
        }
        catch
        {
            socket.manager.Stop();
            throw;
        }
    }

    /// <summary>Delivers what has arrived since the last call, and sends what is waiting.</summary>
    public void Update()
    {
        // whoever is told of an end may deinitialize, or connect anew; that line's turn comes with the next call
        for (int i = 0, count = _connections.Count; i < count && i < _connections.Count; i++)
            _connections[i].socket.Update();
        _connections.RemoveAll(StopIfHeard);
    }

    public void Deinitialize()
    {
        _connections.ForEach(connection => connection.socket.manager.Stop());
        _connections.Clear();
    }

    /// <summary>A socket repeats its connection's last word until the other side has it.</summary>
    private static bool StopIfHeard((NetSocket socket, Client client) connection)
    {
        var manager = connection.socket.manager;
        if (connection.client.stateMachine.state != ClientState.Disconnected || manager.GetPeersCount(ConnectionState.ShutdownRequested) > 0)
            return false;
        manager.Stop();
        return true;
    }
}
