/*
 * Opens a ball drag reliably, before DragBallUnReliableCommand updates it.
 */
using Common.Matchmaking.Protocols.Math;

namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class DragBallStartReliableCommand : BaseReliableCommand
{
    public int ballId;
    public required Vector2 startDragPosition;
}
