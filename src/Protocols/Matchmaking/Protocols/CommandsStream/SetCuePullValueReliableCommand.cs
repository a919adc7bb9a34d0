/*
 * Carries the last pull and force of the cue reliably, closing the gesture.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

/// <summary>Ends the gesture.</summary>
public sealed class SetCuePullValueReliableCommand : BaseReliableCommand
{
    public uint cuePull;
    public uint forceNorm;
    public TimeSpan elapsedTime;
}
