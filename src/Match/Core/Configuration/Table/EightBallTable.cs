using System.Numerics;

namespace Common.Core.Configuration.Table;

/// <summary>The table of all eight-ball matches: 2.54 x 1.27 metres between the cushions.</summary>
public static class EightBallTable
{
    public static TableConfig Create() => new()
    {
        name = "eight_ball",
        walls =
        [
            CreateWall((-1.2486f, 0.6873f), (-1.1816f, 0.6350f), (-0.0675f, 0.6350f), (-0.0525f, 0.6952f)),
            CreateWall((0.0525f, 0.6952f), (0.0675f, 0.6350f), (1.1816f, 0.6350f), (1.2486f, 0.6873f)),
            CreateWall((1.3223f, 0.6136f), (1.2700f, 0.5466f), (1.2700f, -0.5466f), (1.3223f, -0.6136f)),
            CreateWall((1.2486f, -0.6873f), (1.1816f, -0.6350f), (0.0675f, -0.6350f), (0.0525f, -0.6952f)),
            CreateWall((-0.0525f, -0.6952f), (-0.0675f, -0.6350f), (-1.1816f, -0.6350f), (-1.2486f, -0.6873f)),
            CreateWall((-1.3223f, -0.6136f), (-1.2700f, -0.5466f), (-1.2700f, 0.5466f), (-1.3223f, 0.6136f)),
        ],
        pockets =
        [
            CreatePocket(0, -1.298f, 0.663f, 0.062f),
            CreatePocket(1, 0, 0.690f, 0.052f),
            CreatePocket(2, 1.298f, 0.663f, 0.062f),
            CreatePocket(3, 1.298f, -0.663f, 0.062f),
            CreatePocket(4, 0, -0.690f, 0.052f),
            CreatePocket(5, -1.298f, -0.663f, 0.062f),
        ],
        resetPoint = new Vector2(-0.635f, 0),
        dragAreaFullTablePolygon = CreateArea(default, -1.2415f, 1.2415f),
        dragAreaKitchenPolygon = CreateArea(new Vector2(-0.94f, 0), -1.2415f, -0.635f),
    };

    /// <summary>A nose between two jaws, of which only the nose sends balls back as one plans it.</summary>
    private static WallConfig CreateWall((float x, float y) start, (float x, float y) from, (float x, float y) to, (float x, float y) end) => new()
    {
        startPoint = new Vector2(start.x, start.y),
        segments =
        [
            new WallSegmentConfig { point = new Vector2(from.x, from.y), aiPocketWall = true },
            new WallSegmentConfig { point = new Vector2(to.x, to.y), aiReflections = true },
            new WallSegmentConfig { point = new Vector2(end.x, end.y), aiPocketWall = true },
        ],
    };

    private static PocketConfig CreatePocket(int id, float x, float y, float radius)
        => new() { id = id, pos = new Vector2(x, y), radius = radius };

    private static DragArea CreateArea(Vector2 inside, float left, float right) => new()
    {
        refPoint = inside,
        primaryPolygon = new PolygonConfig { points = [new(left, -0.6065f), new(left, 0.6065f), new(right, 0.6065f), new(right, -0.6065f)] },
    };
}
