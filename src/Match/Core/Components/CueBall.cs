/*
 * Holds a reference to the cue ball, which may be null; Set swaps it without an event, so read it
 * afresh.
 */
namespace Common.Core.Components.CueBall;

using BilliardBall = BilliardBall.BilliardBall;

public interface IModel
{
    BilliardBall? ball { get; }
}

public interface IController
{
    void Set(BilliardBall? ball);
}

public sealed class Component(BilliardBall? ball) : IModel, IController
{
    public BilliardBall? ball { get; private set; } = ball;

    public void Set(BilliardBall? ball) => this.ball = ball;
}
