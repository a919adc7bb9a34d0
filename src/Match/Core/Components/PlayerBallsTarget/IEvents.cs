/*
 * Signals a new target group without payload; handlers read the model.
 */
namespace Common.Core.Components.PlayerBallsTarget;

public interface IEvents
{
    event Action? onTargetBallsChanged;
}
