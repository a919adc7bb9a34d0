namespace Orvex;

/// <summary>A value that is picked between two ends for every particle.</summary>
public readonly record struct Spread(float min, float max)
{
    public static implicit operator Spread(float value) => new(value, value);

    public static implicit operator Spread((float min, float max) ends) => new(ends.min, ends.max);

    public float At(float share) => min + (max - min) * share;
}
