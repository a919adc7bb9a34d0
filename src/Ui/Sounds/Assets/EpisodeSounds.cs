/*
 * Builds sound effects as waves, layering knocks, noise and short tunes, each with a start in
 * seconds and a gain. The public methods finish with Room, after all layers are in, so it covers
 * the whole mix. Nothing is kept between calls, and the takes and seeds given here are constants,
 * so each call asks for the same mix.
 */
using Common.Sounds.Synthesis;
using static Common.Sounds.Assets.Effects;
using static Common.Sounds.Synthesis.Instruments;

namespace Common.Sounds.Assets;

/// <summary>Pockets that get closed and opened, boosters and blasts.</summary>
internal static class EpisodeSounds
{
    /// <summary>
    /// The planks come at 0.2 and 0.31 seconds, as the whoosh of 0.22 seconds runs out.
    /// </summary>
    public static Wave LockerAppear() => new Wave()
        .Add(Whoosh(0.22f, 500, 1500, 0.9f), gain: 0.4f)
        .Add(Plank(1), 0.2f).Add(Plank(2), 0.31f, 0.8f).Add(TableSounds.Knock(3, 1.5f), 0.46f, 0.5f).Room(0.08f, 0.3f);

    public static Wave LockerDisappear() => new Wave()
        .Add(Plank(4), gain: 0.6f).Add(Whoosh(0.4f, 1500, 450, 0.25f), 0.05f, 0.5f).Play(Marimba, "C4 F4", 0.1f, 0.12f, 0.5f)
        .Room(0.08f, 0.3f);

    public static Wave LockerDestroy()
    {
        var wave = new Wave().Add(Thump(0.35f, 140), gain: 0.8f).Add(Wave.Noise(0.16f, 4).BandPass(1900, 0.7f).Decay(0.13f), gain: 0.9f);
        var random = new Random(4);
        for (var splinter = 0; splinter < 14; splinter++)
        {
            // The power crowds splinters towards the start: a draw of 0.5 becomes about 0.33,
            // which puts the knock at 0.22 seconds with a gain of about 0.59. Later ones are
            // softer.
            var part = MathF.Pow(random.NextSingle(), 1.6f);
            wave.Add(TableSounds.Knock(random.Next(), 0.8f + 1.6f * random.NextSingle()), 0.02f + 0.6f * part, 0.8f * (1 - 0.8f * part));
        }
        return wave.Room(0.1f, 0.35f);
    }

    /// <summary>Time runs back.</summary>
    public static Wave ReverseStep() => new Wave()
        .Add(new Wave().Play(Marimba, "F4 A4 C5 F5", 0.06f).Reverse())
        .Add(Whoosh(0.72f, 3000, 500, 0.85f), gain: 0.3f).Play(Chime, "F4", 1, 0.74f, 0.6f).Room(0.1f, 0.4f);

    /// <summary>
    /// LowPass follows the last layer, so it dulls the whoosh as well as the notes.
    /// </summary>
    public static Wave PocketDebuff() => new Wave().Play(ElectricPiano, "A4 F4 D4 - -", 0.09f).Play(Marimba, "A3 F3 D3", 0.09f)
        .Add(Whoosh(0.5f, 1600, 250, 0.3f), gain: 0.35f).LowPass(1900).Room(0.1f, 0.4f);

    public static Wave PocketBuff() => new Wave().Play(Chime, "F4 A4 D5", 0.08f)
        .Add(Whoosh(0.4f, 500, 3000, 0.7f), gain: 0.25f).Add(Sparkle(0.4f, 2), 0.2f, 0.3f).Room(0.12f, 0.5f);

    public static Wave BlastHit() => new Wave().Add(Explosion(1.3f, 6)).Room(0.12f, 0.7f);

    /// <summary>
    /// The notes enter at 0.08 seconds, just before the glide of 0.09 ends, so no gap is left.
    /// </summary>
    public static Wave HandBooster() => new Wave()
        .Add(Wave.Glide(0.09f, 240, 760).Swell(0.6f), gain: 0.9f).Play(Celesta, "C6 F6", 0.06f, 0.08f, 0.6f).Room(0.1f, 0.4f);

    /// <summary>
    /// Both parts share the step of 0.16, so the strings, which enter on the seventh step, meet the
    /// closing chord at 6 * 0.16 = 0.96 seconds. Change the steps together.
    /// </summary>
    public static Wave Lose() => new Wave().Play(ElectricPiano, "C5 - A4 - F4 - D4+F4+A4 - - - - - - -", 0.16f)
        .Play(Strings, ". . . . . . Bb2+F3 - - - - - - -", 0.16f, gain: 0.6f).LowPass(2400).Room(0.16f, 0.8f);

    /// <summary>
    /// The take varies only the knock; the thump beneath is the same for each plank.
    /// </summary>
    private static Wave Plank(int take) => new Wave().Add(TableSounds.Knock(take, 0.62f)).Add(Thump(0.16f, 150), gain: 0.5f);
}
