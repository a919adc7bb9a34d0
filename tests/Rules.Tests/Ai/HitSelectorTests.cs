/*
 * Puts balls on a TestTable, lets the bot decide on a shot and checks the kind of shot, its angle
 * or force, or what falls when it is played. Decide chooses and Play carries the choice out on the
 * table's physics. Seeds are fixed, so the bot's chance and the random layouts are the same on
 * each run, and the bounds are there for what may vary from seed to seed.
 */
using System.Numerics;
using Client.Core.Ai;
using Client.Core.Ai.Shots;
using Common.Core.Helpers;
using Common.DataTypes;

namespace Rules.Tests.Ai;

using HitWayType = HitWay.HitWayType;

public class HitSelectorTests
{
    [Fact]
    public void AGoodBotPotsMostOfWhatLiesFree()
    {
        const int TablesCount = 60;
        // One seeded generator lays out all the tables. The cue ball's x runs from -1.1 to -0.1
        // and the target's from 0.1 to 1.1, so they are at least 0.2 apart.
        var random = new Random(1);
        var potted = 0;
        for (var seed = 0; seed < TablesCount; seed++)
        {
            // apart from each other, the cue ball on the left
            var table = new TestTable((BallType.CueBall, random.NextSingle() - 1.1f, random.NextSingle() - 0.5f),
                (BallType.Ball1, random.NextSingle() + 0.1f, random.NextSingle() - 0.5f));
            var result = table.Decide(seed: seed);
            potted += table.Play(result).pocketEvents.Any(pot => pot.ballId == 1) ? 1 : 0;
        }
        // At least 48 of the 60 targets must fall.
        Assert.InRange(potted, TablesCount * 0.8, TablesCount);
    }

    [Fact]
    public void WithTheBallInHandItGoesBehindTheTarget()
    {
        // Ball 9 lies only about 0.05 off the straight line from the cue ball to ball 1, so
        // playing from the present place is awkward.
        var table = new TestTable((BallType.CueBall, -1.1f, 0.55f), (BallType.Ball1, 0.9f, 0.3f), (BallType.Ball9, 0.1f, 0.45f));
        var result = table.Decide(isBallInHand: true);
        Assert.Equal(HitWayType.CueBallPlacing, result.validHit.hitWay.type);
        Assert.Contains(table.Play(result, isBallInHand: true).pocketEvents, pot => pot.ballId == 1);
    }

    [Fact]
    public void AHiddenBallIsReachedOverACushion()
    {
        // All three balls lie on one line with ball 9 in the middle. Whether the cushion shot also
        // pots is left open.
        var result = new TestTable((BallType.CueBall, 0, 0.1f), (BallType.Ball9, 0.2f, 0.1f), (BallType.Ball1, 0.7f, 0.1f)).Decide();
        Assert.Contains(result.validHit.hitWay.type, new[] { HitWayType.WallBallPocket, HitWayType.WallToContact });
    }

    [Fact]
    public void APotOverACushionTakesItsShareOfTheCuesForce()
    {
        var table = new TestTable((BallType.CueBall, 0, 0.1f), (BallType.Ball9, 0.2f, 0.1f), (BallType.Ball1, 1.1f, 0.5f));
        // Not each seed leads to a pot over a cushion, so the first one that does is taken. If
        // none of the 20 did, First would throw and fail the test.
        var hit = Enumerable.Range(0, 20).Select(seed => table.Decide(seed: seed).validHit)
            .First(hit => hit.hitWay.path is { overWall: true, toPocket: true });
        Assert.Equal(new DifficultyDataModel(TestTable.bot, 1).wallForceMult * TestTable.CueMaxForce, hit.hitParameters.force);
    }

    [Fact]
    public void WithoutAnyWayItPlaysSomewhere()
    {
        // Six balls at every 60 degrees, 0.0575 from the cue ball and just as far from each other,
        // close it in on all sides. Ball 1 outside the ring can't be reached.
        var ring = Enumerable.Range(0, 6).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
            return (BallType.Ball9 + i, cos * 0.0575f, sin * 0.0575f);
        });
        var result = new TestTable([(BallType.CueBall, 0, 0), .. ring, (BallType.Ball1, 0.7f, 0)]).Decide();
        Assert.Equal(HitWayType.Random, result.validHit.hitWay.type);
        Assert.InRange(result.pullDeviation, -1, 0);
    }

    [Fact]
    public void ABadShotStillTouchesItsBall()
    {
        var (cueBall, target) = (new Vector2(-0.2f, 0.1f), new Vector2(0.6f, -0.3f));
        var table = new TestTable((BallType.CueBall, cueBall.X, cueBall.Y), (BallType.Ball1, target.X, target.Y));
        var toTarget = target - cueBall;
        // The cue ball still touches the target while its direction is off by no more than asin(2r
        // / d), with d the distance between the centres. The 0.01 degrees allow for rounding.
        var widest = MathF.Asin(2 * BilliardHelpers.BallRadius / toTarget.Length()) * 180 / MathF.PI + 0.01f;
        var hasFailed = false;
        for (var seed = 0; seed < 100; seed++)
        {
            var result = table.Decide(difficulty: 0, seed);
            hasFailed |= !result.debugContext!.isSuccess;
            // Shots that meet a cushion first go in other directions, so the limit doesn't apply
            // to them.
            if (result.validHit.hitWay.path.nodes[0] is HitPathBallNode)
                Assert.InRange(MathF.Abs(CueAngles.GetDifference(CueAngles.FromDirection(toTarget), result.targetAngle)), 0, widest);
        }
        // Without a single failed shot among the 100 the check above would have said nothing about
        // bad ones.
        Assert.True(hasFailed);
    }

    [Fact]
    public void TheBreakGoesIntoTheMiddleOfTheRack()
    {
        var table = new TestTable((BallType.CueBall, -0.7f, 0), (BallType.Ball1, 0.6f, 0), (BallType.Ball2, 0.8f, 0.2f), (BallType.Ball9, 0.8f, -0.1f));
        // The checks inside Select run only when ToHashSet goes through the sequence.
        var places = Enumerable.Range(0, 20).Select(seed => table.Decide(seed: seed, isBreak: true)).Select(result =>
        {
            var place = result.validHit.hitWay.cueBallPosition;
            // The aim is the middle of the rack's extent, not the mean of its balls: x lies
            // between 0.6 and 0.8, y between -0.1 and 0.2, which gives (0.7, 0.05).
            Assert.Equal(CueAngles.FromDirection(new Vector2(0.7f, 0.05f) - place), result.targetAngle, 0.001f);
            Assert.InRange(place.X, -1.2415f, -0.635f);
            return place;
        }).ToHashSet();
        Assert.InRange(places.Count, 5, 15); // it stays where it is, or goes anywhere behind the line
    }
}
