/*
 * Holds the host of the match server.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.MatchFinder;

public sealed class MatchServerInfo
{
    public required Host host;
}
