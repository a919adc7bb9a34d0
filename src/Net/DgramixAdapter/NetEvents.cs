using System.Net;
using System.Net.Sockets;
using LiteNetLib;

namespace QuarnMobile.Network.DgramixAdapter;

/// <summary>
/// Takes the library's events to the client that each peer bears as its tag. None of it may throw: the library would
/// drop the events that are still waiting.
/// </summary>
internal sealed class NetEvents : ILiteNetEventListener
{
    public event Action<LiteConnectionRequest>? onConnectionRequest;
    public event Action<IPEndPoint?, SocketError>? onNetworkError;
    public event Action<DisconnectInfo>? onPeerDisconnected;

    public void OnPeerConnected(LiteNetPeer peer) => (peer.Tag as Client)?.OnConnected();

    public void OnNetworkReceive(LiteNetPeer peer, NetPacketReader reader, DeliveryMethod deliveryMethod) =>
        (peer.Tag as Client)?.OnReceived(reader, deliveryMethod);

    public void OnPeerDisconnected(LiteNetPeer peer, DisconnectInfo disconnectInfo)
    {
        onPeerDisconnected?.Invoke(disconnectInfo);
        (peer.Tag as Client)?.OnPeerDisconnected(disconnectInfo);
    }

    public void OnNetworkError(IPEndPoint? endPoint, SocketError socketError) => onNetworkError?.Invoke(endPoint, socketError);

    public void OnConnectionRequest(LiteConnectionRequest request) => onConnectionRequest?.Invoke(request);
}
