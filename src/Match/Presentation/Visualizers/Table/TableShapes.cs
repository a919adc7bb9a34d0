using System.Numerics;
using Art.Table;
using Common.Core.Configuration.Assets;
using Common.Core.Configuration.Table;

namespace Common.Core.Visualizers.Table;

public static class TableShapes
{
    public static readonly TableShape eightBall = TableAsset.Create("ClubTable").ToShape();

    /// <summary>The outline that is painted, from the one that balls meet.</summary>
    public static TableShape ToShape(this TableConfig table)
    {
        var walls = table.walls
            .Select(wall => wall.segments.Select(segment => segment.point).Prepend(wall.startPoint).ToArray()).ToArray();
        // the noses are the inner ones of each wall's points
        var noses = walls.SelectMany(wall => wall[1..^1]).ToArray();
        return new TableShape(
            2 * new Vector2(noses.Max(nose => nose.X), noses.Max(nose => nose.Y)),
            walls, [.. table.pockets.Select(pocket => new PocketShape(pocket.pos, pocket.radius))]);
    }
}
