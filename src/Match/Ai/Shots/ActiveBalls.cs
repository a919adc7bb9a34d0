/*
 * Keeps a snapshot of the balls still on the table, each with its role for the shooter whose
 * targets Set was given. Positions are copied, so Set has to run again once balls have moved or
 * fallen.
 */
using System.Numerics;
using Billiard.Physics;
using Client.Core.Rules;
using Common.DataTypes;

namespace Client.Core.Ai.Shots;

/// <summary>The balls on the table by their ids in the physics, in the order of the rack.</summary>
public sealed class ActiveBalls
{
    private readonly Dictionary<int, Ball> _balls = new(16);

    public IReadOnlyDictionary<int, Ball> balls => _balls;

    public void Set(BilliardPhysics physics, int cueBallId, IReadOnlyList<Pool8Ball> balls, PlayerBallsTargets targets)
    {
        _balls.Clear();
        foreach (var (type, ball) in balls)
        {
            if (ball.pocketed)
                continue;
            // The cue ball is told by its id first; the rules are asked only about the others.
            var role = ball.physBallId == cueBallId ? Ball.BallType.Cue
                : EightBallRules.IsRightBall(targets, type) ? Ball.BallType.Target
                : Ball.BallType.Forbidden;
            _balls.Add(ball.physBallId, new Ball(ball.radius, (Vector2)physics.GetPosition(ball.physBallId), role));
        }
    }

    /// <summary>
    /// Throws for a pocketed ball, as Set leaves those out.
    /// </summary>
    public Ball GetBall(int ballId) => _balls[ballId];

    public bool IsTargetBall(int ballId) => _balls[ballId].ballType == Ball.BallType.Target;
}
