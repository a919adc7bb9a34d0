/*
 * Times the physics in three situations: a whole break, single steps with sixteen balls in motion,
 * and aiming predictions on a full table. Setup prepares the rack, saved as a state, and the
 * resting table. The break rewinds to that state at each run, whereas the moving tables are used
 * up by being simulated and so are built anew before each iteration.
 */
using BenchmarkDotNet.Attributes;
using Billiard.Physics;
using Billiard.Physics.Prediction;
using QuarnMobile.MathHelpers;
using Quelnum;

[MemoryDiagnoser]
public class PhysicsBenchmarks
{
    private const int Steps = 16;
    private const int Tables = 256;
    private const int Aims = 1000;

    private static readonly (float x, float y)[] _spread =
        [.. Enumerable.Range(0, 16).Select(i => (-1f + i % 8 * 0.28f, i < 8 ? -0.3f : 0.3f))];

    private readonly QVector2[] _aims = [.. Enumerable.Range(0, Aims).Select(i => Utilities.GetAngleDegDirection((quelnum)(i * 360f / Aims)))];

    private readonly PredictCalculationConfig _predictConfig = new()
    {
        deep = 2,
        wallPredict = true,
        wallFriction = true,
        accuracyPredictLengthRange = new Range<quelnum>((quelnum)0.1f, (quelnum)0.5f),
        bouncePredictLenghtRange = new Range<quelnum>((quelnum)0.2f, (quelnum)0.4f),
    };

    private BilliardPhysics _breakTable = null!;
    private BilliardPhysics _fullTable = null!;
    private byte[] _rack = [];
    private BilliardPhysics[] _movingTables = [];

    [GlobalSetup]
    public void Setup()
    {
        // The cue ball comes first and so has index 0, the one that Break strikes. Row n holds n +
        // 1 balls centred on y = 0: the last has five, from -0.1144 to 0.1144. Neighbours in
        // adjoining rows lie about 0.0573 apart, nearly the 0.0572 within a row.
        var rack = new List<(float, float)> { (-0.635f, 0) };
        for (var row = 0; row < 5; row++)
            for (var i = 0; i <= row; i++)
                rack.Add((0.635f + row * 0.0496f, (i - row / 2f) * 0.0572f));
        _breakTable = TestTable.Create([.. rack]);
        _rack = _breakTable.SaveState();

        _fullTable = TestTable.Create(_spread);
    }

    /// <summary>From the strike until the last ball rests.</summary>
    [Benchmark]
    public int Break()
    {
        // The previous run left the balls scattered; without this only the first would measure a
        // break.
        _breakTable.LoadState(_rack);
        _breakTable.Hit(0, (quelnum)10f, TestTable.Vector(1, -0.005f), default);
        var steps = 0;
        // Rest is checked only between calls, and the sum is of the steps that each call reports.
        while (!_breakTable.sleeping)
            steps += _breakTable.Simulate(100).stats.steps;
        return steps;
    }

    /// <summary>
    /// With an iteration setup BenchmarkDotNet by default invokes the method once per iteration, so
    /// one call has to carry enough work: 256 tables of 16 steps make 4096.
    /// </summary>
    [IterationSetup(Target = nameof(StepOfSixteenMovingBalls))]
    public void StartBalls() => _movingTables = [.. Enumerable.Range(0, Tables).Select(_ => CreateMovingTable())];

    private static BilliardPhysics CreateMovingTable()
    {
        // none of them meets another within the measured steps
        var table = TestTable.Create(_spread);
        // Strength rises from 0.5 to 2.0, the direction turns by 57 degrees a ball, and the first
        // spin component goes from -0.8 to 0.7.
        for (var i = 0; i < _spread.Length; i++)
        {
            var spin = TestTable.Vector(0.1f * i - 0.8f, 0.3f);
            table.Hit(i, (quelnum)(0.5f + 0.1f * i), Utilities.GetAngleDegDirection((quelnum)(i * 57f)), spin);
        }
        return table;
    }

    [Benchmark(OperationsPerInvoke = Tables * Steps)]
    public int StepOfSixteenMovingBalls()
    {
        var contacts = 0;
        foreach (var table in _movingTables)
            contacts += table.Simulate(Steps).stats.collisions;
        return contacts;
    }

    /// <summary>The aiming lines of a thousand directions on a full table, up to three balls deep.</summary>
    [Benchmark]
    public int ThousandPredictions()
    {
        var lines = 0;
        foreach (var aim in _aims)
            lines += _fullTable.GetPredict(_predictConfig, 0, aim, default, (quelnum)5f).ballPredicts.Count;
        return lines;
    }
}
