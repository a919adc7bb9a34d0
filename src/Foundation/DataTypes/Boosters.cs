/*
 * Names booster rarities, effects and locations; locations are single bits, so Offer | Season
 * gives 3.
 */
namespace Common.DataTypes;

public enum BoosterRarity
{
    Common = 0,
    Rare = 1,
    Epic = 2,
}

public enum BoosterEffectImpactType
{
    Force = 0,
    Spin = 1,
    Predict = 2,
    Turn = 3,
}

public enum BoosterAvailableLocation
{
    None = 0,
    Offer = 1,
    Season = 2,
    Shop = 4,
}
