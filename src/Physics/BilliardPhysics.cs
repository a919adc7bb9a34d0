using System.Diagnostics;
using Billiard.Physics.Ai;
using Billiard.Physics.Placement;
using Billiard.Physics.Prediction;
using Billiard.Physics.Results;
using Billiard.Physics.Stepping;
using Quelnum;

namespace Billiard.Physics;

/// <summary>
/// One table's deterministic physics. The server runs the same on the same inputs, and both compare the hashes of the
/// table at rest. Balls are named by the caller's external ids.
/// </summary>
public sealed partial class BilliardPhysics : IDisposable
{
    private readonly World _world;
    private readonly Dictionary<int, Ball> _externalBallIds = new(32);
    private readonly Dictionary<int, Pocket> _pocketById = [];
    private readonly Dictionary<int, Wall> _wallById = [];
    private readonly Simulation _simulation;
    private readonly BilliardPhysicsConfig _config;
    private Hash128 _staticHash;
    private BilliardTableConfig _activeTableConfig;
    private int _nextBallId;

    public event Action? onFrozenBallsChanged;

    // a ball drops when this circle around its centre touches the pocket's
    public static readonly quelnum BallToPocketCollisionDetectRadius = quelnum.FromRaw(0x3ba3d70a); // 0.005

    public BilliardPhysics(BilliardPhysicsConfig physicsConfig, BilliardTableConfig tableConfig)
    {
        _activeTableConfig = tableConfig;
        _config = physicsConfig;
        _world = new World(_config, tableConfig);
        _predictCalculator = new PredictCalculator(_config, _world);
        _placeFinder = new BallPlaceFinder(_world);
        _aiPhysics = new BilliardAiPhysics(tableConfig, _world);
        _simulation = new Simulation(_config, _world);
        OnTableReset();
    }

    public bool sleeping => _world.sleeping;
    public quelnum timeStep => _config.timeStep;
    public BilliardTableConfig activeTableConfig => _activeTableConfig;

    public void Dispose()
    {
    }

    /// <summary>Installs another table under the balls, which stay where they are. Only for a sleeping world.</summary>
    public void ResetTableConfig(BilliardTableConfig tableConfig)
    {
        _world.ResetTableConfig(tableConfig);
        _activeTableConfig = tableConfig;
        _aiPhysics.ResetTableConfig(tableConfig, _world);
        OnTableReset();
    }

    /// <summary>Runs at most this many fixed steps; stops early once every ball rests.</summary>
    public SimulationResult Simulate(int steps) => _simulation.SimulateInternal(steps);

    public void SetResultsMask(ResultsMask mask) => _simulation.SetResultsMask(mask);

    public void AddBall(QVector2 ballPos, quelnum radius, QQuaternion rotation, int externalId, int freeze)
    {
        if (radius > _config.maxBallRadius)
            Trace.TraceError($"Ball radius over limit ({radius} > {_config.maxBallRadius})");

        var ball = new Ball
        {
            radius = radius,
            rotation = rotation,
            freeze = freeze,
            externalId = externalId,
            internalId = _nextBallId++,
        };
        ball.Rest(ballPos);
        _externalBallIds.Add(externalId, ball);
        _world.AddBall(ball);
    }

    public void RemoveBall(int externalId)
    {
        _world.RemoveBall(_externalBallIds[externalId]);
        _externalBallIds.Remove(externalId);
    }

    public bool HasBall(int externalId) => _externalBallIds.ContainsKey(externalId);

    public int[] GetBallIds() => [.. _externalBallIds.Keys];

    public QVector2 GetPosition(int externalBallId) => _externalBallIds[externalBallId].position;

    public BallInfo GetBallInfo(int externalId) => _externalBallIds[externalId].info;

    /// <summary>Strikes a ball with the cue. spin.x is side spin, spin.y top or back spin along the shot.</summary>
    public void Hit(int externalId, quelnum force, QVector2 direction, QVector2 spin)
    {
        var ball = _externalBallIds[externalId];
        if (force > _config.maxSpeed)
            Trace.TraceError($"Ball speed over limit ({force} > {_config.maxSpeed})");

        ball.linearVelocity = QVector2.Normalize(direction) * force;
        ball.angularVelocity = GetHitSpin(ball.radius, force, direction, spin);
        ball.sleeping = false;
        _world.sleeping = false;
    }

    internal static QVector3 GetHitSpin(quelnum radius, quelnum force, QVector2 direction, QVector2 spin)
    {
        var turn = force / radius;
        var along = QVector2.Normalize(direction) * spin.y;
        // the products with one and zero decide the signs of zero results
        return new QVector3(
            -turn * (along.x * quelnum.One + along.y * quelnum.Zero),
            -turn * (along.x * quelnum.Zero + along.y * quelnum.One),
            turn * spin.x);
    }

    public void SetBallPocketed(int externalBallId)
    {
        var ball = _externalBallIds[externalBallId];
        if (ball.pocketed)
            Trace.TraceError("Ball is pocketed");
        _world.TakeOffTable(ball);
    }

    public void SetBallFrozen(int id, int freeze)
    {
        _externalBallIds[id].freeze = freeze;
        onFrozenBallsChanged?.Invoke();
    }

    public void SetBallsFrozen(IReadOnlyDictionary<int, int> freezes)
    {
        foreach (var (id, freeze) in freezes)
            _externalBallIds[id].freeze = freeze;
        onFrozenBallsChanged?.Invoke();
    }

    /// <summary>The freeze counters of the frozen balls, by external id.</summary>
    public Dictionary<int, int> GetFrozenBalls() =>
        _world.balls.Where(ball => ball.freeze > 0).ToDictionary(ball => ball.externalId, ball => ball.freeze);

    public Dictionary<int, int> GetAllBallFreezes() =>
        _world.balls.ToDictionary(ball => ball.externalId, ball => ball.freeze);

    public void PopulateSpatialGridDebugData(SpatialGridDebugData data) => _world.spatialGrid.PopulateDebugData(data);

    /// <summary>A snapshot of the table at rest, which only a physics with the same configuration and table loads.</summary>
    public byte[] SaveState()
    {
        CheckStateAccess();
        using var stream = new MemoryStream(1024);
        using var writer = new BinaryWriter(stream);
        writer.Write(_staticHash.ToString());
        writer.Write(_nextBallId);
        _world.SaveState(writer);
        return stream.ToArray();
    }

    /// <summary>Replaces every ball by the snapshot's. A snapshot that can't be read whole changes nothing.</summary>
    public void LoadState(byte[] state)
    {
        CheckStateAccess();
        using var reader = new BinaryReader(new MemoryStream(state));
        if (Hash128.Parse(reader.ReadString()) != _staticHash)
            throw new InvalidOperationException("Static hash mismatch");

        var nextBallId = reader.ReadInt32();
        _world.LoadState(reader);
        _nextBallId = nextBallId;
        _externalBallIds.Clear();
        foreach (var ball in _world.balls)
            _externalBallIds.Add(ball.externalId, ball);
    }

    /// <summary>The hash of the table at rest; both ends compare its text.</summary>
    public Hash128 GetHash()
    {
        if (!sleeping)
            throw new InvalidOperationException("Hash function only valid on sleeping world");
        return _world.AppendTo(default(Hash128).Append(_staticHash));
    }

    private void CheckStateAccess()
    {
        if (!sleeping)
            throw new InvalidOperationException("State function only valid on sleeping world");
    }

    private void OnTableReset()
    {
        _staticHash = _activeTableConfig.AppendTo(default(Hash128).Append(_config));
        _pocketById.Clear();
        foreach (var pocket in _world.pockets)
            _pocketById.Add(pocket.id, pocket);
        _wallById.Clear();
        foreach (var wall in _world.walls)
            _wallById.Add(wall.id, wall);
    }
}
