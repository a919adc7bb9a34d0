/*
 * Names what a booster effect acts on; unset reads as Force.
 */
namespace Common.DataTypes;

public enum BoosterEffectImpactType
{
    Force = 0,
    Spin = 1,
    Predict = 2,
    Turn = 3,
}
