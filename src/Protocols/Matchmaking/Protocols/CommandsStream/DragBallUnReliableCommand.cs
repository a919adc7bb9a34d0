/*
 * Carries a ball's position during a drag, where a lost update is tolerable.
 */
using Common.Matchmaking.Protocols.Math;

namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class DragBallUnReliableCommand : BaseUnreliableCommand
{
    public int ballId;
    public required Vector2 newPosition;
    public TimeSpan elapsedTime;
}
