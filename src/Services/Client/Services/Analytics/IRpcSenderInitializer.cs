using QuarnMobile.Network.Application;

namespace Client.Services.Analytics;

/// <summary>Lets analytics send its events over the player's connection while there is one.</summary>
public interface IRpcSenderInitializer
{
    void SetPlayerConnection(IRpcConnection rpcConnection);
    void RemovePlayerConnection();
}
