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

    /// <summary>Whether a cue that points at the ball's middle sends the cue ball there, and not into another ball or a jaw.</summary>
    public static bool IsMetFirst(BilliardPhysics physics, int cueBall, int ball)
    {
        var contactOnly = new PredictCalculationConfig { accuracyPredictLengthRange = _noLine, bouncePredictLenghtRange = _noLine };
        var way = Vector2.Normalize((Vector2)(physics.GetPosition(ball) - physics.GetPosition(cueBall)));
        return physics.GetPredict(contactOnly, cueBall, (QVector2)way, QVector2.zero, quelnum.Zero)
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
