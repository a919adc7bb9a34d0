/*
 * Carries one effect's state and value together with the look of its buff.
 */
using Orvex;

namespace Common.Core.Components.CoreParametersBooster.DataTypes;

public class EffectView
{
    public bool isActive;
    public float effectValue;
    public Gradient buffBackgroundGradient = null!;
    public Sprite buffIcon = null!;
}
