using Common.Sounds.Synthesis;

namespace Common.Sounds.Assets;

/// <summary>What balls, cue and table sound like. Takes of one sound differ a little, as no two hits are the same.</summary>
internal static class TableSounds
{
    // hard resin: nearly all click, with a little of the slate below
    private static readonly Body _ball = new(new(2350, 1, 0.036f), new(3650, 0.9f, 0.028f), new(6100, 0.8f, 0.016f),
        new(1180, 0.3f, 0.03f), new(430, 0.14f, 0.05f));
    private static readonly Body _cue = new(new(165, 0.3f, 0.09f), new(370, 0.6f, 0.07f), new(790, 1, 0.05f), new(1420, 0.8f, 0.034f),
        new(2500, 0.5f, 0.02f));
    private static readonly Body _cushion = new(new(104, 0.4f, 0.17f), new(185, 0.6f, 0.13f), new(330, 0.8f, 0.09f), new(690, 0.8f, 0.05f),
        new(1250, 0.45f, 0.03f));
    private static readonly Body _leather = new(new(150, 0.8f, 0.12f), new(310, 0.8f, 0.08f), new(620, 0.6f, 0.05f), new(1300, 0.3f, 0.03f));
    private static readonly Body _wood = new(new(265, 0.7f, 0.12f), new(590, 0.9f, 0.075f), new(1120, 0.7f, 0.045f), new(1950, 0.45f, 0.026f));

    // a ball that rolls over boards sets them off all the time
    private static readonly Body _boards = new(new(190, 0.5f, 0.08f), new(340, 0.6f, 0.06f), new(610, 0.6f, 0.04f),
        new(1080, 0.5f, 0.03f), new(1750, 0.35f, 0.02f), new(2900, 0.2f, 0.015f));

    public static Wave HitBall(int take) =>
        _ball.Vary(take).Strike(Wave.Push(0.00018f, take)).Add(Wave.Noise(0.002f, take).HighPass(3000).Decay(0.002f), gain: 0.35f)
            .Room(0.1f, 0.22f);

    /// <summary>The tip is leather: it stays on the ball for longer than a ball does.</summary>
    public static Wave HitCue(int take) =>
        _cue.Vary(take).Strike(Wave.Push(0.0006f, take)).Add(Wave.Noise(0.008f, take).BandPass(1800).Decay(0.007f), gain: 0.3f)
            .Room(0.09f, 0.2f);

    public static Wave HitWall(int take) =>
        _cushion.Vary(take).Strike(Wave.Push(0.0016f, take)).Add(Wave.Noise(0.07f, take).BandPass(1300, 0.8f).Decay(0.06f), gain: 0.16f)
            .Room(0.06f, 0.2f);

    /// <summary>Into the leather, against the wood and down.</summary>
    public static Wave DropIntoPocket(int take)
    {
        var wave = new Wave()
            .Add(_leather.Vary(take).Strike(Wave.Push(0.001f, take))).Add(Wave.Noise(0.05f, take).BandPass(900).Decay(0.04f), gain: 0.3f)
            .Add(Roll(2, take).Shape(static part => MathF.Min(1, part * 8) * MathF.Pow(1 - part, 1.5f)), 0.16f, 0.016f);
        var random = new Random(take);
        var (at, gain) = (0.085f, 0.85f);
        for (var knock = 0; knock < 5; knock++)
        {
            wave.Add(Knock(take + knock, 0.85f + 0.3f * random.NextSingle()), at, gain);
            at += 0.06f + 0.06f * random.NextSingle();
            gain *= 0.6f;
        }
        return wave.Room(0.07f, 0.25f);
    }

    public static Wave RollInGutter() => Roll(2.4f, 5);

    /// <summary>Fifteen balls pushed together in the rack.</summary>
    public static Wave ShakeBalls()
    {
        var wave = new Wave();
        var random = new Random(15);
        foreach (var (start, strength) in new[] { (0.02f, 0.7f), (0.26f, 0.9f), (0.47f, 0.8f), (0.7f, 1) })
        {
            wave.Add(Wave.Noise(0.2f, (int)(start * 100)).BandPass(1300, 0.8f).Swell(0.7f), start, 0.1f * strength);
            wave.Add(Knock(3, 0.8f), start + 0.15f, 0.35f * strength);
            for (var ball = 0; ball < 9; ball++)
                wave.Add(HitBall(random.Next()), start + 0.13f + 0.075f * random.NextSingle(), strength * (0.1f + 0.35f * random.NextSingle()));
        }
        return wave.Room(0.07f, 0.25f);
    }

    public static Wave Knock(int take, float pitch = 1) =>
        _wood.Tune(pitch).Vary(take).Strike(Wave.Push(0.0004f / pitch, take))
            .Add(Wave.Noise(0.004f, take).HighPass(1500).Decay(0.004f), gain: 0.12f);

    /// <summary>Has no end, for as long as a ball rolls.</summary>
    private static Wave Roll(float seconds, int take)
    {
        var surface = Wave.Noise(seconds, take, isLoop: true).LowPass(1500);
        // no ball runs evenly; whole turns within the loop keep it seamless
        var (slow, fast) = (MathF.Tau * MathF.Round(seconds * 1.3f), MathF.Tau * MathF.Round(seconds * 7));
        surface.Shape(part => 1 + 0.3f * MathF.Sin(part * slow) + 0.35f * MathF.Sin(part * fast + MathF.Sin(part * slow)));
        return _boards.Strike(surface);
    }
}
