using System.Numerics;

namespace Common.Core.Configuration.Table;

/// <summary>The two walls between which each pocket lies.</summary>
public sealed class PocketAdjacentWallsConfigModel
{
    private readonly Dictionary<int, AdjacentWalls> _pocketAdjacentWalls = [];

    public PocketAdjacentWallsConfigModel(TableConfig tableConfig)
    {
        for (var i = 0; i < tableConfig.pockets.Length; i++)
        {
            var pocket = tableConfig.pockets[i].pos;
            // the sort is stable: of walls equally far the earlier comes first
            var nearest = Enumerable.Range(0, tableConfig.walls.Length)
                .OrderBy(wall => GetSquaredDistance(tableConfig.walls[wall], pocket)).Take(2).ToArray();
            if (nearest.Length < 2)
                throw new Exception("less than two adjacent walls for pocket") { Data = { ["PocketIndex"] = i } };
            _pocketAdjacentWalls.Add(i, new AdjacentWalls { wall1Id = nearest[0], wall2Id = nearest[1] });
        }
    }

    public IReadOnlyDictionary<int, AdjacentWalls> pocketAdjacentWalls => _pocketAdjacentWalls;

    private static float GetSquaredDistance(WallConfig wall, Vector2 point) => wall.segments
        .Select(segment => segment.point).Append(wall.startPoint).Min(end => Vector2.DistanceSquared(end, point));

    public class AdjacentWalls
    {
        public int wall1Id;
        public int wall2Id;
    }
}
