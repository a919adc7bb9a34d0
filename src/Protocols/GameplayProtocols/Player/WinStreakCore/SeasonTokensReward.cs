/*
 * Carries a token count, which stays zero unless set.
 */
namespace Common.GameplayProtocols.Player.WinStreakCore;

public sealed class SeasonTokensReward
{
    public int count;
}
