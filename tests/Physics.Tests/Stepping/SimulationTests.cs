using System.Numerics;
using Billiard.Physics.Results;
using Quelnum;

namespace Billiard.Physics.Stepping;

public sealed class SimulationTests
{
    /// <summary>The server computes the same: a changed hash is a lost match, never a test to adapt.</summary>
    [Theory]
    [InlineData(10f, 1f, 0.01f, 0f, 0f, "e924fbc20bd1c6d5d0ad023710ed93a5")]
    [InlineData(13.5f, 1f, -0.003f, 0f, 0.5f, "ac638df89f7b627d528475e55221a75d")]
    [InlineData(6f, 0.9f, 0.4f, 0.6f, -0.3f, "be457a376f27117e3a497a1729607cd9")]
    [InlineData(2f, -0.2f, 1f, -0.5f, 0f, "df41fa89ffb7d185e6a01c2317350580")]
    [InlineData(0.4f, 1f, 0f, 0f, -0.7f, "12ccc879c60efbde3a244633e8adc25a")]
    public void ShotsEndInTheAgreedHash(float force, float x, float y, float sideSpin, float topSpin, string hash)
    {
        var physics = TestTable.CreateRack();
        physics.Hit(0, (quelnum)force, TestTable.Vector(x, y), TestTable.Vector(sideSpin, topSpin));
        physics.Simulate(int.MaxValue);
        Assert.Equal(hash, physics.GetHash().ToString());
    }

    [Fact]
    public void RandomShotsKeepEveryBallOnTheTableOrInAPocket()
    {
        var random = new Random(1);
        for (var game = 0; game < 15; game++)
        {
            var physics = TestTable.Create((-0.6f, 0), (0.3f, 0.1f), (0.5f, -0.3f), (1.2f, 0.55f), (-0.4f, -0.6f));
            for (var shot = 0; shot < 15; shot++)
            {
                if (physics.GetBallInfo(0).pocketed)
                    physics.PlacePocketedBall(0, default);
                physics.Hit(0, Next(0, 14), new QVector2(Next(-1, 1), Next(-1, 1)), new QVector2(Next(-0.7f, 0.7f), Next(-0.7f, 0.7f)));
                physics.Simulate(int.MaxValue);
                CheckPlaces(physics);
            }
        }

        quelnum Next(float min, float max) => (quelnum)(min + random.NextSingle() * (max - min));
    }

    private static void CheckPlaces(BilliardPhysics physics)
    {
        var balls = physics.GetBallIds().Select(physics.GetBallInfo).Where(ball => !ball.pocketed).ToArray();
        foreach (var ball in balls)
        {
            // the jaws of the pockets reach a little beyond the cushions' noses
            var place = (Vector2)ball.position;
            Assert.InRange(place.X, -1.3f, 1.3f);
            Assert.InRange(place.Y, -0.67f, 0.67f);
            Assert.DoesNotContain(balls, other =>
                other.externalId != ball.externalId && Vector2.Distance(place, (Vector2)other.position) < 0.0569f);
        }
    }

    [Fact]
    public void MirroredShotsEndInMirroredPlaces()
    {
        var (shot, mirrored) = (Play(1), Play(-1));
        foreach (var (ball, image) in shot.Zip(mirrored))
        {
            Assert.Equal(ball.X, image.X, 1e-5f);
            Assert.Equal(ball.Y, -image.Y, 1e-5f);
        }

        static Vector2[] Play(float side)
        {
            var physics = TestTable.Create((-0.6f, 0.1f * side), (0.3f, 0.14f * side), (0.7f, -0.3f * side));
            physics.Hit(0, (quelnum)3f, TestTable.Vector(1, 0.02f * side), TestTable.Vector(0.3f * side, 0.2f));
            physics.Simulate(int.MaxValue);
            return [.. physics.GetBallIds().Select(id => (Vector2)physics.GetPosition(id))];
        }
    }

    [Fact]
    public void SteppingAllocatesNothing()
    {
        var physics = TestTable.CreateRack();
        var state = physics.SaveState();
        Assert.NotEqual(0, Break());
        Assert.Equal(0, Break());

        // the first run lets the lists grow to what a break needs
        long Break()
        {
            physics.LoadState(state);
            physics.Hit(0, (quelnum)10f, TestTable.Vector(1, 0.01f), default);
            var before = GC.GetAllocatedBytesForCurrentThread();
            physics.Simulate(int.MaxValue);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Fact]
    public void FrozenBallStaysAndThawsByContacts()
    {
        var physics = TestTable.Create((0, 0), (0.2f, 0));
        physics.SetBallFrozen(1, 2);
        physics.SetResultsMask(ResultsMask.Events);
        physics.Hit(0, (quelnum)2f, TestTable.Vector(1, 0), default);

        var contact = Assert.Single(physics.Simulate(100).ballCollisionEvents!);
        Assert.Equal((1, 1), (contact.freezeChange!.ballId, contact.freezeChange.newFreezeCount));
        Assert.Equal(TestTable.Vector(0.2f, 0), physics.GetPosition(1));
        Assert.True(physics.GetBallInfo(0).linearVelocity.x < quelnum.Zero);
        Assert.Equal(new Dictionary<int, int> { [1] = 1 }, physics.GetFrozenBalls());
    }

    [Fact]
    public void BallDropsIntoThePocketItReaches()
    {
        var physics = TestTable.Create((0, 0.3f), (0.5f, 0));
        physics.SetResultsMask(ResultsMask.Events);
        physics.Hit(0, (quelnum)2f, TestTable.Vector(0, 1), default);

        var drop = Assert.Single(physics.Simulate(int.MaxValue).pocketEvents!);
        Assert.Equal((0, 1), (drop.ballId, drop.pocketId));
        Assert.True(drop.ballInfo.pocketed);
        Assert.True(drop.ballInfo.linearVelocity.y > quelnum.One);
        Assert.True(physics.GetBallInfo(0).pocketed);
        Assert.True(physics.sleeping);
    }

    // the right cushion bulges to or from the table; off its middle the ball leaves to the side
    [Theory]
    [InlineData(0.2f, 0f, 0.8f, 0)]
    [InlineData(0.2f, 0.3f, 0.817f, 1)]
    [InlineData(-0.2f, 0f, 1.2f, 0)]
    [InlineData(-0.2f, 0.3f, 1.183f, -1)]
    public void BallBouncesOffRoundedCushions(float roundness, float y, float contactX, int side)
    {
        QVector2[] corners = [TestTable.Vector(-1, -1), TestTable.Vector(-1, 1), TestTable.Vector(1, 1), TestTable.Vector(1, -1)];
        var table = new BilliardTableConfig
        {
            walls = [.. Enumerable.Range(0, 4).Select(i => new BilliardPhysicsWallConfig
            {
                id = i,
                points = [corners[i], corners[(i + 1) % 4]],
                curvatures = [(quelnum)(i == 2 ? roundness : 0f)],
                segmentsForAiBallReflections = [],
            })],
        };
        var physics = new BilliardPhysics(TestTable.physicsConfig, table);
        physics.AddBall(TestTable.Vector(0, y), TestTable.BallRadius, QQuaternion.identity, 0, 0);
        physics.SetResultsMask(ResultsMask.Events);
        physics.Hit(0, (quelnum)3f, TestTable.Vector(1, 0), default);

        var contact = Assert.Single(physics.Simulate(150).wallCollisionEvents!);
        Assert.Equal(2, contact.wallId);
        Assert.Equal(contactX, (float)contact.contactPoint.x, 0.003f);
        Assert.True(physics.GetBallInfo(0).linearVelocity.x < quelnum.Zero);
        Assert.Equal(side, float.Sign(float.Round((float)physics.GetBallInfo(0).linearVelocity.y, 3)));
    }

    [Fact]
    public void ASpentBudgetOfSubStepsDropsTheRestOfTheStep()
    {
        var config = TestTable.physicsConfig;
        config.maxSubSteps = 1;
        var physics = new BilliardPhysics(config, TestTable.tableConfig);
        physics.AddBall(default, TestTable.BallRadius, QQuaternion.identity, 0, 0);
        // touched after a quarter of the first step
        physics.AddBall(TestTable.Vector(0.057f + 1f / 256, 0), TestTable.BallRadius, QQuaternion.identity, 1, 0);
        physics.Hit(0, (quelnum)4f, TestTable.Vector(1, 0), default);

        physics.Simulate(1);

        Assert.Equal(1f / 256, (float)physics.GetPosition(0).x, 1e-6f);
        Assert.Equal(0.057f + 1f / 256, (float)physics.GetPosition(1).x, 1e-6f);
        Assert.True(physics.GetBallInfo(1).linearVelocity.x > (quelnum)3.8f);
    }
}
