/*
 * Records the league's influence on a currency grant as a delta.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class LeagueCurrencyModifier : BaseCurrencyModifier
{
    public int delta;
}
