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
        foreach (var mode in modes)
            if (mode.frequency < HighestFrequency)
                Add(mode, by, result);
        return result;
    }

    private static void Add(Mode mode, Wave by, Wave result)
    {
        var radius = Math.Pow(0.001, 1.0 / (mode.seconds * Wave.Rate));
        var angle = mode.frequency * Math.Tau / Wave.Rate;
        var (back1, back2) = (2 * radius * Math.Cos(angle), -radius * radius);
        var gain = mode.gain * Math.Sin(angle);
        var (last, beforeLast) = (0.0, 0.0);
        var (from, to) = (by.samples, result.samples);
        // a loop comes to its start still ringing from its end
        for (var i = by.isLoop ? -from.Length : 0; i < to.Length; i++)
        {
            var place = i < 0 ? i + from.Length : i;
            var next = back1 * last + back2 * beforeLast + (place < from.Length ? from[place] * gain : 0);
            (beforeLast, last) = (last, next);
            if (i >= 0)
                to[i] += (float)next;
        }
    }
}
