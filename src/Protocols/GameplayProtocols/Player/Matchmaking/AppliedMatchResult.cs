/*
 * Reports an applied match as separate changes for the local player and the opponent.
 */
namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class AppliedMatchResult : BaseMatchResult
{
    public bool won;
    public int clubIndex;
    public required LocalPlayerDelta localPlayerDelta;
    public required OpponentDelta opponentDelta;
}
