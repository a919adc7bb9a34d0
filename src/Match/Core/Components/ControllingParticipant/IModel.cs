/*
 * Describes the current turn: both players' indices, who is in control, and how its time stands.
 */
namespace Common.Core.Components.ControllingParticipant;

public interface IModel : IIsPlayerTurn
{
    int localPlayerIndex { get; }
    int opponentPlayerIndex { get; }
    int controllingIndex { get; }

    /// <summary>Negative after the deadline.</summary>
    TimeSpan turnTimeLeft { get; }
    bool isTimeoutReached { get; }
}
