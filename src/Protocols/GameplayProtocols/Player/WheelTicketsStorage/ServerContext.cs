/*
 * Snapshot of ticket counts by wheel type; a type may lack an entry.
 */
using Common.DataTypes;

namespace Common.GameplayProtocols.Player.WheelTicketsStorage;

public sealed class ServerContext
{
    public required Dictionary<WheelType, int> tickets;
}
