/*
 * Groups an applied match's gains; both parts are required, even when empty.
 */
namespace Common.GameplayProtocols.Player.VipBrawl.Facade;

public sealed class LocalPlayerDelta
{
    public required SeasonTokensReward seasonTokens;
    public required AccountProgressReward accountProgressReward;
}
