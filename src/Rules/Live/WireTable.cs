using Billiard.Physics;
using Common.Core.Configuration.Table;
using Quelnum;
using Wire = Common.Matchmaking.Protocols.Configs;
using WireVector = Common.Matchmaking.Protocols.Math.Vector2;

namespace Common.Matchmaking.Helpers;

/// <summary>
/// A table on its way over the wire, bit for bit. Both ends build their physics from the wire records, the server too:
/// a snapshot loads only where the configuration is the same.
/// </summary>
public static class WireTable
{
    /// <summary>No ball is frozen in a live match, so that factor stays 0.</summary>
    public static BilliardPhysicsConfig ToPhysics(this Wire.PhysicsConfig config) => new()
    {
        linearDamping = quelnum.FromRaw(config.linearDamping),
        angularDamping = quelnum.FromRaw(config.angularDamping),
        angularDampingSpin = quelnum.FromRaw(config.angularDampingSpin),
        ballBallRecoveryFactor = quelnum.FromRaw(config.ballBallRecoveryFactor),
        ballWallRecoveryFactor = quelnum.FromRaw(config.ballWallRecoveryFactor),
        sleepVelocityTreshold = quelnum.FromRaw(config.sleepVelocityTreshold),
        wallFriction = quelnum.FromRaw(config.wallFriction),
        timeStep = quelnum.FromRaw(config.timeStep),
        maxSubSteps = config.maxSubSteps,
        maxSpeed = quelnum.FromRaw(config.maxSpeed),
        maxBallRadius = quelnum.FromRaw(config.maxBallRadius),
    };

    public static Wire.PhysicsConfig ToWire(this BilliardPhysicsConfig config) => new()
    {
        linearDamping = config.linearDamping.rawValue,
        angularDamping = config.angularDamping.rawValue,
        angularDampingSpin = config.angularDampingSpin.rawValue,
        ballBallRecoveryFactor = config.ballBallRecoveryFactor.rawValue,
        ballWallRecoveryFactor = config.ballWallRecoveryFactor.rawValue,
        sleepVelocityTreshold = config.sleepVelocityTreshold.rawValue,
        wallFriction = config.wallFriction.rawValue,
        timeStep = config.timeStep.rawValue,
        maxSubSteps = config.maxSubSteps,
        maxSpeed = config.maxSpeed.rawValue,
        maxBallRadius = config.maxBallRadius.rawValue,
    };

    public static BilliardTableConfig ToPhysics(this Wire.BilliardTableConfig table) => new()
    {
        walls =
        [
            .. table.walls.Select(wall => new BilliardPhysicsWallConfig
            {
                id = wall.id,
                points = [.. wall.points.Select(VectorHelpers.ToQVector2)],
                curvatures = [.. wall.curvatures.Select(quelnum.FromRaw)],
                segmentsForAiBallReflections = wall.segmentsForAiBallReflections,
            }),
        ],
        pockets =
        [
            .. table.pockets.Select(pocket => new BilliardPhysicsPocketConfig
            {
                id = pocket.id,
                position = pocket.position.ToQVector2(),
                radius = quelnum.FromRaw(pocket.radius),
                entryWallSegments = pocket.entryWallSegments,
                ignoreWallCollisionForCones = pocket.ignoreWallCollisionForCones,
            }),
        ],
    };

    public static Wire.BilliardTableConfig ToWire(this BilliardTableConfig table) => new()
    {
        walls =
        [
            .. table.walls.Select(wall => new Wire.WallConfig
            {
                id = wall.id,
                points = [.. wall.points.Select(VectorHelpers.ToVector2)],
                curvatures = [.. wall.curvatures.Select(curvature => curvature.rawValue)],
                segmentsForAiBallReflections = wall.segmentsForAiBallReflections,
            }),
        ],
        pockets =
        [
            .. table.pockets.Select(pocket => new Wire.PocketConfig
            {
                id = pocket.id,
                position = pocket.position.ToVector2(),
                radius = pocket.radius.rawValue,
                entryWallSegments = pocket.entryWallSegments,
                ignoreWallCollisionForCones = pocket.ignoreWallCollisionForCones,
            }),
        ],
    };

    public static Wire.DragAreaConfig ToWire(this DragArea area) => new()
    {
        refPoint = ((QVector2)area.refPoint).ToVector2(),
        primaryPolygon = ToWire(area.primaryPolygon),
        obstaclePolygons = area.obstaclePolygons?.Select(ToWire).ToArray(),
    };

    private static Wire.PolygonConfig ToWire(PolygonConfig polygon) =>
        new() { points = [.. polygon.points.Select(point => ((QVector2)point).ToVector2())] };
}

public static class VectorHelpers
{
    public static WireVector ToVector2(this QVector2 vector) => new() { x = vector.x.rawValue, y = vector.y.rawValue };

    public static QVector2 ToQVector2(this WireVector vector) => new(quelnum.FromRaw(vector.x), quelnum.FromRaw(vector.y));
}
