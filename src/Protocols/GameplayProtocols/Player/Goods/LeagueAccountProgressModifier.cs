/*
 * Records the league's influence on account progress as a multiplier.
 */
using QuarnMobile.MathHelpers;

namespace Common.GameplayProtocols.Player.Goods;

public sealed class LeagueAccountProgressModifier : BaseAccountProgressModifier
{
    public Multiplier multiplier;
}
