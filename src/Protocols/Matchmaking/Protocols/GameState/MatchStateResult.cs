/*
 * Reports how one match state ended: its id, the fall reason, the streak count and, once the match
 * is decided, who won and how.
 */
using Common.DataTypes;

namespace Common.Matchmaking.Protocols.GameState;

public sealed class MatchStateResult
{
    public int stateId;
    public FallReason fallReason;

    /// <summary>None while the match goes on.</summary>
    public Winner? winner;

    public int streaksCount;

    public sealed class Winner
    {
        public int winnerIndex;
        public Reason reason;

        public enum Reason
        {
            Regular = 0,
            Denial = 1,
            PerfectRaw = 2,
        }
    }
}
