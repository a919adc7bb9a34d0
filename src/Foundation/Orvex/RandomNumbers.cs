using System.Numerics;

namespace Orvex;

/// A shared source of chance. What has to come out the same on both ends draws from a seed of its own.
public sealed class RandomNumbers(Random source)
{
    /// From 0 to 1.
    public float value => source.NextSingle();

    /// A point within the circle of radius 1.
    public Vector2 insideUnitCircle
    {
        get
        {
            var (sin, cos) = MathF.SinCos(source.NextSingle() * MathF.Tau);
            return new Vector2(cos, sin) * MathF.Sqrt(source.NextSingle());
        }
    }

    /// Both ends included.
    public float Range(float min, float max) => min + (max - min) * (float)(source.Next() / (int.MaxValue - 1.0));

    /// The upper end excluded.
    public int Range(int min, int max) => max > min ? source.Next(min, max) : min;

    /// A generator whose draws leave this source alone.
    public Random CreateGenerator() => new(Range(0, int.MaxValue));
}
