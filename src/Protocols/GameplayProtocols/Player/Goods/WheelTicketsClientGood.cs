/*
 * Offers a number of tickets that belong to one wheel type.
 */
using Common.DataTypes;

namespace Common.GameplayProtocols.Player.Goods;

public sealed class WheelTicketsClientGood : IClientGood
{
    public WheelType type;
    public int count;
}
