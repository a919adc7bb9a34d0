/*
 * Records the league's influence on a cue grant as a whole-number delta.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class LeagueCueModifier : BaseCueModifier
{
    public int delta;
}
