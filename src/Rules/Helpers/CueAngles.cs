using System.Numerics;

namespace Common.Core.Helpers;

/// <summary>The cue's angles in degrees: at 0 it points left, at 90 up.</summary>
public static class CueAngles
{
    public static float FromDirection(Vector2 direction)
    {
        var angle = VectorUtilities.Angle(direction, -Vector2.UnitX);
        return direction.Y > 0 ? angle : -angle;
    }

    /// <summary>Towards the nearest of the balls, or to the right, where the rack lies, without any.</summary>
    /// <param name="others">What they hide comes last.</param>
    public static float ToNearest(Vector2 cueBall, IEnumerable<Vector2> balls, IEnumerable<Vector2> others) =>
        FromDirection(balls.Select(ball => ball - cueBall).DefaultIfEmpty(Vector2.UnitX)
            .MinBy(way => (others.Any(other => Hides(other - cueBall, way)), way.LengthSquared())));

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

    private static bool Hides(Vector2 other, Vector2 way)
    {
        var length = way.Length();
        return Vector2.Dot(other, way) / length is var along && along > 0 && along < length
            && MathF.Abs(other.X * way.Y - other.Y * way.X) / length < 2 * BilliardHelpers.BallRadius;
    }
}
