/*
 * Holds the host of the match server named in MatchSessionInfo.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class MatchServerInfo
{
    public required Host host;
}
