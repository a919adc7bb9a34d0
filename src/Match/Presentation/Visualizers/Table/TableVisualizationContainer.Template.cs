/*
 * Builds the node tree of a table: gutter, walls, pockets with optional lockers, shadows, the hand
 * that moves the ball and the tutorial's arrows. Build fills the private fields of the class along
 * the way, and subclasses steer it through BuildWalls and hasLockers. Once the tree stands, the
 * shadows get their lamps and each pocket's data is bound to its view.
 */
using System.Numerics;
using Art.Table;
using Client.Core.Modes;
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

    /// <summary>
    /// Both points share X and a height of one ball radius, and differ only in the last coordinate,
    /// 0.745 and -0.745.
    /// </summary>
    private static readonly GutterSpline _gutterSpline = new(
        new Vector3(GutterX, BilliardHelpers.BallRadius, GutterReach), new Vector3(GutterX, BilliardHelpers.BallRadius, -GutterReach));

    protected virtual bool hasLockers => false;

    protected override Node Build()
    {
        var table = TableAsset.CreateCloseable();
        var pockets = table.pockets;
        // Stays an array of nulls where hasLockers is false, so each binding below then gets a
        // null locker.
        var lockers = new PocketLocker[pockets.Length];
        // Arguments are evaluated from left to right, so _gutter is set before BuildWalls reads
        // it. Walls listed ahead of the gutter would be given null.
        var root = Box(
            New(() => new Gutter { spline = _gutterSpline }, out _gutter),
            BuildWalls(_gutter),
            Box(Many(pockets.Length, i => new Pocket(pockets[i]), out var views),
                hasLockers ? Many(pockets.Length, i => new PocketLocker(pockets[i], table.walls[table.pocketToWallBindings![i].wallId]), out lockers) : null)
            .Name("Pockets").As(out _pockets),
            new Node("Shadows").As(out _shadows),
            New(out _ballMovingHand),
            Box([.. Enumerable.Range(0, 3).Select(CreateArrow)]).Name("Arrows").Active(false).As(out _tutorialStaticArrows));
        _shadows.lightSourcePack = Lamps.Create();
        // Pockets, views and lockers are joined by index, so all three must keep the order of
        // table.pockets.
        _pockets.Bind([.. views.Select((view, i) => new PocketBinding(pockets[i].id, view, lockers[i]))]);
        return root;
    }

    /// <summary>
    /// Called by Build once the gutter exists. An override also has to keep what its walls property
    /// returns.
    /// </summary>
    protected abstract Node BuildWalls(Gutter gutter);

    /// <summary>One of a row that leads around the cue ball, the way a finger turns the cue.</summary>
    private static Node CreateArrow(int index) => new Node("Arrow").With<SceneShape>(arrow =>
    {
        const float Radius = BilliardTutorial.ArrowsRadius;
        // Gives -2, 15 and 32 degrees for the indexes 0, 1 and 2.
        var angle = 17 * index - 2;
        // The tip lies on the circle and both tails 6 degrees behind it, 0.035 outside and inside,
        // so the arrow points towards growing angles.
        arrow.shape = new Polygon([At(Radius + 0.035f, angle - 6), At(Radius, angle), At(Radius - 0.035f, angle - 6)], false);
        arrow.style = new ShapeStyle(0.012f);
        // Later arrows are more opaque: 0.35, 0.55, 0.75.
        arrow.color = Color.White.WithAlpha(0.35f + 0.2f * index);
        arrow.sortOrder = TableLayers.Marks;
    });

    private static Vector2 At(float radius, float angle)
    {
        // Angle 0 gives (radius, 0) and 90 degrees give (0, radius).
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new Vector2(cos, sin) * radius;
    }
}
