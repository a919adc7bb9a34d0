/*
 * Holds the full state of an available wheel, with separate prices and rewards for basic and
 * premium spins.
 */
using Common.DataTypes;

namespace Common.GameplayProtocols.Player.SpinWheel;

public sealed class AvailableServerStateContext : BaseServerStateContext
{
    public int freeSpinCount;
    public DateTime nextRotationUtc;
    public required WheelTicketPrice basicCost;
    public required Reward[] basicRewards;
    public required WheelTicketPrice premiumCost;
    public required Reward[] premiumRewards;
}
