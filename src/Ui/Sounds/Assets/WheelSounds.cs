/*
 * Lists the sounds of the wheel as data: a name, a volume and a function that makes the wave.
 * SoundAssets walks the table and adds each row to its meta bank, so a new row needs no other
 * change there. The names are public constants, since these sounds aren't in SoundsConfig and are
 * found by name.
 */
using Common.Sounds.Synthesis;
using static Common.Sounds.Assets.Effects;
using static Common.Sounds.Synthesis.Instruments;

namespace Common.Sounds.Assets;

public static class WheelSounds
{
    public const string Acceleration = "wheel_acceleration";
    public const string Spin = "wheel_spin";
    public const string Deceleration = "wheel_deceleration";
    public const string Prize = "wheel_prize";
    public const string PremiumPrize = "wheel_premium_prize";
    public const string Knock = "wheel_knock";
    public const string Swap = "wheel_swap";

    /// <summary>
    /// A name needs a row here to have a sound. The functions only run when called, so reading the
    /// table makes no waves. Inside this class Knock is the name of a sound, which is why the wave
    /// is written as TableSounds.Knock.
    /// </summary>
    internal static readonly (string name, float volume, Func<Wave> make)[] all =
    [
        (Acceleration, 0.5f, static () => new Wave().Add(Whoosh(1.1f, 220, 1300, 0.85f), gain: 0.7f).Play(Marimba, "F4 G4 A4 C5 D5 F5", 0.15f, 0.1f, 0.5f)),
        (Spin, 0.3f, static () => Wave.Noise(1, 3, isLoop: true).BandPass(1100, 1.4f)),
        (Deceleration, 0.45f, static () => new Wave().Add(Whoosh(2.8f, 1200, 160, 0.04f), gain: 0.7f)
            .Play(Marimba, "F5 D5 C5 . A4 . . G4", 0.26f, 0.05f, 0.4f).Room(0.12f, 0.5f)),
        (Prize, 0.6f, static () => new Wave().Play(Chime, "F4 A4 C5 F5+A5", 0.09f, 0.02f).Add(Sparkle(0.6f, 31), 0.3f, 0.3f).Room(0.14f, 0.6f)),
        (PremiumPrize, 0.65f, static () => new Wave().Add(Thump(0.4f, 120), gain: 0.6f).Play(Chime, "F4 A4 C5 F5 . C5 F5+A5+C6", 0.09f, 0.02f)
            .Add(Coins(0.8f, 18, 5), 0.5f, 0.4f).Add(Sparkle(0.9f, 32), 0.55f, 0.3f).Room(0.15f, 0.7f)),
        (Knock, 0.3f, static () => TableSounds.Knock(1, 0.8f)),
        (Swap, 0.55f, static () => new Wave().Add(Whoosh(0.45f, 400, 2600), gain: 0.6f).Play(Chime, "D5+A5 F5+C6", 0.12f, 0.3f)
            .Add(Sparkle(0.7f, 33), 0.4f, 0.35f).Room(0.15f, 0.7f)),
    ];
}
