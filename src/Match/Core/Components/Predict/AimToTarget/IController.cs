/*
 * Takes the aim value to store, where null clears it.
 */
namespace Common.Core.Components.Predict.AimToTarget;

public interface IController
{
    void Set(float? aimToTarget);
}
