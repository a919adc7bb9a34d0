/*
 * Carries the cue angle between the reliable start and end commands.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class RotateCueUnreliableCommand : BaseUnreliableCommand
{
    public uint angle;
    public TimeSpan elapsedTime;
}
