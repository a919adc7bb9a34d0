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
    private const float Reach = 0.745f;
    private const float GutterX = TableLayout.BallReturnRight / TableLayout.UnitsPerMetre;

    private static readonly GutterSpline _gutterSpline = new(
        new Vector3(GutterX, BilliardHelpers.BallRadius, Reach), new Vector3(GutterX, BilliardHelpers.BallRadius, -Reach));

    protected override Node Build()
    {
        var table = TableAsset.Create("ClubTable");
        return Box(
            New(() => new Gutter { spline = _gutterSpline }, out _gutter),
            BuildWalls(_gutter),
            Box(Many(table.pockets.Length, i => new Pocket(table.pockets[i]), out var pockets)).Name("Pockets").As(out _pockets),
            new Node("Shadows").As(out _shadows),
            New(out _ballMovingHand),
            new Node("Arrows").Active(false).As(out _tutorialStaticArrows))
        .Style(_ => _shadows.lightSourcePack = Lamps.Create(), _ => _pockets.Bind(
            [.. pockets.Select((pocket, i) => new PocketBinding(table.pockets[i].id, pocket))]));
    }

    protected abstract Node BuildWalls(Gutter gutter);
}
