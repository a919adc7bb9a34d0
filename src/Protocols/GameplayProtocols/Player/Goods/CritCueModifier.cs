/*
 * Records a critical bonus on a cue grant as a multiplier.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class CritCueModifier : BaseCueModifier
{
    public float multiplier;
}
