/*
 * Opens a cue pull reliably with its first pull and force.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class StartCuePullReliableCommand : BaseReliableCommand
{
    public uint cuePull;
    public uint forceNorm;
}
