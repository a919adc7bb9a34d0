namespace Common.Matchmaking.Protocols.Common;

/// <summary>The server's transaction that a command comes from.</summary>
public sealed class TransactionId
{
    public long id;
}
