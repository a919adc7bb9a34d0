using Common.Sounds.Synthesis;

namespace Common.Sounds.Assets;

/// <summary>What many sounds are put together from.</summary>
internal static class Effects
{
    /// <summary>The voice of the game: a soft mallet on metal, with a little glass above it.</summary>
    public static Wave Chime(float pitch, float seconds) => Instruments.Vibraphone(pitch, seconds)
        .Add(Instruments.Celesta(2 * pitch, seconds), 0.004f, 0.22f).Add(Instruments.Marimba(pitch, seconds), gain: 0.35f)
        .Add(TableSounds.Knock(1, 1.6f), gain: 0.12f);

    /// <summary>Air, as of a card or a panel that flies by.</summary>
    public static Wave Whoosh(float seconds, float fromFrequency, float toFrequency, float peak = 0.6f) =>
        Wave.Noise(seconds, 7).Sweep(fromFrequency, toFrequency, 1.4f).Swell(peak);

    /// <summary>Something heavy lands.</summary>
    public static Wave Thump(float seconds = 0.4f, float pitch = 130) =>
        Wave.Glide(seconds, pitch, pitch * 0.35f).Decay(seconds).Add(Wave.Noise(0.03f, 1).LowPass(1400).Decay(0.03f), gain: 0.5f);

    public static Wave Explosion(float seconds, int take = 1)
    {
        var blast = Wave.Noise(seconds, take).Sweep(2600, 110, 0.6f).Decay(seconds * 0.8f);
        var debris = Wave.Noise(seconds, take + 1).BandPass(2400, 0.7f).Decay(seconds * 0.35f);
        return new Wave().Add(blast, gain: 2).Add(debris, gain: 0.3f).Add(Thump(seconds, 95), gain: 1.2f).Drive(1.3f);
    }

    /// <summary>One coin falls on others.</summary>
    public static Wave Coin(int take)
    {
        var random = new Random(take);
        var size = 0.92f + 0.16f * random.NextSingle();
        var coin = new Body(new(3150, 0.6f, 0.16f), new(4820, 0.7f, 0.2f), new(7350, 0.5f, 0.13f), new(10400, 0.25f, 0.08f)).Tune(size);
        var strike = Wave.Noise(0.0012f, take);
        return new Wave().Add(coin.Strike(strike)).Add(coin.Tune(1.013f).Strike(strike), 0.022f + 0.012f * random.NextSingle(), 0.55f);
    }

    public static Wave Coins(float seconds, int count, int take = 1)
    {
        var wave = new Wave();
        var random = new Random(take);
        for (var coin = 0; coin < count; coin++)
            wave.Add(Coin(random.Next()), seconds * coin / count + 0.02f * random.NextSingle(), 0.4f + 0.6f * random.NextSingle());
        return wave;
    }

    /// <summary>A gem: glass that rings on a note.</summary>
    public static Wave Gem(float pitch, float seconds) =>
        new Body(new(1, 0.6f, 0.7f), new(2.32f, 0.3f, 0.4f), new(4.25f, 0.16f, 0.2f)).Tune(pitch).Ring();

    /// <summary>Many small bells, higher and softer towards the end.</summary>
    public static Wave Sparkle(float seconds, int take = 1)
    {
        const int PerSecond = 22;
        string[] scale = ["F5", "G5", "A5", "C6", "D6", "F6", "G6", "A6", "C7", "D7", "F7"];
        const int Spread = 4;
        var wave = new Wave();
        var random = new Random(take);
        var count = (int)(seconds * PerSecond);
        for (var i = 0; i < count; i++)
        {
            var part = i / (float)count;
            var note = (int)(part * (scale.Length - Spread)) + random.Next(Spread);
            wave.Add(Instruments.Celesta(Notes.GetPitch(scale[note]), 0), part * seconds + 0.02f * random.NextSingle(),
                (1 - 0.7f * part) * (0.4f + 0.6f * random.NextSingle()));
        }
        return wave;
    }

    /// <summary>Short ticks of a counter that runs, for as long as it does.</summary>
    public static Wave Ticks(Func<int, Wave> tick, int count, float step)
    {
        var wave = new Wave(count * step, isLoop: true);
        for (var i = 0; i < count; i++)
            wave.Add(tick(i), i * step, i % 2 == 0 ? 1 : 0.75f);
        return wave;
    }
}
