using System.Numerics;

namespace Common.Core.Helpers;

public static class VectorUtilities
{
    private const float SmallestTurn = 0.000001f;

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
