using System.Numerics;

namespace Orvex;

/// The engine's shared source of chance. Nothing that has to come out the same twice may use it.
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
}
