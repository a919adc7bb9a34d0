/*
 * Builds in code the whole configuration of the cues: the catalogue, a set of colours for each
 * rarity, the tables that turn parameters into displayed numbers, and the look of the aiming
 * lines. Create puts the parts together and calls CreatePredict for the prediction that stands in
 * the field for locked cues; CreatePredict is public and can also be used alone. The private
 * helpers hold no state, and each call of Create or CreatePredict builds a new configuration
 * object.
 */
using Art.Theme;
using Common.Core.Configuration.Predict;
using Common.DataTypes;
using Common.Ui.Views.Equipment;
using Core.Configs.Cues;
using Orvex;
using QuarnMobile.MathHelpers;
using SkiaSharp;

namespace Common.Core.Configuration.Assets;

internal static class CuesAsset
{
    /// <summary>
    /// One view is made for each value of CueRarity, so a new value gets its view without a change
    /// here. The four remaps come from separate calls, so editing one list leaves the others as
    /// they are.
    /// </summary>
    public static CuesConfig Create() => new()
    {
        cues = CueCatalogue.Create(),
        cueRarityViews = [.. Enum.GetValues<CueRarity>().Select(CreateRarityView)],
        cueParametersViewMax = 100,
        cueParameterViewRemapForce = CreateViewRemap(),
        cueParameterViewRemapAccuracy = CreateViewRemap(),
        cueParameterViewRemapBounce = CreateViewRemap(),
        cueParameterViewRemapSpin = CreateViewRemap(),
        cueParameterCompareView = new()
        {
            maxCompareAdvantage = 1,
            advantageRemapPoints = [new() { source = 0, target = 0 }, new() { source = 1, target = 1 }],
        },
        lockedPredictConfig = CreatePredict(),
    };

    public static PredictConfig CreatePredict() => new()
    {
        overTableHeight = 0.001f,
        showNicePredict = true,
        nicePredict = new()
        {
            useWallRebound = true,
            useWallReboundFriction = true,
            showAccuracyPredict = true,
            useForce = true,
            showForceOnAccuracyPredict = true,
            showRebound = true,
            showCircles = true,
            highlightLines = true,
            highlightRings = true,
            highlightOnlyWhenEnoughForce = true,
            highlightCurveByNormalizedDeviation = Curve.Constant(1),
            thickness = 0.01f,
            thicknessRings = 0.01f,
            color = Color.Hex(0x00100C, 0.3f),
            colorRings = Color.Hex(0x00100C, 0.3f),
            transparencyByForce = Curve.Constant(1),
            frontThickness = 0.0045f,
            frontThicknessRings = 0.0044f,
            frontColor = Color.White.WithAlpha(0.94f),
            frontColorRings = Color.White.WithAlpha(0.94f),
            frontTransparencyByForce = Curve.Constant(1),
            useForceDependentFill = true,
            fillColor = Color.Hex(0xFFF6E4),
            fillColorRings = Color.Hex(0xFFF6E4),
            forceFillGradient = CreateForceColors(),
            forceFillGradientRings = CreateForceColors(),
            highlightThickness = 0.0128f,
            highlightBlendMode = SKBlendMode.SrcOver,
            highlightInnerColor = Color.Hex(0xFFB435, 0.35f),
            highlightOuterColor = Color.Hex(0xFFB435, 0),
            predictRingBallRadiusCoef = 1,
        },
        deviatedPredict = new()
        {
            useFadeout = true,
            fadeoutDuration = 0.15f,
            fadeoutCurve = Curve.Linear(0, 1, 1, 0),
            fadeoutBlendMode = SKBlendMode.SrcOver,
            thickness = 0.01f,
            color = Color.Hex(0x00100C, 0.2f),
            frontThickness = 0.0045f,
            frontColor = Color.White.WithAlpha(0.4f),
            fillColor = Color.White.WithAlpha(0.4f),
        },
    };

    /// <summary>
    /// Derives the colours of a view from a single palette colour. The cast goes by number, so a
    /// CueRarity value must have the same number as the Rarity whose colour it is to show.
    /// </summary>
    private static CueRarityView CreateRarityView(CueRarity rarity)
    {
        // the first four kinds are those of the cues
        var color = Color.Hex((uint)Palette.Of((Rarity)rarity));
        // Lies 35 percent of the way to black. The body gradient below mixes the colour back in by
        // 0.3 and 0.8, which leaves it about 24.5 and 7 percent of the way to black.
        var dark = Color.Lerp(color, Color.Black, 0.35f);
        return new CueRarityView
        {
            rarity = rarity,
            localizationKey = CueRarityView.GetNameKey(rarity),
            headerBackgroundGradient = new Gradient(color, dark),
            bodyBackgroundGradient = new Gradient(Color.Lerp(dark, color, 0.3f), Color.Lerp(dark, color, 0.8f)),
            levelBackgroundGradient = new Gradient(color, dark),
            rarityTitleTextGradient = new Gradient(Color.White, Color.Lerp(color, Color.White, 0.7f)),
            comingSoonTextColor = dark,
            cardIconOverlayColor = color.WithAlpha(0.25f),
        };
    }

    /// <summary>
    /// Three stops, from cream at 0 through orange at 0.5 to red at 1; lines and rings each get
    /// their own gradient with the same stops.
    /// </summary>
    private static Gradient CreateForceColors() =>
        new([new(0, Color.Hex(0xFFF6E4)), new(0.5f, Color.Hex(0xFFB435)), new(1, Color.Hex(0xFF5B52))]);

    /// <summary>
    /// The points lie on one straight line with the target ten times the source, so 5 is shown as
    /// 50. The last target, 100, equals cueParametersViewMax; change the two together, or the top
    /// value no longer matches the maximum.
    /// </summary>
    private static List<Remapper.PointAssociation> CreateViewRemap() =>
        [new() { source = 0, target = 0 }, new() { source = 5, target = 50 }, new() { source = 10, target = 100 }];
}
