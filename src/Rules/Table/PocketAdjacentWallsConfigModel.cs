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
            var nearest = (wall: -1, distance: float.PositiveInfinity);
            var second = nearest;
            for (var wall = 0; wall < tableConfig.walls.Length; wall++)
            {
                var distance = GetSquaredDistance(tableConfig.walls[wall], tableConfig.pockets[i].pos);
                if (distance < nearest.distance)
                    (nearest, second) = ((wall, distance), nearest.distance < second.distance ? nearest : second);
                else if (distance < second.distance)
                    second = (wall, distance);
            }
            if (second.wall < 0)
                throw new Exception("less than two adjacent walls for pocket") { Data = { ["PocketIndex"] = i } };
            _pocketAdjacentWalls.Add(i, new AdjacentWalls { wall1Id = nearest.wall, wall2Id = second.wall });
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
