/*
 * Describes the table, the physics tuning and the rules as plain data. TableConfig is the root of
 * the geometry: it holds the walls and pockets, and up to two drag areas made of polygons. Pockets
 * refer to walls by id, so a wall id must be unique within its table.
 */
using Common.Matchmaking.Protocols.Math;

namespace Common.Matchmaking.Protocols.Configs;

public sealed class BilliardTableConfig
{
    public required WallConfig[] walls;
    public required PocketConfig[] pockets;
}

public sealed class DragAreaConfig
{
    public required Vector2 refPoint;
    public required PolygonConfig primaryPolygon;
    /// <summary>
    /// May be null, so check it before looping.
    /// </summary>
    public PolygonConfig[]? obstaclePolygons;
}

/// <summary>
/// Factors and speeds are unsigned integers that carry no scale, so all users of the values must
/// agree on one.
/// </summary>
public sealed class PhysicsConfig
{
    public uint linearDamping;
    public uint angularDamping;
    public uint angularDampingSpin;
    public uint ballBallRecoveryFactor;
    public uint ballWallRecoveryFactor;
    public uint sleepVelocityTreshold;
    public uint wallFriction;
    public uint timeStep;
    public int maxSubSteps;
    public uint maxSpeed;
    public uint maxBallRadius;
}

public sealed class PocketConfig
{
    public int id;
    public required Vector2 position;
    public uint radius;

    /// <summary>Segments at the mouth of the pocket, by the id of their wall.</summary>
    public required Dictionary<int, int[]> entryWallSegments;

    public bool ignoreWallCollisionForCones;
}

public sealed class PolygonConfig
{
    public required Vector2[] points;
}

public sealed class RulesConfig
{
    public TimeSpan turnTimeout;

    /// <summary>Pocketing the eight ball too early is a foul.</summary>
    public bool ball8Fall;
}

public sealed class TableConfig
{
    public required BilliardTableConfig billiardTableConfig;
    public DragAreaConfig? dragAreaFullTablePolygon;
    public DragAreaConfig? dragAreaKitchenPolygon;
}

public sealed class WallConfig
{
    public int id;
    /// <summary>
    /// Keep the length equal to that of curvatures, as the two are matched by index.
    /// </summary>
    public required Vector2[] points;

    /// <summary>One for each point.</summary>
    public required uint[] curvatures;

    public required int[] segmentsForAiBallReflections;
}
