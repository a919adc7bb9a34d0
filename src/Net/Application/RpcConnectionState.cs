/*
 * Names the stages a connection goes through, from opening to closed.
 */
namespace QuarnMobile.Network.Application;

public enum RpcConnectionState
{
    Connecting,
    Connected,
    Disconnecting,
    Disconnected
}
