/*
 * Turns a way into the force and direction of the cue. CalculateHitParameters takes a fixed force
 * where the path leads to no pocket or goes over a cushion, and otherwise has GetLeastForce search
 * for one by asking the physics again and again.
 */
using System.Numerics;
using Billiard.Physics;
using Quelnum;

namespace Client.Core.Ai.Shots;

/// <summary>How a way is played: through the middle of its cone, as softly as it still works, without spin.</summary>
public sealed class HitParametersCalculator
{
    private const float ForceCalculationTolerance = 0.1f;
    private const int ForceCalculationSteps = 10;

    /// <summary>
    /// Reused between calls to spare allocations, so one instance can't work on two ways at the
    /// same time.
    /// </summary>
    private readonly List<int> _forceCalculationBallsIndices = new(3);

    public HitParameters CalculateHitParameters(HitWay hitWay, float cueMaxForce, BilliardPhysics physics, DifficultyDataModel difficulty,
        ActiveBalls balls, Ball cueBall, IReadOnlyDictionary<int, BilliardPhysicsPocketConfig> pockets)
    {
        var direction = hitWay.cueHitDirectionsCone.GetMidDirection();
        var force = !hitWay.path.toPocket ? cueMaxForce
            : hitWay.path.overWall ? difficulty.wallForceMult * cueMaxForce
            : GetLeastForce(hitWay, direction, cueMaxForce, physics, balls, cueBall, pockets);
        return new HitParameters(force, Vector2.Zero, (Vector2)direction);
    }

    /// <summary>Infinite when even the cue's whole force isn't enough.</summary>
    private float GetLeastForce(HitWay hitWay, QVector2 direction, float cueMaxForce, BilliardPhysics physics,
        ActiveBalls balls, Ball cueBall, IReadOnlyDictionary<int, BilliardPhysicsPocketConfig> pockets)
    {
        _forceCalculationBallsIndices.Clear();
        var point = hitWay.cueBallPosition;
        var lastDistance = 0f;
        // Collects the balls in the order of travel and remembers the last position, so the
        // distance runs from the last ball to the pocket, or from the cue ball if there is no ball
        // between.
        foreach (var node in hitWay.path.nodes)
        {
            if (node is HitPathBallNode ball)
            {
                _forceCalculationBallsIndices.Add(ball.ballId);
                point = balls.GetBall(ball.ballId).position;
            }
            else if (node is HitPathPocketNode pocket)
            {
                lastDistance = Vector2.Distance(point, (Vector2)pockets[pocket.pocketId].position);
                break;
            }
        }

        // Everything up to the first bound failed, and the second is the least force that worked
        // so far. With a maximum of 8 and 3 needed, the tests are 8, 4, 2, 3, 2.5, 2.75 and 2.875,
        // and 3 is returned.
        var (tooLittle, enough) = (0f, float.PositiveInfinity);
        var force = cueMaxForce;
        for (var step = 0; step < ForceCalculationSteps; step++)
        {
            if (physics.WillTargetBeReached(_forceCalculationBallsIndices, (QVector2)hitWay.cueBallPosition,
                (quelnum)cueBall.radius, (quelnum)lastDistance, (quelnum)force, direction))
                enough = force;
            else if (step == 0)
                break;
            else
                tooLittle = force;

            var next = (tooLittle + enough) / 2;
            if (MathF.Abs(next - force) < ForceCalculationTolerance)
                break;
            force = next;
        }
        // A force that passed the test, never an untested midpoint, or infinity if none did.
        return enough;
    }
}
