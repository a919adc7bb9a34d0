/*
 * Describes one booster: how many there are, whether it is still unwatched, its rarity and its
 * buffs.
 */
using Common.DataTypes;

namespace Common.GameplayProtocols.Player.CoreParametersBoosters;

public sealed class BoosterServerContext
{
    public int count;
    public bool unwatched;
    public BoosterRarity rarity;
    public required Buff[] buffs;
}
