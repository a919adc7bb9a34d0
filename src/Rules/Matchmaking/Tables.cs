using System.Diagnostics.CodeAnalysis;
using Billiard.Physics;
using Common.Matchmaking.Configs.Math;
using QuarnMobile.FileSystemDriver;
using Quelnum;

namespace Common.Matchmaking.Configs.Tables;

/// <summary>A table in the numbers of the physics.</summary>
public class TableConfig
{
    public BilliardTableConfig billiardTableConfig = null!;
    public DragAreaConfig? dragAreaFullTablePolygon;
    public DragAreaConfig? dragAreaKitchenPolygon;
}

public class DragAreaConfig
{
    public PolygonConfig primaryPolygon = null!;
    public PolygonConfig[] obstaclePolygons = [];
    public QVector2 refPoint;
}

public class PolygonConfig
{
    public QVector2[] points = [];
}

/// <summary>The stored tables by their key.</summary>
public sealed class ConfigsLoader(IFileSystemDriver fileSystemDriver)
{
    private readonly RawConfigsLoader _rawConfigsLoader = new(fileSystemDriver);

    public IReadOnlyDictionary<string, TableConfig> Load() =>
        LoadRawTableConfigs().ToDictionary(entry => entry.Key, entry => Converter.Convert(entry.Value));

    public IReadOnlyDictionary<string, RawTableConfig> LoadRawTableConfigs() => _rawConfigsLoader.Load();
}

/// <summary>Turns stored tables into those of the physics. Every float keeps its bits.</summary>
public static class Converter
{
    public static TableConfig Convert(RawTableConfig config) => new()
    {
        billiardTableConfig = Convert(config.billiardTableConfig),
        dragAreaKitchenPolygon = Convert(config.dragAreaKitchenPolygon),
        dragAreaFullTablePolygon = Convert(config.dragAreaFullTablePolygon),
    };

    /// <summary>Walls and pockets are known by their place in the list, whatever ids the file gives them.</summary>
    public static BilliardTableConfig Convert(RawBilliardTableConfig config)
    {
        var entries = config.walls
            .SelectMany((wall, wallId) => wall.segments.Select((segment, index) => (segment, wallId, index)))
            .Where(entry => entry.segment.aiPocketWall)
            .ToLookup(entry => FindNearestPocket(config.pockets, entry.segment.point.ToQuelnum2()));
        return new BilliardTableConfig
        {
            walls = [.. config.walls.Select(ConvertWall)],
            pockets =
            [
                .. config.pockets.Select((pocket, id) => new BilliardPhysicsPocketConfig
                {
                    id = id,
                    position = pocket.pos.ToQuelnum2(),
                    radius = (quelnum)pocket.radius,
                    entryWallSegments = entries[id].GroupBy(entry => entry.wallId, entry => entry.index)
                        .ToDictionary(wall => wall.Key, wall => wall.ToArray()),
                }),
            ],
        };
    }

    [return: NotNullIfNotNull(nameof(config))]
    public static DragAreaConfig? Convert(RawDragAreaConfig? config) => config == null ? null : new DragAreaConfig
    {
        refPoint = config.refPoint.ToQuelnum2(),
        primaryPolygon = Convert(config.primaryPolygon),
        obstaclePolygons = [.. (config.obstaclePolygons ?? []).Select(Convert)],
    };

    public static PolygonConfig Convert(RawPolygonConfig config) => new()
    {
        points = [.. config.points.Select(point => point.ToQuelnum2())],
    };

    private static BilliardPhysicsWallConfig ConvertWall(RawWallConfig wall, int id) => new()
    {
        id = id,
        points = [wall.startPoint.ToQuelnum2(), .. wall.segments.Select(segment => segment.point.ToQuelnum2())],
        curvatures = [.. wall.segments.Select(segment => (quelnum)segment.curvature)],
        segmentsForAiBallReflections =
            [.. Enumerable.Range(0, wall.segments.Length).Where(index => wall.segments[index].aiReflections)],
    };

    private static int FindNearestPocket(RawPocketConfig[] pockets, QVector2 point)
    {
        var nearest = 0;
        var nearestDistance = quelnum.PositiveInfinity;
        for (var i = 0; i < pockets.Length; i++)
        {
            var distance = (pockets[i].pos.ToQuelnum2() - point).squaredLength;
            if (distance < nearestDistance)
                (nearest, nearestDistance) = (i, distance);
        }
        return nearest;
    }
}
