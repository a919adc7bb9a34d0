using System.Numerics;

namespace Common.Core.Helpers;

public static class VectorUtilities
{
    private const float ShortestDirection = 1e-5f;
    private const float SmallestTurn = 0.000001f;
    private const float SmallestAngleDenominator = 1e-15f;
    private const float DegreesPerRadian = 57.29578f;

    /// <summary>In degrees; 0 when a vector has no direction.</summary>
    public static float Angle(Vector2 a, Vector2 b) => Angle(new Vector3(a, 0), new Vector3(b, 0));

    public static float Angle(Vector3 a, Vector3 b)
    {
        var denominator = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return denominator < SmallestAngleDenominator
            ? 0
            : MathF.Acos(float.Clamp(Vector3.Dot(a, b) / denominator, -1, 1)) * DegreesPerRadian;
    }

    /// <summary>The turn from the first to the second, against the clock.</summary>
    public static float SignedAngle(Vector2 from, Vector2 to) =>
        from.X * to.Y - from.Y * to.X >= 0 ? Angle(from, to) : -Angle(from, to);

    /// <summary>One unit long; zero when the vector is too short to have a direction.</summary>
    public static Vector2 Normalized(this Vector2 vector)
    {
        var length = vector.Length();
        return length > ShortestDirection ? vector / length : Vector2.Zero;
    }

    public static Vector3 Normalized(this Vector3 vector)
    {
        var length = vector.Length();
        return length > ShortestDirection ? vector / length : Vector3.Zero;
    }

    public static Vector2 Rotate(this Vector2 vector, float angleRad)
    {
        var (sin, cos) = Math.SinCos(angleRad);
        return new Vector2(
            vector.X * (float)cos - vector.Y * (float)sin,
            vector.X * (float)sin + vector.Y * (float)cos);
    }

    /// <summary>Turns further about the rotation vector, by its length in radians, as seen from the world.</summary>
    public static Quaternion AngularRotation(this Quaternion rotation, Vector3 angularRotation)
    {
        var angle = angularRotation.Length();
        if (angle < SmallestTurn)
            return rotation;

        var (sin, cos) = Math.SinCos(angle * 0.5);
        // scaled by the angle, which normalizing takes out again
        var turned = new Quaternion(angularRotation * (float)sin, (float)(angle * cos)) * rotation;
        var length = turned.Length();
        return length < float.Epsilon ? Quaternion.Identity : turned * (1 / length);
    }
}
