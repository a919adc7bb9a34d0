/*
 * Replaces the cue ball; passing null leaves the model without one.
 */
namespace Common.Core.Components.CueBall;

using BilliardBall = BilliardBall.BilliardBall;

public interface IController
{
    void Set(BilliardBall? ball);
}
