/*
 * Carries a season token amount, which is zero unless set.
 */
namespace Common.GameplayProtocols.Player.VipBrawl.Facade;

public sealed class SeasonTokensReward
{
    public int count;
}
