/*
 * Checks the simulated table from outside: hits, snapshots, hashes, frozen balls and limits.
 * Snapshots, hashes and table changes need a sleeping world, so tests that compare outcomes let
 * the balls come to rest through Shoot first. Equal hashes are the measure of equal worlds. Broken
 * limits are reported through Trace, where ErrorListener collects them.
 */
using System.Diagnostics;
using Billiard.Physics.Results;
using Quelnum;

namespace Billiard.Physics;

public sealed class BilliardPhysicsTests
{
    private static readonly QVector2 _right = TestTable.Vector(1, 0);

    [Fact]
    public void HitGivesSpeedAndSpin()
    {
        var physics = TestTable.Create((0, 0));
        // The length of (4, 0) does not count; the speed is the 2 alone. Spin is offset times
        // speed over radius: 0.5 * 2 / 0.0285 is about 35.1 around z, and 0.25 gives about -17.5
        // around x.
        physics.Hit(0, (quelnum)2f, TestTable.Vector(4, 0), TestTable.Vector(0.5f, 0.25f));

        var ball = physics.GetBallInfo(0);
        Assert.False(physics.sleeping);
        Assert.Equal(TestTable.Vector(2, 0), ball.linearVelocity);
        Assert.Equal(-0.25f * 2 / 0.0285f, (float)ball.angularVelocity.x, 1e-4f);
        Assert.Equal(0.5f * 2 / 0.0285f, (float)ball.angularVelocity.z, 1e-4f);
    }

    [Fact]
    public void ReplayAfterReloadEndsAlike()
    {
        var (played, loaded) = (TestTable.CreateRack(), TestTable.CreateRack());
        Shoot(played, 9);
        var state = played.SaveState();
        // The played table reloads its own snapshot, so both tables start the next shot from the
        // same restored state, without anything that a snapshot leaves out.
        played.LoadState(state);
        loaded.LoadState(state);
        Assert.Equal(played.GetHash(), loaded.GetHash());

        Shoot(played, 4);
        Shoot(loaded, 4);
        Assert.Equal(played.GetHash(), loaded.GetHash());
    }

    [Fact]
    public void ReloadKeepsWhatRestsAndForgetsTheRest()
    {
        var physics = TestTable.Create((0, 0), (0.2f, 0.1f), (0.4f, 0));
        physics.SetBallPocketed(1);
        physics.SetBallFrozen(2, 3);
        var (hash, state) = (physics.GetHash(), physics.SaveState());

        physics.RemoveBall(0);
        physics.AddBall(default, TestTable.BallRadius, QQuaternion.identity, 7, 0);
        Assert.NotEqual(hash, physics.GetHash());
        physics.LoadState(state);

        // The hash was taken while ball 2 was frozen and still matches after the freeze is gone,
        // so freezes count neither in the hash nor in the snapshot.
        Assert.Equal(hash, physics.GetHash());
        Assert.Equal([0, 1, 2], physics.GetBallIds());
        Assert.True(physics.GetBallInfo(1).pocketed);
        Assert.Empty(physics.GetFrozenBalls());
        Assert.Equal(state, physics.SaveState());
    }

    [Fact]
    public void SnapshotHasTheAgreedBytes()
    {
        var physics = TestTable.Create((1, -2));
        physics.SetBallPocketed(0);
        var state = physics.SaveState();

        Assert.Equal(32, state[0]);
        // The comparison starts behind the first byte and the 32 bytes after it. From there on the
        // layout is fixed byte by byte, so a new field or another order fails here.
        Assert.Equal("01000000" + "01000000" + "d578e93c" + "0000803f" + "000000c0" + "00000000" + "00000000" + "00000000" + "0000803f" + "01" + "00000000" + "00000000",
            Convert.ToHexStringLower(state.AsSpan(33)));
    }

    [Fact]
    public void DamagedSnapshotChangesNothing()
    {
        var physics = TestTable.Create((0, 0), (0.2f, 0), (0.4f, 0));
        var state = physics.SaveState();
        var repeated = (byte[])state.Clone();
        // One changed byte keeps the length right, so this copy is refused for its content with
        // InvalidDataException, while the cut ones run out of bytes and raise an IOException.
        repeated[^4] = 1;
        // The shot moves the world away from the snapshot, so a load that stopped halfway would
        // show in the hash.
        Shoot(physics, 2);
        var hash = physics.GetHash();

        Assert.ThrowsAny<IOException>(() => physics.LoadState(state[..^1]));
        Assert.ThrowsAny<IOException>(() => physics.LoadState(state[..40]));
        Assert.Throws<InvalidDataException>(() => physics.LoadState(repeated));

        Assert.Equal(hash, physics.GetHash());
        Assert.Equal([0, 1, 2], physics.GetBallIds());
        Shoot(physics, 2);
    }

    [Theory]
    [InlineData(0, 0f)]
    [InlineData(0, 9e-44f)]
    [InlineData(0, -0.03f)]
    [InlineData(0, float.NaN)]
    [InlineData(4, float.NaN)]
    [InlineData(8, float.PositiveInfinity)]
    public void SnapshotWithAnImpossibleBallIsRefused(int offsetInBall, float value)
    {
        const int BallSize = 37;
        var physics = TestTable.Create((0, 0));
        var state = physics.SaveState();
        // The snapshot ends with its one ball, whose 37 bytes start at Length - 37. The offsets 0,
        // 4 and 8 pick the first three numbers in it.
        BitConverter.TryWriteBytes(state.AsSpan(state.Length - BallSize + offsetInBall), value);
        Assert.Throws<InvalidDataException>(() => physics.LoadState(state));
    }

    [Fact]
    public void SnapshotOfAnotherTableIsRefused()
    {
        var config = TestTable.physicsConfig;
        // A different time step is enough to make the static hash differ, with the table itself
        // unchanged.
        config.timeStep = (quelnum)(1f / 128);
        var other = new BilliardPhysics(config, TestTable.tableConfig);
        var error = Assert.Throws<InvalidOperationException>(() => other.LoadState(TestTable.Create((0, 0)).SaveState()));
        Assert.Equal("Static hash mismatch", error.Message);
    }

    [Fact]
    public void MovingWorldRefusesStateAndTable()
    {
        var physics = TestTable.Create((0, 0));
        // Saved before the hit, since the moving world would refuse it.
        var state = physics.SaveState();
        var table = physics.activeTableConfig;
        physics.Hit(0, quelnum.One, _right, default);

        Check("State function only valid on sleeping world", () => physics.SaveState());
        Check("State function only valid on sleeping world", () => physics.LoadState(state));
        Check("Hash function only valid on sleeping world", () => physics.GetHash());
        Check("Trying reset parameters to not sleeping world", () => physics.ResetTableConfig(TestTable.tableConfig));
        Assert.Same(table, physics.activeTableConfig);

        static void Check(string message, Action action) =>
            Assert.Equal(message, Assert.Throws<InvalidOperationException>(action).Message);
    }

    [Fact]
    public void AnotherTableKeepsTheBallsAndChangesTheHash()
    {
        var physics = TestTable.Create((0, 0), (0.2f, 0));
        var hash = physics.GetHash();
        var table = TestTable.tableConfig;
        table.pockets[0].radius = (quelnum)0.05f;
        physics.ResetTableConfig(table);

        Assert.NotEqual(hash, physics.GetHash());
        Assert.Equal([0, 1], physics.GetBallIds());
        // The collision events are asked for before the hit. Ball 0 has 0.2 - 0.057 = 0.143 to
        // travel until the one contact.
        physics.SetResultsMask(ResultsMask.Events);
        physics.Hit(0, quelnum.One, _right, default);
        Assert.Single(physics.Simulate(100).ballCollisionEvents!);
    }

    [Fact]
    public void FrozenBallsAreReportedAndAnnouncedOnce()
    {
        var physics = TestTable.Create((0, 0), (0.2f, 0), (0.4f, 0));
        var announced = 0;
        physics.onFrozenBallsChanged += () => announced++;
        // Two balls set in one call raise one event. Both reports come in the order of the ids,
        // though 2 was given first, and the second also lists ball 1 with zero.
        physics.SetBallsFrozen(new Dictionary<int, int> { [2] = 1, [0] = 4 });

        Assert.Equal(1, announced);
        Assert.Equal([(0, 4), (2, 1)], physics.GetFrozenBalls().Select(pair => (pair.Key, pair.Value)));
        Assert.Equal([(0, 4), (1, 0), (2, 1)], physics.GetAllBallFreezes().Select(pair => (pair.Key, pair.Value)));
        // An unknown id throws without raising the event, so the count stays at one.
        Assert.Throws<KeyNotFoundException>(() => physics.SetBallFrozen(9, 1));
        Assert.Equal(1, announced);
    }

    [Fact]
    public void OversizedBallAndHitAreReportedAndGoOn()
    {
        using var listener = new ErrorListener();
        var physics = TestTable.Create();
        physics.AddBall(default, (quelnum)0.5f, QQuaternion.identity, 0, 0);
        physics.Hit(0, (quelnum)20f, _right, default);

        Assert.Contains($"Ball radius over limit ({0.5f} > {0.0285f})", listener.errors);
        Assert.Contains($"Ball speed over limit ({20f} > {14f})", listener.errors);
        // The speed is reported but not cut: 20 stays, although the limit is 14.
        Assert.Equal((quelnum)20f, physics.GetBallInfo(0).linearVelocity.x);
    }

    /// <summary>
    /// Lets the world come to rest: int.MaxValue is a ceiling on the steps, and the callers then
    /// save or hash, which a moving world refuses.
    /// </summary>
    private static void Shoot(BilliardPhysics physics, float force)
    {
        physics.Hit(0, (quelnum)force, TestTable.Vector(1, 0.02f), default);
        physics.Simulate(int.MaxValue);
    }

    private sealed class ErrorListener : TraceListener
    {
        public readonly List<string> errors = [];

        public ErrorListener() => Trace.Listeners.Add(this);

        public override void TraceEvent(TraceEventCache? cache, string source, TraceEventType type, int id, string? message)
        {
            // Trace listeners are shared by the whole process, so tests on other threads may
            // report here at the same time.
            lock (errors)
                errors.Add(message!);
        }

        public override void Write(string? message)
        {
        }

        public override void WriteLine(string? message)
        {
        }

        /// <summary>
        /// Without this the listener would go on collecting the errors of later tests.
        /// </summary>
        protected override void Dispose(bool disposing) => Trace.Listeners.Remove(this);
    }
}
