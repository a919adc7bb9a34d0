/*
 * Narrow view for code that needs just the local player's turn check.
 */
namespace Common.Core.Components.ControllingParticipant;

public interface IIsPlayerTurn
{
    bool isPlayerTurn { get; }
}
