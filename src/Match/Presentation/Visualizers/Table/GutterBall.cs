namespace Common.Core.Visualizers.Table;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>A ball on its way through the gutter, whose length counts as 1.</summary>
public sealed class GutterBall(BilliardBall ball)
{
    public readonly BilliardBall ball = ball;
    public float splineNormalizedPos;
    public float splineNormalizedSpeed;
    public float splineNormalizedTarget;
    public GutterBallState state;

    /// <summary>Seconds since the ball fell, until it starts.</summary>
    public float time;
}

public enum GutterBallState
{
    StartDelay = 0,
    Moving = 1,
    Stopped = 2,
}
