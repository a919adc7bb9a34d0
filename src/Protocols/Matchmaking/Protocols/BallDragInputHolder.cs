using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Protocols.Common;
using Common.Matchmaking.Protocols.Math;

namespace Common.Matchmaking.Protocols.BallDragInputHolder;

public sealed class ServerContext
{
    /// <summary>None while the opponent drags no ball.</summary>
    public InitialContext? initialContext;

    public sealed class InitialContext
    {
        public int stateId;
        public InputIndex inputIndex;
        public required TransactionId transactionId;
        public int ballId;
        public required Vector2 startPosition;

        /// <summary>Until then the server has played the gesture.</summary>
        public DateTime finishEvaluateTimestamp;

        public required Vector2 currentServerPosition;
    }
}
