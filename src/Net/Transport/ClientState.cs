/*
 * Lists the stages of a connection in ascending order, which is the order that Transitions.Forward
 * follows.
 */
namespace QuarnMobile.Network.Transport;

public enum ClientState
{
    Connecting,
    Connected,
    Disconnecting,
    Disconnected
}
