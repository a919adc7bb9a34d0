/*
 * Carries the last position of a dragged ball reliably, so lost updates do not matter.
 */
using Common.Matchmaking.Protocols.Math;

namespace Common.Matchmaking.Protocols.CommandsStream;

/// <summary>Ends the gesture.</summary>
public sealed class DragBallReliableCommand : BaseReliableCommand
{
    public int ballId;
    public required Vector2 newPosition;
    public TimeSpan elapsedTime;
}
