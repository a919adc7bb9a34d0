/*
 * Opens a spin point move reliably with its first position.
 */
using Common.Matchmaking.Protocols.Math;

namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class StartMoveSpinPositionReliableCommand : BaseReliableCommand
{
    public required Vector2 position;
}
