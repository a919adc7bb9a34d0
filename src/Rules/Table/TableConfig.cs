using System.Numerics;
using System.Security.Cryptography;
using System.Text;
using Common.Matchmaking.Configs.Math;
using Common.Matchmaking.Configs.Tables;
using Quarn;

namespace Common.Core.Configuration.Table;

/// <summary>A table's geometry, in metres from its middle.</summary>
public class TableConfig
{
    public WallConfig[] walls = [];
    public PocketConfig[] pockets = [];
    public PocketToWallBinding[]? pocketToWallBindings;

    /// <summary>Where the cue ball returns to.</summary>
    public Vector2 resetPoint;
    public DragArea dragAreaFullTablePolygon = null!;
    public DragArea dragAreaKitchenPolygon = null!;

    /// <summary>A property, so that it stays out of the hash and the files, which hold fields.</summary>
    public string name { get; init; } = null!;

    public static RawTableConfig GetRawTableConfig(TableConfig tableConfig) => new()
    {
        billiardTableConfig = GetRawBilliardTableConfig(tableConfig),
        dragAreaFullTablePolygon = GetRawDragAreaConfig(tableConfig.dragAreaFullTablePolygon),
        dragAreaKitchenPolygon = GetRawDragAreaConfig(tableConfig.dragAreaKitchenPolygon),
    };

    /// <summary>Logs the table as a file of the folder "Matchmaking/Tables/" holds it.</summary>
    public void ConsoleWriteRawTableConfig(Action<string> log) => log(RawConfigText.Write(name, GetRawTableConfig(this)));

    public string CalculateMD5Hash() =>
        Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(Serialization.ToJson(this, false, true))));

    private static RawBilliardTableConfig GetRawBilliardTableConfig(TableConfig tableConfig) => new()
    {
        walls = [.. tableConfig.walls.Select(GetRawWallConfig)],
        pockets = [.. tableConfig.pockets.Select(GetRawPocketConfig)],
    };

    private static RawWallConfig GetRawWallConfig(WallConfig wall) => new()
    {
        startPoint = GetVector2Config(wall.startPoint),
        segments = [.. wall.segments.Select(GetRawWallSegmentConfig)],
    };

    private static RawWallSegmentConfig GetRawWallSegmentConfig(WallSegmentConfig segment) => new()
    {
        point = GetVector2Config(segment.point),
        isCurved = segment.isCurved,
        curvature = segment.curvature,
        aiReflections = segment.aiReflections,
        aiPocketWall = segment.aiPocketWall,
    };

    private static RawPocketConfig GetRawPocketConfig(PocketConfig pocket) => new()
    {
        id = pocket.id,
        pos = GetVector2Config(pocket.pos),
        radius = pocket.radius,
    };

    private static RawDragAreaConfig GetRawDragAreaConfig(DragArea area) => new()
    {
        refPoint = GetVector2Config(area.refPoint),
        primaryPolygon = GetRawPolygonConfig(area.primaryPolygon),
        obstaclePolygons = [.. (area.obstaclePolygons ?? []).Select(GetRawPolygonConfig)],
    };

    private static RawPolygonConfig GetRawPolygonConfig(PolygonConfig polygon) => new()
    {
        points = [.. polygon.points.Select(GetVector2Config)],
    };

    private static Vector2Config GetVector2Config(Vector2 point) => new() { x = point.X, y = point.Y };

    public class PocketToWallBinding
    {
        public int pocketId;
        public int wallId;
    }
}

/// <summary>A line of cushions: its start, then the end of each segment.</summary>
public class WallConfig
{
    public Vector2 startPoint;
    public WallSegmentConfig[] segments = [];
}

public class WallSegmentConfig
{
    public Vector2 point;
    public bool isCurved;
    public float curvature;

    /// <summary>The bot may bank balls off it.</summary>
    public bool aiReflections;

    /// <summary>Belongs to a pocket's mouth.</summary>
    public bool aiPocketWall;
}

public class PocketConfig
{
    public int id;
    public Vector2 pos;
    public float radius;
}
