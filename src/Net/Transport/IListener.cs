/*
 * Hands out new connections one by one: check the flag, then pop.
 */
namespace QuarnMobile.Network.Transport;

public interface IListener
{
    bool hasNewlyConnectedClients { get; }
    IClient PopClient();
}
