/*
 * Holds the pushed league state; a null leagueIndex means no league.
 */
namespace Common.GameplayProtocols.Player.NewestLeagues;

public sealed class ServerContext
{
    public required BaseStateInfo state;
    public int? leagueIndex;
}
