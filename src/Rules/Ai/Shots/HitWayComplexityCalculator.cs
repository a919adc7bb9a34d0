using System.Numerics;
using Billiard.Physics;
using Common.Core.Helpers;

namespace Client.Core.Ai.Shots;

/// <summary>How hard a shot into a pocket is: by how far the balls must run and how exactly they must be hit.</summary>
public static class HitWayComplexityCalculator
{
    private const float DegreesPerRadian = 57.29578f;

    /// <summary>None for a shot that can't be judged, which isn't played either.</summary>
    public static float? CalculateComplexity(HitWay hitWay, DifficultyDataModel difficulty, ActiveBalls balls, Ball cueBall,
        IReadOnlyDictionary<int, BilliardPhysicsPocketConfig> pockets)
    {
        if (CalculateAngleComplexity(hitWay, balls, cueBall, pockets) is not { } angle)
            return null;
        var force = CalculateForceComplexity(hitWay, difficulty, balls, pockets);
        return (float)(Math.Pow(force, difficulty.forceComplexityPow) * difficulty.forceComplexityWeight
            + Math.Pow(angle, difficulty.angleComplexityPow) * (1 - difficulty.forceComplexityWeight));
    }

    /// <summary>By the length of the way from the first ball on.</summary>
    public static float CalculateForceComplexity(
        HitWay hitWay, DifficultyDataModel difficulty, ActiveBalls balls, IReadOnlyDictionary<int, BilliardPhysicsPocketConfig> pockets)
    {
        var point = hitWay.cueBallPosition;
        var length = 0f;
        for (var i = 0; i < hitWay.path.nodes.Count; i++)
        {
            var next = hitWay.path.nodes[i] switch
            {
                HitPathBallNode ball => balls.GetBall(ball.ballId).position,
                HitPathWallNode wall => wall.reflectedBallPosition,
                HitPathPocketNode pocket => (Vector2)pockets[pocket.pocketId].position,
                var node => throw new ArgumentOutOfRangeException(nameof(hitWay), node, null),
            };
            if (i > 0 && hitWay.path.nodes[i] is not HitPathWallNode)
                length += Vector2.Distance(point, next);
            point = next;
        }
        return length * difficulty.forceComplexityNormalizationMult;
    }

    /// <summary>0 when the shot forgives all that its geometry can, 1 when there is a single direction.</summary>
    public static float? CalculateAngleComplexity(
        HitWay hitWay, ActiveBalls balls, Ball cueBall, IReadOnlyDictionary<int, BilliardPhysicsPocketConfig> pockets)
    {
        var nodes = hitWay.path.nodes;
        var reference = nodes[0] switch
        {
            HitPathBallNode ball when nodes[^1] is HitPathPocketNode pocket =>
                GetPocketAngle(balls.GetBall(ball.ballId).position, cueBall, pockets[pocket.pocketId]),
            HitPathBallNode => throw new Exception("Wrong node type for last node in path"),
            HitPathWallNode wall =>
                2 * MathF.Atan(cueBall.radius / (Vector2.Distance(wall.reflectedBallPosition, cueBall.position) * 0.5f)) * DegreesPerRadian,
            var node => throw new ArgumentOutOfRangeException(nameof(hitWay), node, null),
        };
        if (reference == 0)
            return null;
        var angle = (float)hitWay.cueHitDirectionsCone.GetConeAngle() * DegreesPerRadian;
        return float.Clamp(1 - MathF.Abs(angle / reference), 0, 1);
    }

    /// <summary>How wide the pocket's opening looks from the cue ball, carried over to the far side of the ball.</summary>
    private static float GetPocketAngle(Vector2 ballPosition, Ball cueBall, BilliardPhysicsPocketConfig pocket)
    {
        var fromPocket = ballPosition - (Vector2)pocket.position;
        var distance = fromPocket.Length();
        var behind = fromPocket / distance * cueBall.radius;
        var angle = MathF.Atan((float)pocket.radius / distance);
        var toBall = ballPosition - cueBall.position;
        return VectorUtilities.Angle(toBall + behind.Rotate(angle), toBall + behind.Rotate(-angle));
    }
}
