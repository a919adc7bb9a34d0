using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Protocols.Common;
using Common.Matchmaking.Protocols.Math;

namespace Common.Matchmaking.Protocols.SpinPositionInputHolder;

public sealed class ServerContext
{
    /// <summary>None while the opponent does not move the spin point.</summary>
    public InitialContext? initialContext;

    public sealed class InitialContext
    {
        public int stateId;
        public InputIndex inputIndex;
        public required TransactionId transactionId;
        public required Vector2 startPosition;

        /// <summary>Until then the server has played the gesture.</summary>
        public DateTime finishEvaluateTimestamp;

        public required Vector2 currentServerPosition;
    }
}
