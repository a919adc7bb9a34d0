/*
 * Describes a forced match end: reason, outcome and, optionally, made-up counts of balls and
 * attempts.
 */
using Common.DataTypes;

namespace Common.Matchmaking.Protocols.Cheats;

public sealed class ForcedFinishMatchContext
{
    public MatchFinishReason matchFinishReason;
    public bool isWin;
    public History? history;

    public sealed class History
    {
        public int pocketedBalls;
        public int attempts;
    }
}
