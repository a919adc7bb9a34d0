using Common.Sounds.Synthesis;
using static Common.Sounds.Assets.Effects;
using static Common.Sounds.Synthesis.Instruments;

namespace Common.Sounds.Assets;

/// <summary>Heard hundreds of times a day: short, soft and never in the way.</summary>
internal static class MenuSounds
{
    public static Wave Show() => new Wave(0.7f)
        .Add(Whoosh(0.28f, 450, 1900), gain: 0.6f).Play(Marimba, "F4 C5", 0.06f, 0.1f, 0.35f).Room(0.08f, 0.3f);

    public static Wave Hide() => new Wave(0.6f)
        .Add(Whoosh(0.24f, 1700, 400, 0.35f), gain: 0.6f).Play(Marimba, "C5 F4", 0.05f, 0.02f, 0.25f).Room(0.08f, 0.3f);

    /// <summary>A button of wood that gives way and comes back.</summary>
    public static Wave Tap() => new Wave(0.12f)
        .Add(Click(1)).Add(Click(1.35f), 0.038f, 0.4f).Play(Marimba, "C5", 1, gain: 0.16f);

    public static Wave Purchase() => new Wave(1.3f)
        .Add(Click(0.9f), gain: 0.6f).Add(Coins(0.16f, 4, 3), 0.04f, 0.6f).Play(Vibraphone, "C5+F5 A5+C6", 0.1f, 0.12f, 0.8f).Room(0.1f, 0.45f);

    public static Wave SliderStep() => new Wave(0.05f).Add(Click(1.6f));

    private static Wave Click(float pitch)
    {
        var body = new Body(new(420, 0.8f, 0.035f), new(980, 0.7f, 0.024f), new(2050, 0.35f, 0.012f)).Tune(pitch);
        return body.Strike(Wave.Noise(0.0025f, 3).LowPass(3200).Swell(0.3f));
    }
}
