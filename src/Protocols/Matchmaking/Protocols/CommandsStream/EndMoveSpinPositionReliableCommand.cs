/*
 * Closes a spin point move reliably with its last position.
 */
using Common.Matchmaking.Protocols.Math;

namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class EndMoveSpinPositionReliableCommand : BaseReliableCommand
{
    public required Vector2 position;
    public TimeSpan elapsedTime;
}
