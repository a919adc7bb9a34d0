/*
 * Draws random directions until one misses the pockets and the forbidden balls, or until the tries
 * run out and the last one drawn is played as it is.
 */
using System.Numerics;
using Billiard.Physics;
using QuarnMobile.MathHelpers;
using Quelnum;

namespace Client.Core.Ai.Shots;

/// <summary>The last resort: some direction, if possible past the pockets and the balls that must not be touched first.</summary>
public static class RandomHitCalculator
{
    public static Hit GetHit(float cueMaxForce, int cueBallId, Random random, DifficultyDataModel difficulty,
        ActiveBalls activeBalls, IReadOnlyDictionary<int, BilliardPhysicsPocketConfig> pockets)
    {
        var config = difficulty.billiardAiConfig;
        var cueBall = activeBalls.GetBall(cueBallId);
        var direction = RandomHelper.RandomNormalizedDirection(random);
        // each new direction uses up two of the tries
        for (var tries = 0; tries < config.randomHitTryLimit && IsDirectionInvalid(direction); tries += 2)
            direction = RandomHelper.RandomNormalizedDirection(random);

        // The path stays empty, so this way can't be given to HitWayComplexityCalculator, which
        // reads the first node. The complexity is set by hand below for that reason.
        var hitWay = new HitWay { type = HitWay.HitWayType.Random };
        var parameters = new HitParameters(config.randomHitForceMult * cueMaxForce, Vector2.Zero, direction);
        return new Hit(hitWay, parameters, complexity: 1, toPocketHit: false);

        bool IsDirectionInvalid(Vector2 direction) =>
            activeBalls.balls.Values.Any(ball => ball.ballType == Ball.BallType.Forbidden && Meets(ball.position, ball.radius, direction))
            || pockets.Values.Any(pocket => Meets((Vector2)pocket.position, (float)pocket.radius, direction));

        // Moves the cue ball to the origin and adds its radius to the obstacle's, so that its path
        // can be tested as a thin ray. Radii of 0.03 each and a factor of 1.1 give a circle of
        // 0.066.
        bool Meets(Vector2 center, float radius, Vector2 direction) => Raycasts.RayOnCircle(
            (QVector2)(center - cueBall.position), (quelnum)((radius + cueBall.radius) * config.randomHitObstacleRadiusMult),
            (QVector2)direction);
    }
}
