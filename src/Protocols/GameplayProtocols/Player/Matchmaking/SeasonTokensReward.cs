/*
 * Keeps a season token count and its multiplier as separate values.
 */
using QuarnMobile.MathHelpers;

namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class SeasonTokensReward
{
    public int count;
    public Multiplier multiplier;
}
