using Orvex;

namespace Common.Sounds.Synthesis;

/// <summary>
/// One channel of sound in the making: each step changes it and hands it on. It grows with what is added. But what runs
/// over the end of a loop goes on at its start, so a loop has no seam.
/// </summary>
internal sealed class Wave(float seconds = 0, bool isLoop = false)
{
    public const int Rate = AudioClip.DefaultSampleRate;

    private const int LongestEcho = 2 * Rate;

    public float[] samples { get; private set; } = new float[(int)(seconds * Rate)];
    public bool isLoop { get; } = isLoop;
    public float seconds => samples.Length / (float)Rate;

    public static Wave Noise(float seconds, int seed, bool isLoop = false)
    {
        var wave = new Wave(seconds, isLoop);
        var state = (uint)(seed + 1) * 2654435769;
        foreach (ref var sample in wave.samples.AsSpan())
        {
            state ^= state << 13;
            state ^= state >> 17;
            state ^= state << 5;
            sample = (int)state / (float)int.MaxValue;
        }
        return wave;
    }

    /// <summary>What two bodies that meet do to each other. The longer they touch, the duller it sounds.</summary>
    public static Wave Push(float seconds, int take)
    {
        const float Roughness = 0.7f;
        var wave = Noise(seconds, take);
        var length = wave.samples.Length;
        for (var i = 0; i < length; i++)
            wave.samples[i] = MathF.Sin(MathF.PI * (i + 0.5f) / length) * (1 + Roughness * wave.samples[i]) * MathF.PI / 2 / length;
        return wave;
    }

    /// <summary>A tone that glides, as a drum's or a whistle's.</summary>
    public static Wave Glide(float seconds, float fromPitch, float toPitch)
    {
        var wave = new Wave(seconds);
        var (phase, pitch) = (0.0, (double)fromPitch);
        var change = Math.Pow(toPitch / fromPitch, 1.0 / wave.samples.Length);
        foreach (ref var sample in wave.samples.AsSpan())
        {
            sample = (float)Math.Sin(phase);
            phase += pitch * Math.Tau / Rate;
            pitch *= change;
        }
        return wave;
    }

    public Wave Add(Wave other, float at = 0, float gain = 1)
    {
        var start = (int)(at * Rate);
        if (!isLoop && start + other.samples.Length > samples.Length)
            samples = [.. samples, .. new float[start + other.samples.Length - samples.Length]];
        for (int from = 0, to = start % Math.Max(1, samples.Length); from < other.samples.Length; to = 0)
        {
            var room = samples.AsSpan(to);
            var part = other.samples.AsSpan(from, Math.Min(room.Length, other.samples.Length - from));
            for (var i = 0; i < part.Length; i++)
                room[i] += part[i] * gain;
            from += part.Length;
        }
        return this;
    }

    /// <summary>Gain by the part of the wave that has passed, from 0 to 1.</summary>
    public Wave Shape(Func<float, float> gain)
    {
        // gains change slowly against samples
        const int Step = 16;
        var from = gain(0);
        for (var start = 0; start < samples.Length; start += Step)
        {
            var to = gain(Math.Min(1, (start + Step) / (float)samples.Length));
            var end = Math.Min(start + Step, samples.Length);
            for (var i = start; i < end; i++)
                samples[i] *= from + (to - from) * (i - start) / Step;
            from = to;
        }
        return this;
    }

    /// <summary>Falls by 60 decibels in that many seconds.</summary>
    public Wave Decay(float seconds)
    {
        var (gain, change) = (1.0, Math.Pow(0.001, 1 / (seconds * Rate)));
        foreach (ref var sample in samples.AsSpan())
        {
            sample *= (float)gain;
            gain *= change;
        }
        return this;
    }

    /// <summary>Rises to a peak at that part of its length and falls again.</summary>
    public Wave Swell(float peak = 0.5f) =>
        Shape(part => MathF.Pow(MathF.Sin(MathF.PI / 2 * (part < peak ? part / peak : (1 - part) / (1 - peak))), 2));

    /// <summary>Fades in and out within those seconds.</summary>
    public Wave Edges(float fadeIn, float fadeOut) =>
        Shape(part => Math.Min(1, Math.Min(part * seconds / fadeIn, (1 - part) * seconds / fadeOut)));

    /// <summary>Leaves off the end that nobody hears.</summary>
    public Wave Trim()
    {
        const float Unheard = 0.002f;
        var threshold = samples.Max(MathF.Abs) * Unheard;
        samples = samples[..(Array.FindLastIndex(samples, sample => MathF.Abs(sample) > threshold) + 1)];
        return this;
    }

    public Wave Reverse()
    {
        Array.Reverse(samples);
        return this;
    }

    /// <summary>Rounds off what is too loud, which also makes it fuller.</summary>
    public Wave Drive(float gain)
    {
        foreach (ref var sample in samples.AsSpan())
            sample = MathF.Tanh(sample * gain);
        return this;
    }

    public Wave LowPass(float frequency) => Run(new Filter(frequency, 0.7f).Low);

    public Wave HighPass(float frequency) => Run(new Filter(frequency, 0.7f).High);

    public Wave BandPass(float frequency, float sharpness = 1) => Run(new Filter(frequency, sharpness).Band);

    /// <summary>Moves the band evenly, as the ear hears it.</summary>
    public Wave Sweep(float fromFrequency, float toFrequency, float sharpness = 1)
    {
        const int Step = 32;
        var filter = new Filter(fromFrequency, sharpness);
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % Step == 0)
                filter.frequency = fromFrequency * MathF.Pow(toFrequency / fromFrequency, i / (float)samples.Length);
            samples[i] = filter.Band(samples[i]);
        }
        return this;
    }

    /// <summary>Puts the sound into a room, whose echo makes it longer.</summary>
    public Wave Room(float share, float seconds, int side = 0)
    {
        float[] dry = isLoop ? [.. samples] : [.. samples, .. new float[(int)(seconds * Rate)]];
        samples = [.. dry];
        Run(new Room(seconds, side).Next);
        for (var i = 0; i < dry.Length; i++)
            samples[i] = dry[i] + samples[i] * share;
        return this;
    }

    public Wave Run(Func<float, float> effect)
    {
        if (isLoop)
        {
            // the effect comes to the start with what the end left in it
            foreach (var sample in samples.AsSpan(Math.Max(0, samples.Length - LongestEcho)))
                effect(sample);
        }
        foreach (ref var sample in samples.AsSpan())
            sample = effect(sample);
        return this;
    }
}
