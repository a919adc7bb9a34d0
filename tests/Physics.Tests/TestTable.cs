using Quelnum;

namespace Billiard.Physics;

/// <summary>A lifelike eight-ball table: 2.54 x 1.27 metres between the cushions, six pockets.</summary>
public static class TestTable
{
    public static readonly quelnum BallRadius = (quelnum)0.0285f;

    public static BilliardPhysicsConfig physicsConfig => new()
    {
        linearDamping = (quelnum)1.96f,
        angularDamping = (quelnum)0.0039f,
        angularDampingSpin = (quelnum)0.012f,
        ballBallRecoveryFactor = (quelnum)0.97f,
        ballFrozenBallRecoveryFactor = (quelnum)0.9f,
        ballWallRecoveryFactor = (quelnum)0.8f,
        sleepVelocityTreshold = (quelnum)0.012f,
        wallFriction = (quelnum)0.16f,
        timeStep = (quelnum)(1f / 256),
        maxSubSteps = 64,
        maxSpeed = (quelnum)14f,
        maxBallRadius = BallRadius,
    };

    public static BilliardTableConfig tableConfig => new()
    {
        walls =
        [
            CreateWall(0, (-1.2486f, 0.6873f), (-1.1816f, 0.6350f), (-0.0675f, 0.6350f), (-0.0525f, 0.6952f)),
            CreateWall(1, (0.0525f, 0.6952f), (0.0675f, 0.6350f), (1.1816f, 0.6350f), (1.2486f, 0.6873f)),
            CreateWall(2, (1.3223f, 0.6136f), (1.2700f, 0.5466f), (1.2700f, -0.5466f), (1.3223f, -0.6136f)),
            CreateWall(3, (1.2486f, -0.6873f), (1.1816f, -0.6350f), (0.0675f, -0.6350f), (0.0525f, -0.6952f)),
            CreateWall(4, (-0.0525f, -0.6952f), (-0.0675f, -0.6350f), (-1.1816f, -0.6350f), (-1.2486f, -0.6873f)),
            CreateWall(5, (-1.3223f, -0.6136f), (-1.2700f, -0.5466f), (-1.2700f, 0.5466f), (-1.3223f, 0.6136f)),
        ],
        pockets =
        [
            CreatePocket(0, -1.298f, 0.663f, 0.062f),
            CreatePocket(1, 0f, 0.690f, 0.052f),
            CreatePocket(2, 1.298f, 0.663f, 0.062f),
            CreatePocket(3, 1.298f, -0.663f, 0.062f),
            CreatePocket(4, 0f, -0.690f, 0.052f),
            CreatePocket(5, -1.298f, -0.663f, 0.062f),
        ],
    };

    public static QVector2 Vector(float x, float y) => new((quelnum)x, (quelnum)y);

    /// <summary>Balls by their places; the external id is the index.</summary>
    public static BilliardPhysics Create(params (float x, float y)[] balls)
    {
        var physics = new BilliardPhysics(physicsConfig, tableConfig);
        for (var i = 0; i < balls.Length; i++)
            physics.AddBall(Vector(balls[i].x, balls[i].y), BallRadius, QQuaternion.identity, i, 0);
        return physics;
    }

    /// <summary>Fifteen racked balls and the cue ball, with external id 0, behind the head string.</summary>
    public static BilliardPhysics CreateRack()
    {
        // neighbours stand a hair apart, as a rack leaves them
        const float Distance = 0.0571f;
        var balls = new List<(float x, float y)> { (-0.635f, 0) };
        for (var row = 0; row < 5; row++)
            for (var i = 0; i <= row; i++)
                balls.Add((0.635f + row * Distance * 0.8660254f, (i - row * 0.5f) * Distance));
        return Create([.. balls]);
    }

    private static BilliardPhysicsWallConfig CreateWall(int id, params (float x, float y)[] points) => new()
    {
        id = id,
        points = [.. points.Select(point => Vector(point.x, point.y))],
        curvatures = new quelnum[points.Length - 1],
        segmentsForAiBallReflections = [1],
    };

    // each pocket lies between the end of one cushion and the start of the next
    private static BilliardPhysicsPocketConfig CreatePocket(int id, float x, float y, float radius) => new()
    {
        id = id,
        position = Vector(x, y),
        radius = (quelnum)radius,
        entryWallSegments = new Dictionary<int, int[]> { [(id + 5) % 6] = [2], [id] = [0] },
    };
}
