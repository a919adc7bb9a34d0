/*
 * Carries the last cue angle reliably, whatever updates were lost before.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

/// <summary>Ends the gesture.</summary>
public sealed class RotateCueReliableCommand : BaseReliableCommand
{
    public uint angle;
    public TimeSpan elapsedTime;
}
