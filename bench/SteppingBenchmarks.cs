using BenchmarkDotNet.Attributes;
using Billiard.Physics;
using Quelnum;

[MemoryDiagnoser]
public class SteppingBenchmarks
{
    private const int Steps = 32;

    private static readonly (float x, float y)[] _spread =
        [.. Enumerable.Range(0, 16).Select(i => (-1f + i % 8 * 0.28f, i < 8 ? -0.3f : 0.3f))];

    private readonly BilliardPhysics _rack = TestTable.CreateRack();
    private readonly BilliardPhysics _moving = TestTable.Create(_spread);
    private byte[] _rackState = [];

    [GlobalSetup]
    public void Setup() => _rackState = _rack.SaveState();

    /// <summary>From the strike until the last ball rests.</summary>
    [Benchmark]
    public int Break()
    {
        _rack.LoadState(_rackState);
        _rack.Hit(0, (quelnum)10f, TestTable.Vector(1, 0.01f), default);
        return _rack.Simulate(int.MaxValue).stats.steps;
    }

    /// <summary>None of the balls meets another within the measured steps.</summary>
    [Benchmark(OperationsPerInvoke = Steps)]
    public int StepOfSixteenMovingBalls()
    {
        for (var i = 0; i < _spread.Length; i++)
        {
            _moving.TryMoveBall(i, TestTable.Vector(_spread[i].x, _spread[i].y));
            var spin = TestTable.Vector(0.1f * i - 0.8f, 0.3f);
            _moving.Hit(i, (quelnum)(0.5f + 0.1f * i), Utilities.GetAngleDegDirection((quelnum)(i * 57f)), spin);
        }
        return _moving.Simulate(Steps).stats.collisions;
    }
}
