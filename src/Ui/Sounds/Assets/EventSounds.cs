/*
 * Layers synthesized waves into the sounds of the pitfall and treasure events. The public methods
 * start from an empty wave, put effects and tunes on it at set times, and call Room once all
 * layers are in. SoundAssets holds them as factories and passes their result through Master.
 */
using Common.Sounds.Synthesis;
using static Common.Sounds.Assets.Effects;
using static Common.Sounds.Synthesis.Instruments;

namespace Common.Sounds.Assets;

internal static class EventSounds
{
    /// <summary>
    /// The tune starts at 0.1 and its seventh step falls at 0.1 + 6 * 0.12 = 0.82, which is where
    /// the chime comes in. Change step or start and the chime must move too.
    /// </summary>
    public static Wave PitfallStart() => new Wave()
        .Add(Drums(0.5f)).Play(Marimba, "D4 F4 A4 - D5 - A4+D5", 0.12f, 0.1f).Play(Chime, "D5+A5", 1, 0.82f, 0.5f).Room(0.14f, 0.6f);

    /// <summary>Up, and down on the next platform.</summary>
    public static Wave PitfallJump() => new Wave()
        .Add(Wave.Glide(0.2f, 260, 640).Swell(0.4f), gain: 0.6f).Add(TableSounds.Knock(1, 0.7f), 0.26f, 0.8f)
        .Add(Thump(0.16f, 150), 0.26f, 0.5f).Room(0.07f, 0.3f);

    /// <summary>
    /// Marimba and chime share step and start, so they stay together. The last chord falls at 0.05
    /// + 6 * 0.1 = 0.65, together with the sparkle.
    /// </summary>
    public static Wave PitfallComplete() => new Wave()
        .Add(Drums(0.6f)).Play(Marimba, "F4 A4 C5 F5 . C5 F5+A5", 0.1f, 0.05f).Play(Chime, "F4 A4 C5 F5 . C5 F5+A5+C6", 0.1f, 0.05f, 0.7f)
        .Add(Sparkle(0.8f, 21), 0.65f, 0.3f).Room(0.15f, 0.7f);

    /// <summary>A wave runs up the beach.</summary>
    public static Wave TreasureStart() => new Wave()
        .Add(Wave.Noise(2, 2).Sweep(500, 1500, 0.6f).Swell(0.4f), gain: 0.35f)
        .Play(Marimba, "C4 F4 A4 C5 . D5 C5 A4 . F5", 0.12f, 0.25f).Play(Chime, "A4+C5+F5", 1, 1.33f, 0.5f).Room(0.14f, 0.6f);

    public static Wave TreasureReward() => new Wave()
        .Add(TableSounds.Knock(1, 0.6f), gain: 0.7f).Add(Coins(0.7f, 16, 9), 0.15f, 0.5f)
        .Play(Chime, "F4 A4 C5 F5+A5", 0.1f, 0.12f).Add(Sparkle(0.6f, 22), 0.45f, 0.3f).Room(0.14f, 0.6f);

    /// <summary>
    /// Strokes fall at zero, a half and three quarters of seconds: for 0.6 that is 0, 0.3 and 0.45.
    /// The last stroke rings on past seconds, so the wave is longer than the argument.
    /// </summary>
    private static Wave Drums(float seconds) => new Wave()
        .Add(Thump(0.3f, 170), gain: 0.6f).Add(Thump(0.3f, 170), seconds * 0.5f, 0.5f).Add(Thump(0.4f, 125), seconds * 0.75f, 0.9f);
}
