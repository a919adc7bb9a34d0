/*
 * Tells a client of a signed change in the soft amount.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class ApplySoftDeltaCommand : BaseReliableCommand
{
    public long delta;
}
