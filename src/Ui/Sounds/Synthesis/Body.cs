using System.Runtime.Intrinsics;

namespace Common.Sounds.Synthesis;

/// <summary>One way in which a body rings: how high, how loud, and how long until it has fallen by 60 decibels.</summary>
internal readonly record struct Mode(float frequency, float gain, float seconds);

/// <summary>Anything that rings when it is struck: a ball, a board, a bar of metal.</summary>
internal sealed class Body(params Mode[] modes)
{
    private const float HighestFrequency = 0.45f * Wave.Rate;

    /// <summary>The same body, smaller or larger.</summary>
    public Body Tune(float ratio) =>
        new([.. modes.Select(mode => mode with { frequency = mode.frequency * ratio })]);

    /// <summary>No two strikes meet it in the same place.</summary>
    public Body Vary(int take)
    {
        const float Pitch = 0.03f;
        const float Strength = 0.3f;
        var random = new Random(take);
        var size = Near(Pitch);
        return new([.. modes.Select(mode => new Mode(mode.frequency * size * Near(Pitch / 3), mode.gain * Near(Strength), mode.seconds))]);

        float Near(float spread) => 1 + spread * (2 * random.NextSingle() - 1);
    }

    /// <summary>Struck by a point, so that only its own tones are heard, until they have died away or the time is up.</summary>
    public Wave Ring(float seconds = float.MaxValue)
    {
        var point = new Wave(2f / Wave.Rate);
        point.samples[0] = 1;
        return Strike(point, seconds);
    }

    /// <summary>Struck or rubbed by something that has a sound of its own.</summary>
    public Wave Strike(Wave by, float seconds = float.MaxValue)
    {
        var longest = by.seconds + modes.Max(static mode => mode.seconds);
        var result = new Wave(by.isLoop ? by.seconds : Math.Min(longest, seconds), by.isLoop);
        foreach (var together in modes.Where(static mode => mode.frequency < HighestFrequency).Chunk(Vector256<float>.Count))
            Add(together, by, result);
        return result;
    }

    /// <summary>Each mode is a point that circles and draws nearer to the middle; a push moves it away.</summary>
    private static void Add(Mode[] modes, Wave by, Wave result)
    {
        // without it what has died away becomes so small that processors take ages over it
        const float Whisper = 1e-20f;

        var (across, along, push) = (Circle(MathF.Cos), Circle(MathF.Sin), Fill(static mode => mode.gain));
        var (x, y) = (Vector256.Create(0f), Vector256.Create(0f));
        var (from, to) = (by.samples, result.samples);
        // a loop comes to its start still ringing from its end
        for (var i = by.isLoop ? -from.Length : 0; i < to.Length; i++)
        {
            var place = i < 0 ? i + from.Length : i;
            var moved = x + push * ((place < from.Length ? from[place] : 0) + Whisper);
            (x, y) = (moved * across - y * along, moved * along + y * across);
            if (i >= 0)
                to[i] += Vector256.Sum(y);
        }

        Vector256<float> Circle(Func<float, float> part) => Fill(mode =>
            MathF.Pow(0.001f, 1 / (mode.seconds * Wave.Rate)) * part(mode.frequency * MathF.Tau / Wave.Rate));

        Vector256<float> Fill(Func<Mode, float> value)
        {
            var values = new float[Vector256<float>.Count];
            for (var i = 0; i < modes.Length; i++)
                values[i] = value(modes[i]);
            return Vector256.Create(values);
        }
    }
}
