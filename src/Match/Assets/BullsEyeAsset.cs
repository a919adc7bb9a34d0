/*
 * Lists the rounds of the target game, each given by three positions: cue ball, object ball and
 * target. Round adds what they have in common, such as ball ids, the random shift and the target's
 * rings, and has the wall pictures drawn in two colours. Create puts the rounds together with the
 * scene and the table's template.
 */
using System.Numerics;
using Art.Table;
using Art.Theme;
using Client.Core;
using Common.Core.Helpers;
using Common.Core.Visualizers.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Configuration.Assets;

/// <summary>Rounds in which one ball has to stop on a target, from a straight roll to two cushions.</summary>
internal static class BullsEyeAsset
{
    // on a screen of the reference size
    private const float TableWidth = 1569;
    private const float TableHeight = 872;

    /// <summary>
    /// This id and the next are among "0" to "15", for which CoreConfigurationAsset creates ball
    /// views; another id would need a view there.
    /// </summary>
    private const string CueBall = "0";
    private const string ObjectBall = "2";

    public static BullsEyePveConfig Create() => new()
    {
        sceneName = BilliardScene.Name,
        tableVisualizationTemplatePath = BullsEyeTable.Path,
        bullsEyeTableConfigs =
        [
            Round(cueBall: new(-0.75f, 0), objectBall: new(-0.25f, 0), target: new(0.65f, 0)),
            Round(cueBall: new(-0.85f, -0.3f), objectBall: new(-0.35f, -0.1f), target: new(0.7f, 0.2f)),
            Round(cueBall: new(-0.9f, 0.2f), objectBall: new(0.3f, 0.2f), target: new(0.2f, -0.2f)),
            Round(cueBall: new(-0.5f, -0.35f), objectBall: new(0.1f, 0.15f), target: new(0.75f, -0.15f)),
            Round(cueBall: new(0.7f, 0.3f), objectBall: new(0.1f, 0.3f), target: new(-0.2f, -0.2f)),
        ],
    };

    /// <summary>
    /// The rings run from the outermost, 0.34, to the innermost, 0.08. The target stays exactly
    /// where it is given; the shift of up to 0.02 is set apart from it.
    /// </summary>
    private static BullsEyeTableConfig Round(Vector2 cueBall, Vector2 objectBall, Vector2 target) => new()
    {
        ballsPositions = [new() { ballId = CueBall, position = cueBall }, new() { ballId = ObjectBall, position = objectBall }],
        minPositionShift = 0,
        maxPositionShift = 0.02f,
        ballRadius = BilliardHelpers.BallRadius,
        cueBallId = CueBall,
        objectBallId = ObjectBall,
        targetPosition = target,
        targetAreaRadiuses = [0.34f, 0.27f, 0.2f, 0.14f, 0.08f],
        freeWallsSprite = Walls(Palette.petrol),
        paidWallsSprite = Walls(Palette.honey),
    };

    private static Sprite Walls(SKColor color) => new RailBand(color).ToSprite(TableWidth, TableHeight);
}
