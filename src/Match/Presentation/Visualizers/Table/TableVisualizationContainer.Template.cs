using System.Numerics;
using Art.Table;
using Common.Core.Configuration.Assets;
using Common.Core.Helpers;
using Common.Core.Visualizers.Shadows;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Visualizers.Table;

public partial class TableVisualizationContainer
{
    private const float GutterReach = 0.745f;
    private const float GutterX = TableLayout.BallReturnRight / TableLayout.UnitsPerMetre;

    private static readonly GutterSpline _gutterSpline = new(
        new Vector3(GutterX, BilliardHelpers.BallRadius, GutterReach), new Vector3(GutterX, BilliardHelpers.BallRadius, -GutterReach));

    protected virtual bool hasLockers => false;

    protected override Node Build()
    {
        var pockets = TableAsset.Create("ClubTable").pockets;
        var lockers = new PocketLocker[pockets.Length];
        var root = Box(
            New(() => new Gutter { spline = _gutterSpline }, out _gutter),
            BuildWalls(_gutter),
            Box(Many(pockets.Length, i => new Pocket(pockets[i]), out var views),
                hasLockers ? Many(pockets.Length, i => new PocketLocker(pockets[i]), out lockers) : null)
            .Name("Pockets").As(out _pockets),
            new Node("Shadows").As(out _shadows),
            New(out _ballMovingHand),
            Box([.. Enumerable.Range(0, 3).Select(CreateArrow)]).Name("Arrows").Active(false).As(out _tutorialStaticArrows));
        _shadows.lightSourcePack = Lamps.Create();
        _pockets.Bind([.. views.Select((view, i) => new PocketBinding(pockets[i].id, view, lockers[i]))]);
        return root;
    }

    protected abstract Node BuildWalls(Gutter gutter);

    /// <summary>One of a row that leads from the cue ball to the rack.</summary>
    private static Node CreateArrow(int index) => new Node("Arrow").With<SceneShape>(arrow =>
    {
        arrow.shape = new Polygon([new(-0.03f, 0.05f), new(0.03f, 0), new(-0.03f, -0.05f)], false);
        arrow.style = new ShapeStyle(0.014f);
        arrow.color = Color.White.WithAlpha(0.35f + 0.2f * index);
        arrow.sortOrder = TableLayers.Marks;
        arrow.transform.localPosition = new Vector3(-0.2f + 0.13f * index, 0, 0);
    });
}
