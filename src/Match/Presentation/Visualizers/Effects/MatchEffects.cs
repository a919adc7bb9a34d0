/*
 * Builds the lists of effects that a BilliardEffects pool can be made from. Light and Words pair
 * each key with a template and a length, and Original turns a factory into that template. Each
 * call of a Create method makes new templates, so a list is best created once and kept.
 */
using Art.Table;
using Orvex;
using QuarnMobile.SoundHolder;
using Ui.Templates;

namespace Common.Core.Visualizers.Effects;

/// <summary>The effects of all matches: lights lie on the table, words stand on the canvas over it.</summary>
public static class MatchEffects
{
    /// <summary>
    /// Default size of a light. Only the wrong ball collision passes its own, smaller radius,
    /// 0.034.
    /// </summary>
    private const float PocketRadius = 0.058f;
    private const float WordSeconds = 1.2f;

    private static readonly Color _honey = Signal.honey.ToColor();
    private static readonly Color _mint = Signal.mint.ToColor();
    private static readonly Color _red = Signal.red.ToColor();

    public static IReadOnlyList<Effect> CreateTableEffects() =>
    [
        Light(EffectKeys.RightPocket, _mint, 0.6f, "pocket_buff"),
        Light(EffectKeys.WrongPocket, _red, 0.6f, "pocket_debuff"),
        Light(EffectKeys.DeadWrongPocket, _red, 0.9f, "pocket_debuff"),
        Light(EffectKeys.WinPocket, _honey, 1.2f, "fireworks_start"),
        Light(EffectKeys.CueBallPocket, _red, 0.6f, "pocket_debuff"),
        Light(EffectKeys.WrongBallCollision, _red, 0.5f, "pocket_debuff", 0.034f),
        new Effect(EffectKeys.BlastHit, Original(() => new BilliardSimpleParticleEffect(SetUpBlast)), 0.6f),
    ];

    public static IReadOnlyList<Effect> CreateWordEffects() =>
    [
        Words(EffectKeys.KissShot, "CoreKissShot", "in_a_row"),
        Words(EffectKeys.KickShot, "CoreKickShot", "in_a_row"),
        Words(EffectKeys.CaromShot, "CoreCaromShot", "in_a_row"),
        Words(EffectKeys.BankShot, "CoreBankShot", "in_a_row"),
        Words(EffectKeys.Ball8OnBreak, "Ball8OnBreak", "in_a_row"),
        Words(EffectKeys.NicePot, "NicePot", "in_a_row"),
        Words(EffectKeys.DoublePot, "DoublePot", "in_a_row"),
        Words(EffectKeys.TriplePot, "TriplePot", "in_a_row"),
        Words(EffectKeys.QuadroPot, "QuadroPot", "in_a_row"),
        Words(EffectKeys.MultyPot, "MultyPot", "in_a_row"),
    ];

    /// <summary>
    /// The same seconds go to the picture's clip and to the effect's stated length, so whoever
    /// waits for the effect waits as long as the light lasts: 1.2 for the win pocket.
    /// </summary>
    private static Effect Light(string key, Color color, float seconds, string sound, float radius = PocketRadius)
        => new(key, Original(() => new PotLightEffect(color, seconds, radius, sound)), seconds);

    /// <summary>
    /// All words share one length, so a change to WordSeconds alters both their animation and the
    /// wait for them.
    /// </summary>
    private static Effect Words(string key, string textKey, string sound)
        => new(key, Original(() => new PotWordsEffect(textKey, WordSeconds, sound)), WordSeconds);

    /// <summary>
    /// Takes a factory rather than a finished effect, and hands back the template that
    /// Nodes.Original returns through its out parameter.
    /// </summary>
    private static BilliardEffect Original(Func<BilliardEffect> make)
    {
        Nodes.Original(make, out var original);
        return original;
    }

    /// <summary>
    /// Passed to BilliardSimpleParticleEffect as its set-up and run while that effect is built. The
    /// 0.6 given with the blast is only the length told to others; the effect goes back to its pool
    /// when the particle system stops playing, so changing the times here doesn't change that
    /// number.
    /// </summary>
    private static void SetUpBlast(ParticleSystem blast)
    {
        // The sound sits on the particle system's own object, where the effect's Initialize looks
        // for a sound holder; Play then starts it together with the particles.
        blast.GetOrAdd<PreparableSoundHolder>().Prepare("blast_hit");
        blast.duration = 0.25f;
        blast.rate = 60;
        blast.burst = 90;
        blast.lifetime = (0.2f, 0.45f);
        blast.speed = (0.5f, 3f);
        blast.drag = 0.02f;
        blast.size = (0.01f, 0.03f);
        // Ends at alpha 0, so particles fade out instead of vanishing at the end of their life.
        blast.colorOverAge = new Gradient(_honey, _red.WithAlpha(0));
    }
}
