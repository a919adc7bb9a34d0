/*
 * Reports ticket counts before and after, for the one wheel type named.
 */
using Common.DataTypes;

namespace Common.GameplayProtocols.Player.Goods;

public sealed class WheelTicketsAppliedGood : IAppliedGood
{
    public WheelType type;
    public int previousCount;
    public int newCount;
}
