/*
 * Pairs account progress with season tokens for one applied match.
 */
namespace Common.GameplayProtocols.Player.WinStreakCore;

public sealed class LocalPlayerDelta
{
    public required AccountProgressReward accountProgressReward;
    public required SeasonTokensReward seasonTokens;
}
