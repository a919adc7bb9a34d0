/*
 * Adds balls to the match's collection and removes them.
 */
namespace Common.Core.Components.Balls;

using BilliardBall = BilliardBall.BilliardBall;

public interface IController
{
    void AddBall(BilliardBall ball);
    void RemoveBall(BilliardBall ball);
}
