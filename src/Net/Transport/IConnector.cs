/*
 * Starts a connection and returns its client directly; progress shows in the client's state
 * machine.
 */
namespace QuarnMobile.Network.Transport;

public interface IConnector
{
    IClient Connect(ServerAddress serverAddress, Settings settings);
}
