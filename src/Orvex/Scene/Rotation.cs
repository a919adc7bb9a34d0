using System.Numerics;

namespace Orvex;

public static class Rotation
{
    private const float ToRadians = MathF.PI / 180;

    /// <summary>Degrees; the turn about z comes first, then x, then y.</summary>
    public static Quaternion Euler(Vector3 degrees)
        => Quaternion.CreateFromYawPitchRoll(degrees.Y * ToRadians, degrees.X * ToRadians, degrees.Z * ToRadians);

    public static Quaternion Euler(float x, float y, float z) => Euler(new Vector3(x, y, z));

    /// <summary>Degrees from 0 to 360.</summary>
    public static Vector3 ToEuler(Quaternion q)
    {
        var sinX = 2 * (q.W * q.X - q.Y * q.Z);
        if (MathF.Abs(sinX) > .99999f)
        {
            // looking straight up or down, y and z turn about the same axis: all goes to y
            var y = 2 * MathF.Atan2(q.Y, q.W);
            return Positive(new Vector3(MathF.CopySign(MathF.PI / 2, sinX), y, 0));
        }
        return Positive(new Vector3(
            MathF.Asin(sinX),
            MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)),
            MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z))));
    }

    private static Vector3 Positive(Vector3 radians)
        => new(Positive(radians.X), Positive(radians.Y), Positive(radians.Z));

    private static float Positive(float radians)
    {
        var degrees = radians / ToRadians;
        return degrees < 0 ? degrees + 360 : degrees;
    }
}
