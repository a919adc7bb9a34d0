using System.Numerics;
using Common.Core.Billiard.Config.BallPositions;
using Common.Core.Configuration.Table;
using Common.Core.Helpers;

namespace Common.Core.Configuration.Assets;

/// <summary>Eight-foot table: 2.54 by 1.27 metres from nose to nose, with the play area on the right of each wall.</summary>
public static class TableAsset
{
    private const float CornerRadius = 0.062f;
    private const float SideRadius = 0.052f;

    // where a ball's centre may be, a ball's width inside the cushions
    private const float Right = 1.2415f;
    private const float Top = 0.6065f;
    private const float HeadString = -0.635f;

    // keeps a ball in hand clear of the wall that closes a corner pocket
    private const float CutCorner = 0.073f;

    public static TableConfig Create(string name) => new()
    {
        name = name,
        walls =
        [
            Wall(new(-1.2486f, 0.6873f), new(-1.1816f, 0.6350f), new(-0.0675f, 0.6350f), new(-0.0525f, 0.6952f)),
            Wall(new(0.0525f, 0.6952f), new(0.0675f, 0.6350f), new(1.1816f, 0.6350f), new(1.2486f, 0.6873f)),
            Wall(new(1.3223f, 0.6136f), new(1.2700f, 0.5466f), new(1.2700f, -0.5466f), new(1.3223f, -0.6136f)),
            Wall(new(1.2486f, -0.6873f), new(1.1816f, -0.6350f), new(0.0675f, -0.6350f), new(0.0525f, -0.6952f)),
            Wall(new(-0.0525f, -0.6952f), new(-0.0675f, -0.6350f), new(-1.1816f, -0.6350f), new(-1.2486f, -0.6873f)),
            Wall(new(-1.3223f, -0.6136f), new(-1.2700f, -0.5466f), new(-1.2700f, 0.5466f), new(-1.3223f, 0.6136f)),
        ],
        pockets =
        [
            new() { id = 0, pos = new(-1.298f, 0.663f), radius = CornerRadius },
            new() { id = 1, pos = new(0, 0.690f), radius = SideRadius },
            new() { id = 2, pos = new(1.298f, 0.663f), radius = CornerRadius },
            new() { id = 3, pos = new(1.298f, -0.663f), radius = CornerRadius },
            new() { id = 4, pos = new(0, -0.690f), radius = SideRadius },
            new() { id = 5, pos = new(-1.298f, -0.663f), radius = CornerRadius },
        ],
        resetPoint = new(HeadString, 0),
        dragAreaFullTablePolygon = Area(Vector2.Zero, Right),
        dragAreaKitchenPolygon = Area(new(-0.94f, 0), HeadString),
    };

    /// <summary>The table of the levels: each pocket has a wall that can close it, from one cushion's nose to the next.</summary>
    public static TableConfig CreateCloseable()
    {
        var table = Create("PveTable");
        var cushions = table.walls;
        table.walls = [.. cushions, .. table.pockets.Select(pocket => Lid(cushions[(pocket.id + cushions.Length - 1) % cushions.Length], cushions[pocket.id]))];
        table.pocketToWallBindings =
            [.. table.pockets.Select(pocket => new TableConfig.PocketToWallBinding { pocketId = pocket.id, wallId = cushions.Length + pocket.id })];
        table.dragAreaFullTablePolygon.primaryPolygon.points =
        [
            new(-Right, CutCorner - Top), new(CutCorner - Right, -Top), new(Right - CutCorner, -Top), new(Right, CutCorner - Top),
            new(Right, Top - CutCorner), new(Right - CutCorner, Top), new(CutCorner - Right, Top), new(-Right, Top - CutCorner),
        ];
        return table;
    }

    public static PhysicsConfig CreatePhysics() => new()
    {
        linearDamping = 1.96f,
        angularDamping = 0.0039f,
        angularDampingSpin = 0.012f,
        ballBallRecoveryFactor = 0.97f,
        ballFrozenBallRecoveryFactor = 0.9f,
        ballWallRecoveryFactor = 0.8f,
        sleepVelocityTreshold = 0.012f,
        wallFriction = 0.16f,
        timeStep = 1f / 256,
        maxSubSteps = 64,
        maxSpeed = 14,
        maxBallRadius = BilliardHelpers.BallRadius,
    };

    /// <summary>
    /// The cue ball, then the pyramid from its apex, with balls that touch: gaps would pass the break on one contact at a time,
    /// and leave the middle lying.
    /// </summary>
    public static BasePositionsConfig CreateRack()
    {
        var positions = new List<Vector2> { new(-0.7f, 0) };
        for (var row = 0; row < 5; row++)
        {
            for (var column = -row; column <= row; column += 2)
                positions.Add(new Vector2(0.635f + 0.049363f * row, BilliardHelpers.BallRadius * column));
        }
        var fixedRack = new FixedPositionsConfig(BilliardHelpers.BallRadius, [.. positions]) { name = "ClubRack" };
        return new RandomShiftPositionsConfig(fixedRack, RandomShiftPositionsConfig.PositionShiftType.AxisAsymmetry16Pyramid,
            0.00001f, 0.00005f, [0]) { name = "ShiftedClubRack" };
    }

    /// <summary>The cushion's nose between the ends that lead into the pockets.</summary>
    private static WallConfig Wall(Vector2 start, Vector2 noseStart, Vector2 noseEnd, Vector2 end) => new()
    {
        startPoint = start,
        segments =
        [
            new() { point = noseStart, aiPocketWall = true },
            new() { point = noseEnd, aiReflections = true },
            new() { point = end, aiPocketWall = true },
        ],
    };

    private static WallConfig Lid(WallConfig before, WallConfig after)
        => new() { startPoint = before.segments[1].point, segments = [new() { point = after.segments[0].point }] };

    private static DragArea Area(Vector2 refPoint, float right) => new()
    {
        refPoint = refPoint,
        primaryPolygon = new() { points = [new(-Right, -Top), new(right, -Top), new(right, Top), new(-Right, Top)] },
        obstaclePolygons = [],
    };
}
