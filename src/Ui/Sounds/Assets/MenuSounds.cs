/*
 * Makes the short sounds of menus and buttons. Tap, Purchase and SliderStep are built on Click,
 * which strikes one shared body at the pitch they ask for; Show and Hide pair a whoosh with two
 * marimba notes, rising for one and falling for the other.
 */
using Common.Sounds.Synthesis;
using static Common.Sounds.Assets.Effects;
using static Common.Sounds.Synthesis.Instruments;

namespace Common.Sounds.Assets;

/// <summary>Heard hundreds of times a day: short, soft and never in the way.</summary>
internal static class MenuSounds
{
    /// <summary>
    /// The three partials of a key, which Click tunes anew for each call.
    /// </summary>
    private static readonly Body _key = new(new(460, 0.5f, 0.035f), new(1050, 0.8f, 0.024f), new(2300, 0.7f, 0.014f));

    public static Wave Show() => new Wave()
        .Add(Whoosh(0.28f, 450, 1900), gain: 0.6f).Play(Marimba, "F4 C5", 0.06f, 0.1f, 0.35f).Room(0.08f, 0.3f);

    public static Wave Hide() => new Wave()
        .Add(Whoosh(0.24f, 1700, 400, 0.35f), gain: 0.6f).Play(Marimba, "C5 F4", 0.05f, 0.02f, 0.25f).Room(0.08f, 0.3f);

    /// <summary>A button of wood that gives way and comes back.</summary>
    public static Wave Tap() => new Wave()
        .Add(Click(1)).Add(Click(1.35f), 0.038f, 0.4f).Play(Marimba, "C5", 1, gain: 0.05f);

    public static Wave Purchase() => new Wave()
        .Add(Click(0.9f), gain: 0.6f).Add(Coins(0.16f, 4, 3), 0.04f, 0.6f).Play(Chime, "C5+F5 A5+C6", 0.1f, 0.12f, 0.8f)
        .Room(0.1f, 0.45f);

    public static Wave SliderStep() => new Wave().Add(Click(1.6f));

    /// <summary>
    /// Only the body follows pitch. The burst of noise on top stays at 3200, so clicks of different
    /// pitch keep the same attack.
    /// </summary>
    private static Wave Click(float pitch) =>
        _key.Tune(pitch).Strike(Wave.Push(0.0005f, 3)).Add(Wave.Noise(0.003f, 3).BandPass(3200).Decay(0.003f), gain: 0.3f);
}
