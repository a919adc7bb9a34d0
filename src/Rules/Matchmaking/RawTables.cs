using Common.Matchmaking.Configs.Math;
using QuarnMobile.ConfigLoader.SeparatedDictJsonConfigLoader;
using QuarnMobile.FileSystemDriver;

namespace Common.Matchmaking.Configs.Tables;

/// <summary>A table as the files hold it.</summary>
public class RawTableConfig
{
    public RawBilliardTableConfig billiardTableConfig = null!;
    public RawDragAreaConfig? dragAreaFullTablePolygon;
    public RawDragAreaConfig? dragAreaKitchenPolygon;
}

public class RawBilliardTableConfig
{
    public RawWallConfig[] walls = [];
    public RawPocketConfig[] pockets = [];
}

/// <summary>A line of cushions: its start, then the end of each segment.</summary>
public class RawWallConfig
{
    public Vector2Config startPoint = null!;
    public RawWallSegmentConfig[] segments = [];
}

public class RawWallSegmentConfig
{
    public Vector2Config point = null!;
    public bool isCurved;
    public float curvature;

    /// <summary>The bot may bank balls off it.</summary>
    public bool aiReflections;

    /// <summary>Belongs to a pocket's mouth.</summary>
    public bool aiPocketWall;
}

public class RawPocketConfig
{
    public int id;
    public Vector2Config pos = null!;
    public float radius;
}

public class RawDragAreaConfig
{
    public Vector2Config refPoint = null!;
    public RawPolygonConfig primaryPolygon = null!;
    public RawPolygonConfig[]? obstaclePolygons;
}

public class RawPolygonConfig
{
    public Vector2Config[] points = [];
}

public sealed class RawConfigsLoader(IFileSystemDriver fileSystemDriver)
    : SeparatedDictJsonConfigLoader<string, RawTableConfig>(fileSystemDriver, "Matchmaking/Tables/");
