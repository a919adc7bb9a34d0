/*
 * Times two aiming queries on a table of sixteen balls: predictions of where shots go, and the
 * openings from balls into pockets. The table is laid out once and shared, and the benchmarks only
 * query it. Each returns a count, so the queried results are really used.
 */
using BenchmarkDotNet.Attributes;
using Billiard.Physics;
using Billiard.Physics.Prediction;
using QuarnMobile.MathHelpers;
using Quelnum;

/// <summary>Questions about a full table at rest.</summary>
[MemoryDiagnoser]
public class AimingBenchmarks
{
    private const int Aims = 1000;
    private const int Balls = 16;
    private const int Pockets = 6;

    /// <summary>
    /// Steps of 0.36 degrees: index 250 aims at 90 degrees and index 999 at 359.64.
    /// </summary>
    private readonly QVector2[] _aims = [.. Enumerable.Range(0, Aims).Select(i => Utilities.GetAngleDegDirection((quelnum)(i * 360f / Aims)))];

    /// <summary>
    /// Two rows of eight: ball 0 lies at (-1, -0.3), ball 7 at (0.96, -0.3), and ball 8 starts the
    /// second row at (-1, 0.3).
    /// </summary>
    private readonly BilliardPhysics _table =
        TestTable.Create([.. Enumerable.Range(0, Balls).Select(i => (-1f + i % 8 * 0.28f, i < 8 ? -0.3f : 0.3f))]);

    private readonly PredictCalculationConfig _predictConfig = new()
    {
        deep = 2,
        wallPredict = true,
        wallFriction = true,
        accuracyPredictLengthRange = new Range<quelnum>((quelnum)0.1f, (quelnum)0.5f),
        bouncePredictLenghtRange = new Range<quelnum>((quelnum)0.2f, (quelnum)0.4f),
    };

    [Benchmark(Description = "1,000 aiming predictions of depth 2")]
    public int Predictions()
    {
        var lines = 0;
        foreach (var aim in _aims)
            lines += _table.GetPredict(_predictConfig, 0, aim, default, (quelnum)5f).ballPredicts.Count;
        return lines;
    }

    [Benchmark(Description = "the bot's ways for every ball into every pocket")]
    public int WaysIntoPockets()
    {
        var open = 0;
        for (var ball = 0; ball < Balls; ball++)
            for (var pocket = 0; pocket < Pockets; pocket++)
                open += _table.GetBallToPocketDirectionsCone(ball, pocket, quelnum.One).collapsed ? 0 : 1;
        return open;
    }
}
