/*
 * Holds the fixed look and motion of a spin wheel: colors, sprites, speeds and pointer limits. Two
 * Wheel records are built along with the config, and GetWheel hands out one of them by type. The
 * initializers go through the static helpers Colors and Heap, which turn palette colors and icon
 * names into the types that the properties expose.
 */
using Art.Icons;
using Art.Theme;
using Common.DataTypes;
using Orvex;
using SkiaSharp;
using Ui.Templates;

namespace Client.ViewConfigs.SpinWheel;

/// <summary>Angles are in degrees, times in seconds.</summary>
public sealed class SpinWheelConfig
{
    private readonly Wheel _basic = new("WheelInfoBasic", Colors(Palette.azure, Palette.coral, Palette.fern, Palette.violet));
    private readonly Wheel _premium = new("WheelInfoPremium", Colors(Palette.violet.Darker(4), Palette.season.Darker(4)));

    public string infoTitleKey => "WheelInfoTitle";
    public Color jackpotSectorColor { get; } = Palette.Of(Rarity.Premium).Darker(6).ToColor();
    public Sprite jackpotSprite { get; } = Icons.Sprite("gems 6");
    public Sprite assistantsEnergyTokensSprite { get; } = Icons.Sprite("token energy");
    public Sprite pveEnergyIcon { get; } = Icons.Sprite("energy");
    /// <summary>
    /// Thresholds rise and end at 1, so the largest amount has a heap too. With 200 as the largest,
    /// 50 is a share of .25 and fits the first, while 60 is .3 and needs the second.
    /// </summary>
    public RewardSpriteVariant[] softCurrencySpriteVariants { get; } = [Heap("coins 2", .25f), Heap("coins 3", .65f), Heap("coins 4", 1)];
    public RewardSpriteVariant[] hardCurrencySpriteVariants { get; } = [Heap("gems 2", .15f), Heap("gems 3", .6f), Heap("gems 4", 1)];

    /// <summary>
    /// One and a half turns a second.
    /// </summary>
    public float maxSpeed => 540;
    public float accelerationDuration => 1;
    public float decelerationDuration => 3;
    public float waitingReward => 1.2f;
    public float waitingJackpotReward => 2.6f;
    public float autoRotationSpeed => 5;
    public float hintShowingDelay => 5;

    public float maxPointerDeviation => 28;
    public float forwardPointerDeviationOffset => 3;
    public float backwardPointerDeviationOffset => 2;
    public float pointerSpringForce => .5f;

    /// <summary>In turns a second squared: the wheel must be let go at a third of a turn a second.</summary>
    public float minSwipeForce => 3.3f;

    /// <summary>
    /// A type other than Premium gets the basic wheel. Later calls return the same instance, so a
    /// change to its color array would last.
    /// </summary>
    public Wheel GetWheel(WheelType type) => type == WheelType.Premium ? _premium : _basic;

    private static Color[] Colors(params SKColor[] colors) => Array.ConvertAll(colors, color => color.ToColor());

    private static RewardSpriteVariant Heap(string icon, float threshold) => new(Icons.Sprite(icon), threshold);

    public sealed record Wheel(string infoGoodsTitleKey, Color[] sectorsColor);

    /// <param name="threshold">For amounts up to this share of the largest on the wheel.</param>
    public sealed record RewardSpriteVariant(Sprite sprite, float threshold);
}
