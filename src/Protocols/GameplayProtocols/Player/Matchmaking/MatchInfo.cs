/*
 * Identifies a match and records whether its result was applied.
 */
namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class MatchInfo
{
    public long matchId;
    public required string matchActionId;
    public bool resultApplied;
}
