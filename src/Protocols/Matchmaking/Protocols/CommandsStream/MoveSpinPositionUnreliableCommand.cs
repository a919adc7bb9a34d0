/*
 * Carries the spin point between the reliable start and end commands.
 */
using Common.Matchmaking.Protocols.Math;

namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class MoveSpinPositionUnreliableCommand : BaseUnreliableCommand
{
    public required Vector2 position;
    public TimeSpan elapsedTime;
}
