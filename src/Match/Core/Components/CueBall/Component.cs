/*
 * Keeps the current cue ball, or null, and replaces it without notice.
 */
namespace Common.Core.Components.CueBall;

using BilliardBall = BilliardBall.BilliardBall;

public sealed class Component(BilliardBall? ball) : IModel, IController
{
    public BilliardBall? ball { get; private set; } = ball;

    public void Set(BilliardBall? ball) => this.ball = ball;
}
