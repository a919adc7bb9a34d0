using System.Numerics;
using Billiard.Physics;
using Client.Core.Rules;
using Common.DataTypes;

namespace Client.Core.Ai.Shots;

/// <summary>A ball on the table as the shooter sees it.</summary>
public readonly record struct Ball(float radius, Vector2 position, Ball.BallType ballType)
{
    public enum BallType
    {
        Undefined = 0,
        Cue = 1,
        Forbidden = 2,
        Target = 3,
    }
}

/// <summary>The balls on the table by their ids in the physics, in the order of the rack.</summary>
public sealed class ActiveBalls
{
    private readonly Dictionary<int, Ball> _balls = new(16);

    public IReadOnlyDictionary<int, Ball> balls => _balls;

    public void Set(BilliardPhysics physics, int cueBallId, IReadOnlyList<BallType> balls, PlayerBallsTargets targets)
    {
        _balls.Clear();
        foreach (var (id, type) in balls.Index())
        {
            var ball = physics.GetBallInfo(id);
            if (ball.pocketed)
                continue;
            var role = id == cueBallId ? Ball.BallType.Cue
                : EightBallRules.IsRightBall(targets, type) ? Ball.BallType.Target
                : Ball.BallType.Forbidden;
            _balls.Add(id, new Ball((float)ball.radius, (Vector2)ball.position, role));
        }
    }

    public Ball GetBall(int ballId) => _balls[ballId];

    public bool IsTargetBall(int ballId) => _balls[ballId].ballType == Ball.BallType.Target;
}
