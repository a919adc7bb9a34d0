using QuarnMobile.Network.Application;

namespace Common.PlayerAuthorization;

/// <summary>The way to the players server, for one session.</summary>
public sealed class PlayerServerClientInfo
{
    public required Host host;
    public required string sessionToken;
    public bool newPlayer;
}
