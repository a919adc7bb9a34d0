/*
 * Tells a client of a signed change in the hard amount.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class ApplyHardDeltaCommand : BaseReliableCommand
{
    public long delta;
}
