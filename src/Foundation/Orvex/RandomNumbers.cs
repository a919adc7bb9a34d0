using System.Numerics;

namespace Orvex;

/// <summary>A shared source of chance. What has to come out the same on both ends draws from a seed of its own.</summary>
public sealed class RandomNumbers(Random source)
{
    /// <summary>From 0 to 1.</summary>
    public float value => source.NextSingle();

    /// <summary>A point within the circle of radius 1.</summary>
    public Vector2 insideUnitCircle
    {
        get
        {
            var (sin, cos) = MathF.SinCos(source.NextSingle() * MathF.Tau);
            return new Vector2(cos, sin) * MathF.Sqrt(source.NextSingle());
        }
    }

    /// <summary>Both ends included.</summary>
    public float Range(float min, float max) => min + (max - min) * (float)(source.Next() / (int.MaxValue - 1.0));

    /// <summary>The upper end excluded.</summary>
    public int Range(int min, int max) => max > min ? source.Next(min, max) : min;

    /// <summary>A generator whose draws leave this source alone.</summary>
    public Random CreateGenerator() => new(Range(0, int.MaxValue));
}
