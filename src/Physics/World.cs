using Quelnum;

namespace Billiard.Physics;

public sealed class World
{
    /// <summary>A millimetre. The spin of a ball without any size has no bounds, and it would never rest.</summary>
    private static readonly quelnum _smallestRadius = quelnum.FromRaw(0x3a83126f); // 0.001

    private readonly BilliardPhysicsConfig _config;

    public readonly List<Wall> walls = [];
    public readonly List<Pocket> pockets = [];

    // every ball, pocketed or not; decides the order of snapshot, hash and paths
    public readonly List<Ball> balls = new(32);

    // in the order in which the simulation visits them: a ball that comes back from a pocket goes to the end
    public readonly List<Ball> ballsOnTable = new(32);

    public bool sleeping = true;

    public SpatialGrid spatialGrid { get; private set; } = null!;

    public World(BilliardPhysicsConfig config, BilliardTableConfig tableConfig)
    {
        _config = config;
        ResetTableConfig(tableConfig);
    }

    public void ResetTableConfig(BilliardTableConfig tableConfig)
    {
        if (!sleeping)
            throw new InvalidOperationException("Trying reset parameters to not sleeping world");

        walls.Clear();
        pockets.Clear();
        foreach (var wall in tableConfig.walls)
            walls.Add(new Wall(wall.points, wall.curvatures, wall.id));
        foreach (var pocket in tableConfig.pockets)
            pockets.Add(new Pocket(pocket.position, pocket.radius, pocket.id));

        // what a ball in the middle of a cell can touch within one step lies in the cells around it
        var cellSize = (_config.maxBallRadius + _config.maxSpeed * _config.timeStep) * (quelnum)2;
        spatialGrid = new SpatialGrid(cellSize, walls, pockets);
        foreach (var ball in balls)
            if (!ball.pocketed)
                spatialGrid.AddNewBallToGrid(ball);
    }

    public void AddBall(Ball ball)
    {
        balls.Add(ball);
        ballsOnTable.Add(ball);
        spatialGrid.AddNewBallToGrid(ball);
    }

    public void RemoveBall(Ball ball)
    {
        balls.Remove(ball);
        ballsOnTable.Remove(ball);
        spatialGrid.RemoveBallFromGrid(ball);
    }

    public void TakeOffTable(Ball ball)
    {
        spatialGrid.RemoveBallFromGrid(ball);
        ball.pocketed = true;
        ballsOnTable.Remove(ball);
    }

    public void SaveState(BinaryWriter writer)
    {
        writer.Write(balls.Count);
        foreach (var ball in balls)
        {
            writer.Write(ball.radius.RawValue);
            writer.Write(ball.position.x.RawValue);
            writer.Write(ball.position.y.RawValue);
            writer.Write(ball.rotation.x.RawValue);
            writer.Write(ball.rotation.y.RawValue);
            writer.Write(ball.rotation.z.RawValue);
            writer.Write(ball.rotation.w.RawValue);
            writer.Write(ball.pocketed);
            writer.Write(ball.internalId);
            writer.Write(ball.externalId);
        }
    }

    /// <summary>Replaces the balls only when the whole snapshot could be read.</summary>
    public void LoadState(BinaryReader reader)
    {
        var externalIds = new HashSet<int>();
        var loaded = new List<Ball>();
        var count = reader.ReadInt32();
        if (count < 0)
            throw new InvalidDataException($"The snapshot counts {count} balls");
        while (loaded.Count < count)
        {
            var ball = ReadBall(reader);
            if (!externalIds.Add(ball.externalId))
                throw new InvalidDataException($"The snapshot repeats ball {ball.externalId}");
            loaded.Add(ball);
        }

        foreach (var ball in balls)
            spatialGrid.RemoveBallFromGrid(ball);
        balls.Clear();
        ballsOnTable.Clear();
        foreach (var ball in loaded)
        {
            balls.Add(ball);
            if (ball.pocketed)
                continue;
            ballsOnTable.Add(ball);
            spatialGrid.AddNewBallToGrid(ball);
        }
    }

    internal Hash128 AppendTo(Hash128 hash)
    {
        foreach (var ball in balls)
            hash = hash.AppendRadius(ball.radius).Append(ball.position).Append(ball.rotation).Append(ball.pocketed ? 1 : 0);
        return hash;
    }

    private static Ball ReadBall(BinaryReader reader)
    {
        var ball = new Ball { radius = ReadNumber(reader) };
        if (ball.radius < _smallestRadius)
            throw new InvalidDataException($"The snapshot has a ball of radius {ball.radius}");
        ball.Rest(new QVector2(ReadNumber(reader), ReadNumber(reader)));
        ball.rotation = new QQuaternion(ReadNumber(reader), ReadNumber(reader), ReadNumber(reader), ReadNumber(reader));
        ball.pocketed = reader.ReadBoolean();
        ball.internalId = reader.ReadInt32();
        ball.externalId = reader.ReadInt32();
        return ball;
    }

    /// <summary>With anything but a finite number the table would never come to rest.</summary>
    private static quelnum ReadNumber(BinaryReader reader)
    {
        var raw = reader.ReadUInt32();
        return float.IsFinite(BitConverter.UInt32BitsToSingle(raw))
            ? quelnum.FromRaw(raw)
            : throw new InvalidDataException("The snapshot has a number that isn't finite");
    }
}
