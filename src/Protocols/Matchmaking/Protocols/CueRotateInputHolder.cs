using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Protocols.Common;

namespace Common.Matchmaking.Protocols.CueRotateInputHolder;

public sealed class ServerContext
{
    /// <summary>None while the opponent does not turn the cue.</summary>
    public InitialContext? initialContext;

    public sealed class InitialContext
    {
        public int stateId;
        public InputIndex inputIndex;
        public required TransactionId transactionId;
        public uint startAngle;

        /// <summary>Until then the server has played the gesture.</summary>
        public DateTime finishEvaluateTimestamp;

        public uint currentServerAngle;
    }
}
