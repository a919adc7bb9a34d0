using Common.Sounds.Synthesis;

namespace Common.Sounds.Assets;

/// <summary>What balls, cue and table sound like. Takes of one sound differ a little, as no two hits are the same.</summary>
internal static class TableSounds
{
    // hard resin: nearly all click, with a little of the slate below
    private static readonly Body _ball = new(new(2450, 1, 0.034f), new(3700, 0.8f, 0.026f), new(6100, 0.45f, 0.014f),
        new(1150, 0.3f, 0.03f), new(420, 0.16f, 0.05f));
    private static readonly Body _cue = new(new(330, 0.6f, 0.07f), new(720, 0.9f, 0.05f), new(1380, 0.55f, 0.032f),
        new(2350, 0.3f, 0.018f), new(150, 0.5f, 0.09f));
    private static readonly Body _cushion = new(new(98, 1, 0.2f), new(172, 0.8f, 0.14f), new(305, 0.5f, 0.09f), new(640, 0.18f, 0.05f));
    private static readonly Body _leather = new(new(140, 1, 0.13f), new(290, 0.7f, 0.08f), new(560, 0.35f, 0.05f));
    private static readonly Body _wood = new(new(265, 0.8f, 0.12f), new(590, 0.8f, 0.075f), new(1120, 0.5f, 0.045f), new(1900, 0.25f, 0.025f));

    // a ball that rolls over boards sets them off all the time
    private static readonly Body _boards = new(new(165, 0.9f, 0.08f), new(310, 0.7f, 0.06f), new(560, 0.4f, 0.04f),
        new(980, 0.2f, 0.03f), new(1650, 0.08f, 0.02f));

    public static Wave HitBall(int take)
    {
        var ball = _ball.Tune(Vary(take, 0.05f));
        var contact = Wave.Noise(0.0011f, take).Decay(0.0016f);
        return new Wave(0.12f).Add(ball.Strike(contact)).Add(contact, gain: 0.25f).Room(0.09f, 0.22f);
    }

    public static Wave HitCue(int take)
    {
        var tip = Wave.Noise(0.005f, take).LowPass(1900).Decay(0.006f);
        return new Wave(0.14f).Add(_cue.Tune(Vary(take, 0.04f)).Strike(tip))
            .Add(_ball.Strike(Wave.Noise(0.001f, take + 9)), 0.0008f, 0.05f).Room(0.08f, 0.2f);
    }

    public static Wave HitWall(int take)
    {
        var rubber = Wave.Noise(0.014f, take).LowPass(700).Swell(0.2f);
        var cloth = Wave.Noise(0.05f, take + 9).BandPass(1500).Decay(0.05f);
        return new Wave(0.26f).Add(_cushion.Tune(Vary(take, 0.06f)).Strike(rubber)).Add(cloth, gain: 0.12f).Room(0.05f, 0.2f);
    }

    /// <summary>Into the leather, against the wood and down.</summary>
    public static Wave DropIntoPocket(int take)
    {
        var wave = new Wave(2.2f)
            .Add(_leather.Strike(Wave.Noise(0.02f, take).LowPass(1100).Decay(0.03f)))
            .Add(Roll(2, take).Shape(static part => MathF.Min(1, part * 8) * MathF.Pow(1 - part, 1.5f)), 0.16f, 0.5f);
        var random = new Random(take);
        var (at, gain) = (0.085f, 0.8f);
        for (var knock = 0; knock < 4; knock++)
        {
            wave.Add(Knock(take + knock, 0.85f + 0.3f * random.NextSingle()), at, gain);
            at += 0.06f + 0.05f * random.NextSingle();
            gain *= 0.55f;
        }
        return wave.Room(0.06f, 0.25f);
    }

    public static Wave RollInGutter() => Roll(2.4f, 5);

    /// <summary>Fifteen balls pushed together in the rack.</summary>
    public static Wave ShakeBalls()
    {
        var wave = new Wave(1.1f);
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
        _wood.Tune(pitch).Strike(Wave.Noise(0.004f, take).LowPass(3500).Decay(0.005f));

    /// <summary>Has no end, for as long as a ball rolls.</summary>
    private static Wave Roll(float seconds, int take)
    {
        var surface = Wave.Noise(seconds, take, isLoop: true).LowPass(900);
        // no ball runs evenly; whole turns within the loop keep it seamless
        var (slow, fast) = (MathF.Tau * MathF.Round(seconds * 1.3f), MathF.Tau * MathF.Round(seconds * 7));
        surface.Shape(part => 1 + 0.3f * MathF.Sin(part * slow) + 0.35f * MathF.Sin(part * fast + MathF.Sin(part * slow)));
        return _boards.Strike(surface);
    }

    /// <summary>A size near 1.</summary>
    private static float Vary(int take, float spread) => 1 + spread * (2 * new Random(take).NextSingle() - 1);
}
