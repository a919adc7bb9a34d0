/*
 * Opens a turn of the cue reliably with its first angle.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class StartRotateCueReliableCommand : BaseReliableCommand
{
    public uint angle;
}
