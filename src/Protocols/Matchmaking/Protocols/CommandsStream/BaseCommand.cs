using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Protocols.Common;

namespace Common.Matchmaking.Protocols.CommandsStream;

/// <summary>Something that a participant did, as the server passes it on.</summary>
public abstract class BaseCommand
{
    /// <summary>None for what holds in any state.</summary>
    public int? stateId;

    public DateTime timestamp;
    public required TransactionId transactionId;
    public InputIndex inputIndex;
}
