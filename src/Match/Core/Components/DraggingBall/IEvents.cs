/*
 * Signals drag changes without arguments, so listeners must read the model for details.
 */
namespace Common.Core.Components.DraggingBall;

public interface IEvents
{
    event Action? onAllBallDraggableByCheatChanged;
    event Action? onDragStateChanged;
    event Action? onDragBall;
}
