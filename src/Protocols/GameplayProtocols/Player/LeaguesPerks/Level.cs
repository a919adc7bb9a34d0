/*
 * Groups the perks, of mixed kinds, that belong to one level.
 */
namespace Common.GameplayProtocols.Player.LeaguesPerks;

public sealed class Level
{
    public required BasePerk[] perks;
}
