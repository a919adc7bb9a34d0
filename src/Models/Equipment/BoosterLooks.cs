/*
 * Builds the view config for boosters: rarities, gloves, buffs, effects and their colours. The
 * small factory methods derive sprite names and localization keys from a key, so the lists in
 * Create stay short. The rarity fields and both arrays of level gradients and colours start from
 * the same four level colours.
 */
using Art.Icons;
using Art.Theme;
using Common.DataTypes;
using Orvex;
using SkiaSharp;
using static Common.DataTypes.BoosterEffectImpactType;

namespace Common.View.Configs;

internal static class BoosterLooks
{
    /// <summary>A buff's level has the colour of the rarity of that number.</summary>
    private static readonly SKColor[] _levelColors = [.. new[] { Rarity.Beginner, Rarity.Common, Rarity.Rare, Rarity.Epic }.Select(Palette.Of)];

    /// <summary>
    /// The + 1 skips the first level colour: a rarity with number 0 gets the colour of Common. With
    /// four colours the highest number that fits is 2, so a further rarity needs another colour.
    /// </summary>
    public static CoreParametersBoostersConfig Create() => new(
        [.. Enum.GetValues<BoosterRarity>().Select(rarity => Create(rarity, Field(_levelColors[(int)rarity + 1])))],
        [Glove("linen", "BoosterLinen"), Glove("leather", "BoosterLeather"), Glove("champion", "BoosterChampion")],
        [Buff("force", "BuffForce"), Buff("spin", "BuffSpin"), Buff("aim", "BuffAim"), Buff("bounce", "BuffBounce"), Buff("break", "BuffBreak", isExtra: true)],
        [
            Effect("FirstStrikeForce", Force), Effect("Spin", Spin), Effect("FirstStrikeProbability", Turn),
            Effect("Accuracy", Predict), Effect("AccuracyPredict", Predict), Effect("Bounce", Predict), Effect("BouncePredict", Predict),
        ],
        Array.ConvertAll(_levelColors, Field),
        Array.ConvertAll(_levelColors, color => ToColor(color.Darker(8))),
        new(Icons.Sprite("glove random"), Icons.Sprite("glove random"), Icons.Sprite("glove random")),
        new(ToColor(Palette.secondInk), ToColor(Palette.fern)));

    private static BoosterRarityViewConfig Create(BoosterRarity rarity, Gradient field) => new(rarity, field, field);

    /// <summary>
    /// The key is also part of the sprite's name: linen asks for "glove linen", so a new key needs
    /// a sprite to match. The same picture fills both places.
    /// </summary>
    private static CoreParametersBoosterViewConfig Glove(string key, string nameKey) => new(key, Icons.Sprite($"glove {key}"), Icons.Sprite($"glove {key}"), nameKey);

    private static CoreParametersBoosterBuffViewConfig Buff(string key, string nameKey, bool isExtra = false) => new(key, Icons.Sprite($"buff {key}"), nameKey, isExtra);

    /// <summary>
    /// The text key follows from the effect's key: Spin gives EffectSpin.
    /// </summary>
    private static CoreParametersBoosterEffectViewConfig Effect(string key, BoosterEffectImpactType impact) => new(key, $"Effect{key}", impact);

    /// <summary>
    /// Runs from a lighter to a darker shade of the one colour.
    /// </summary>
    private static Gradient Field(SKColor color) => new(ToColor(color.Lighter(10)), ToColor(color.Darker(6)));

    /// <summary>
    /// The cast packs the colour as alpha, red, green, blue from the highest byte down, so opaque
    /// red becomes 0xFFFF0000, and Color.Hex receives it in that order.
    /// </summary>
    private static Color ToColor(SKColor color) => Color.Hex((uint)color);
}
