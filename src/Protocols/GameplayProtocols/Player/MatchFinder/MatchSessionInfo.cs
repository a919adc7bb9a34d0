/*
 * Pairs the match server with a session token.
 */
namespace Common.GameplayProtocols.Player.MatchFinder;

public sealed class MatchSessionInfo
{
    public required MatchServerInfo matchServerInfo;
    public required string sessionToken;
}
