using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Protocols.Common;

namespace Common.Matchmaking.Protocols.CuePullInputHolder;

public sealed class ServerContext
{
    /// <summary>None while the opponent does not pull the cue.</summary>
    public InitialContext? initialContext;

    public sealed class InitialContext
    {
        public int stateId;
        public InputIndex inputIndex;
        public required TransactionId transactionId;
        public uint cuePull;
        public uint forceNorm;

        /// <summary>Until then the server has played the gesture.</summary>
        public DateTime finishEvaluateTimestamp;

        public uint currentServerCuePull;
        public uint currentServerForceNorm;
    }
}
