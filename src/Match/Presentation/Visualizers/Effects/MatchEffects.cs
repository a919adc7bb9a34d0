using Orvex;

namespace Common.Core.Visualizers.Effects;

/// <summary>The effects of all matches: lights lie on the table, words stand on the canvas over it.</summary>
public static class MatchEffects
{
    private const float PocketRadius = 0.058f;
    private const float WordSeconds = 1.2f;

    private static readonly Color _honey = Color.Hex(0xFFC043);
    private static readonly Color _mint = Color.Hex(0x5FE0B0);
    private static readonly Color _red = Color.Hex(0xFF5B52);

    public static IReadOnlyList<Effect> CreateTableEffects() =>
    [
        Light(EffectKeys.RightPocket, _mint, 0.6f, "right_pocket"),
        Light(EffectKeys.WrongPocket, _red, 0.6f, "wrong_pocket"),
        Light(EffectKeys.DeadWrongPocket, _red, 0.9f, "wrong_pocket"),
        Light(EffectKeys.WinPocket, _honey, 1.2f, "win_pocket"),
        Light(EffectKeys.CueBallPocket, _red, 0.6f, "wrong_pocket"),
        Light(EffectKeys.WrongBallCollision, _red, 0.5f, "wrong_ball", 0.034f),
        new Effect(EffectKeys.BlastHit, Original(() => new BilliardSimpleParticleEffect(SetUpBlast)), 0.6f),
    ];

    public static IReadOnlyList<Effect> CreateWordEffects() =>
    [
        Words(EffectKeys.KissShot, "KissShot", "trick_shot"),
        Words(EffectKeys.KickShot, "KickShot", "trick_shot"),
        Words(EffectKeys.CaromShot, "CaromShot", "trick_shot"),
        Words(EffectKeys.BankShot, "BankShot", "trick_shot"),
        Words(EffectKeys.NicePot, "NicePot", "nice_pot"),
        Words(EffectKeys.DoublePot, "DoublePot", "nice_pot"),
        Words(EffectKeys.TriplePot, "TriplePot", "nice_pot"),
        Words(EffectKeys.QuadroPot, "QuadroPot", "nice_pot"),
        Words(EffectKeys.MultyPot, "MultyPot", "nice_pot"),
    ];

    private static Effect Light(string key, Color color, float seconds, string sound, float radius = PocketRadius)
        => new(key, Original(() => new PotLightEffect(color, seconds, radius, sound)), seconds);

    private static Effect Words(string key, string textKey, string sound)
        => new(key, Original(() => new PotWordsEffect(textKey, WordSeconds, sound)), WordSeconds);

    private static BilliardEffect Original(Func<BilliardEffect> make)
    {
        Nodes.Original(make, out var original);
        return original;
    }

    private static void SetUpBlast(ParticleSystem blast)
    {
        blast.duration = 0.25f;
        blast.rate = 60;
        blast.burst = 24;
        blast.lifetime = (0.2f, 0.45f);
        blast.speed = (0.1f, 0.6f);
        blast.drag = 0.02f;
        blast.size = (0.006f, 0.02f);
        blast.colorOverAge = new Gradient(_honey, _red.WithAlpha(0));
    }
}
