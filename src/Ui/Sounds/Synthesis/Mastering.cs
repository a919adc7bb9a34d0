namespace Common.Sounds.Synthesis;

/// <summary>Brings every sound to one loudness.</summary>
internal static class Mastering
{
    private const float Loudness = 0.16f;
    private const float Peak = 0.9f;

    /// <summary>Up to here what is too high gets rounded off; beyond, the whole sound is made softer.</summary>
    private const float HighestPeak = 1.5f * Peak;

    private const float Window = 0.06f;
    private const float LowestHeard = 100;

    public static float[] Master(this Wave wave)
    {
        wave.HighPass(25);
        if (!wave.isLoop)
            wave.Trim().Edges(0.0004f, 0.03f);
        return Level(wave.samples, GetLoudness(wave));
    }

    /// <summary>Both channels side by side.</summary>
    public static float[] Master(Wave left, Wave right)
    {
        left.HighPass(25);
        right.HighPass(25);
        var both = new float[2 * left.samples.Length];
        for (var i = 0; i < left.samples.Length; i++)
            (both[2 * i], both[2 * i + 1]) = (left.samples[i], right.samples[i]);
        return Level(both, Math.Max(GetLoudness(left), GetLoudness(right)));
    }

    private static float[] Level(float[] samples, float loudness)
    {
        var peak = samples.Max(MathF.Abs);
        var gain = Math.Min(Loudness / loudness, HighestPeak / peak);
        var isRounded = peak * gain > Peak;
        foreach (ref var sample in samples.AsSpan())
        {
            var level = sample * gain / Peak;
            // straight where it's low, flat at 1.5
            sample = Peak * (isRounded ? level - level * level * level * 4 / 27 : level);
        }
        return samples;
    }

    /// <summary>That of the loudest moment, without the lows that the ear makes little of.</summary>
    private static float GetLoudness(Wave wave)
    {
        var filter = new Filter(LowestHeard, 0.7f);
        const float Share = 1 / (Window * Wave.Rate);
        var (loudest, power) = (0f, 0f);
        foreach (var sample in wave.samples)
        {
            var heard = filter.High(sample);
            power += (heard * heard - power) * Share;
            loudest = Math.Max(loudest, power);
        }
        return MathF.Sqrt(loudest);
    }
}
