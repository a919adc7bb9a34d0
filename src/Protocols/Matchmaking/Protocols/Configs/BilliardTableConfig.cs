/*
 * Groups the walls with the pockets that refer to them by id.
 */
namespace Common.Matchmaking.Protocols.Configs;

public sealed class BilliardTableConfig
{
    public required WallConfig[] walls;
    public required PocketConfig[] pockets;
}
