using System.Numerics;
using Billiard.Physics;
using Billiard.Physics.Prediction;
using QuarnMobile.MathHelpers;
using Quelnum;

namespace Common.Core.Helpers;

/// <summary>The cue's angles in degrees: at 0 it points left, at 90 up.</summary>
public static class CueAngles
{
    private static readonly Range<quelnum> _noLine = new(quelnum.Zero, quelnum.Zero);

    public static float FromDirection(Vector2 direction)
    {
        var angle = VectorUtilities.Angle(direction, -Vector2.UnitX);
        return direction.Y > 0 ? angle : -angle;
    }

    /// <summary>
    /// Towards the nearest of the balls, but those come last that lie behind others or the jaw of a pocket. Without any, to the right,
    /// where the rack lies.
    /// </summary>
    /// <param name="balls">By their ids in the physics.</param>
    public static float ToNearest(BilliardPhysics physics, int cueBall, IEnumerable<int> balls)
    {
        var contactOnly = new PredictCalculationConfig { accuracyPredictLengthRange = _noLine, bouncePredictLenghtRange = _noLine };
        var start = physics.GetPosition(cueBall);
        return FromDirection(balls.Select(ball => (ball, way: (Vector2)(physics.GetPosition(ball) - start)))
            .DefaultIfEmpty((ball: -1, way: Vector2.UnitX))
            .MinBy(target => (!IsMetFirst(target.ball, target.way), target.way.LengthSquared())).way);

        bool IsMetFirst(int ball, Vector2 way)
            => physics.GetPredict(contactOnly, cueBall, (QVector2)Vector2.Normalize(way), QVector2.zero, quelnum.Zero)
                is { hasNextBallAccuracyPredict: true, nextBallAccuracyPredict.ballId: var met } && met == ball;
    }

    /// <summary>How far the cue must turn to point from one direction into another.</summary>
    public static float GetTurn(Vector2 from, Vector2 to) => VectorUtilities.SignedAngle(to, from);

    /// <summary>The shorter way from one angle to another.</summary>
    public static float GetDifference(float from, float to)
    {
        var difference = Repeat(to - from);
        return difference > 180 ? difference - 360 : difference;
    }

    /// <summary>The same angle from 0 to 360.</summary>
    public static float Repeat(float angle) => float.Clamp(angle - MathF.Floor(angle / 360) * 360, 0, 360);
}
