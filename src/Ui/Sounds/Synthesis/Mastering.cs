namespace Common.Sounds.Synthesis;

/// <summary>Brings every sound to one loudness.</summary>
internal static class Mastering
{
    private const float Loudness = 0.16f;
    private const float Peak = 0.9f;

    /// <summary>Up to here what is too high gets rounded off; beyond, the whole sound is made softer.</summary>
    private const float HighestPeak = 1.5f * Peak;

    private const float Window = 0.06f;
    private const float LowestHeard = 160;

    public static float[] Master(this Wave wave)
    {
        wave.HighPass(25);
        if (!wave.isLoop)
            wave.Edges(0.0004f, 0.02f);
        var gain = Loudness / GetLoudness(wave.samples);
        var peak = wave.samples.Max(MathF.Abs);
        gain = Math.Min(gain, HighestPeak / peak);
        var isRounded = peak * gain > Peak;
        foreach (ref var sample in wave.samples.AsSpan())
        {
            var level = sample * gain / Peak;
            // level at 1.5, and straight where it's low
            sample = Peak * (isRounded ? level - level * level * level * 4 / 27 : level);
        }
        return wave.samples;
    }

    /// <summary>That of the loudest moment, without the lows that the ear makes little of.</summary>
    private static float GetLoudness(float[] samples)
    {
        var filter = new Filter(LowestHeard, 0.7f);
        var share = 1 / (Window * Wave.Rate);
        var (loudest, power) = (0f, 0f);
        foreach (var sample in samples)
        {
            var heard = filter.High(sample);
            power += (heard * heard - power) * share;
            loudest = Math.Max(loudest, power);
        }
        return MathF.Sqrt(loudest);
    }
}
