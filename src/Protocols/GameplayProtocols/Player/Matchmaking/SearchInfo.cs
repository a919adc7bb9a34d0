/*
 * Carries the one search parameter, the index of the club.
 */
namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class SearchInfo
{
    public int clubIndex;
}
