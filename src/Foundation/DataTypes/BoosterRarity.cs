/*
 * Names the booster rarities; an unset field reads as Common.
 */
namespace Common.DataTypes;

public enum BoosterRarity
{
    Common = 0,
    Rare = 1,
    Epic = 2,
}
