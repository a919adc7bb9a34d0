using System.Numerics;

namespace Common.Core.Helpers;

/// <summary>The cue's angles in degrees: at 0 it points left, at 90 up.</summary>
public static class CueAngles
{
    private const float DegreesPerRadian = 57.29578f;
    private const float SmallestLength = 1e-15f;

    public static float FromDirection(Vector2 direction)
    {
        var angle = GetAngle(direction, -Vector2.UnitX);
        return direction.Y > 0 ? angle : -angle;
    }

    /// <summary>Between two directions, without a sign.</summary>
    public static float GetAngle(Vector2 from, Vector2 to)
    {
        var lengths = MathF.Sqrt(from.LengthSquared() * to.LengthSquared());
        return lengths < SmallestLength ? 0 : MathF.Acos(float.Clamp(Vector2.Dot(from, to) / lengths, -1, 1)) * DegreesPerRadian;
    }

    /// <summary>How far the cue must turn to point from one direction into another.</summary>
    public static float GetTurn(Vector2 from, Vector2 to)
    {
        var angle = GetAngle(from, to);
        return to.X * from.Y - to.Y * from.X >= 0 ? angle : -angle;
    }

    /// <summary>The shorter way from one angle to another.</summary>
    public static float GetDifference(float from, float to)
    {
        var difference = Repeat(to - from);
        return difference > 180 ? difference - 360 : difference;
    }

    /// <summary>The same angle from 0 to 360.</summary>
    public static float Repeat(float angle) => float.Clamp(angle - MathF.Floor(angle / 360) * 360, 0, 360);
}
