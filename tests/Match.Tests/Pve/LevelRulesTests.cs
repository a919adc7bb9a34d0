using System.Numerics;
using Common.Core.Helpers;
using Common.Core.Pve.Api;
using Common.Core.Pve.Authoring;
using Common.Core.Pve.Rules;
using Common.DataTypes.Pve;
using Common.Levels;
using Quelnum;

namespace Match.Tests.Pve;

/// <summary>The first ball lies before the upper middle pocket, straight above the cue ball; the others are out of the way.</summary>
public sealed class LevelRulesTests : IDisposable
{
    private const int Middle = 1;

    private static readonly Level _level = new("test", LevelDifficulty.Normal, 5, [new(3)], new(0, 0),
        [new(new(0, 0.5f), "red"), new(new(-0.9f, -0.3f), "blue"), new(new(-0.9f, 0.3f), "gold")]) { spawnBallPositions = [new(0.7f, 0)] };

    private readonly LevelBench _bench = new();
    private PveMatch _match = null!;

    private ComponentsContainer components => _match.components;
    private int attempts => components.leftAttemptsCounter.leftCount;
    private int[] remaining => [.. components.matchGoals.goals.Select(goal => goal.remainCount)];
    private IEnumerable<string> ballsOnTable => _match.balls.objectBalls.Where(ball => !ball.pocketed).Select(ball => ball.viewId);

    public void Dispose() => _bench.Dispose();

    [Fact]
    public void TheLastAttemptCanWinAndAMissWithItLoses()
    {
        Start(_level with { attempts = 1, goals = [new(1, "red")] });
        Pot();
        Assert.True(components.sessionResult);
        Assert.Equal([0], _match.GetMetrics().completedGoals);

        Start(_level with { attempts = 1, goals = [new(1, "blue")] });
        Pot();
        Assert.False(components.sessionResult);
    }

    [Theory]
    [InlineData(5, 3)]
    [InlineData(1, 0)]
    public void ASunkCueBallCostsAFurtherAttemptAndComesBack(int before, int after)
    {
        Start(_level with { attempts = before });
        Shoot(-Vector2.UnitY, 1.5f);
        Assert.Equal(after, attempts);
        Assert.Equal(_match.context.cueBallResetPoint, (Vector2)_match.balls.GetPosition(_match.balls.cueBall));
    }

    [Fact]
    public void AStreakCountsOnceWithItsLastLength()
    {
        var likes = new MatchLikes(new(null, new(0, 0)));
        foreach (var potted in new[] { 1, 1, 1, 0, 1, 0, 2 })
        {
            if (potted == 0)
                likes.ResetStreak();
            else
                likes.AddStreak(potted);
        }
        Assert.Equal(new Dictionary<int, int> { [3] = 1, [2] = 1 }, likes.streaks);
        Assert.Empty(likes.GetAchievements());
    }

    [Fact]
    public void AStreakEndsWithASunkCueBallWhateverElseFell()
    {
        Start(_level with { balls = [new(new(0, -0.6f), "gold"), .. _level.balls] });
        Pot();
        Shoot(-Vector2.UnitY, 3);
        Assert.Equal((2, 2, 0), (attempts, ballsOnTable.Count(), components.matchLikes.streakCount));
    }

    [Theory]
    [InlineData(BuffType.AddAttempt, 5, 2, 2)]
    [InlineData(BuffType.RemoveAttempt, 3, 2, 2)]
    [InlineData(BuffType.RemoveTargetBall, 4, 1, 1)]
    [InlineData(BuffType.AddTargetBall, 4, 3, 3)]
    public void ABallTakesTheBuffOfItsPocket(BuffType buff, int attemptsLeft, int toPot, int balls)
    {
        Start(_level);
        components.activePocketBuffs.SetBuffToPocket(Middle, new(buff));
        Pot();
        Assert.Equal((attemptsLeft, toPot, balls), (attempts, remaining[0], ballsOnTable.Count()));
        Assert.False(components.activePocketBuffs.HasBuffOnPocket(Middle));
    }

    [Fact]
    public void ARemovedBallIsAWantedOneWithoutIceAndCanWinTheLevel()
    {
        Start(_level with { goals = [new(1, "blue")], balls = [.. _level.balls, new(new(0.9f, 0), "blue", 2)] });
        components.activePocketBuffs.SetBuffToPocket(Middle, new(BuffType.RemoveTargetBall));
        Pot();
        Assert.True(components.sessionResult);
        Assert.Equal(["gold", "blue"], ballsOnTable);
        Assert.Single(_match.balls.frozenBalls);
    }

    [Fact]
    public void ANewBallIsNeverWhiteAndFindsRoomBesideAnother()
    {
        Start(_level with { spawnBallPositions = [_level.balls[1].place] });
        components.addBallRequests = 12;
        Miss();
        Assert.Equal((15, 15), (remaining[0], ballsOnTable.Count(Level.ballKeys.Contains)));
        var places = _match.balls.objectBalls.Select(ball => (Vector2)_match.balls.GetPosition(ball)).ToList();
        Assert.All(places, place => Assert.Single(places, other => Vector2.Distance(place, other) < 2 * BilliardHelpers.BallRadius - 0.0001f));
    }

    [Fact]
    public void WithoutSpawnPlacesNoBallIsAdded()
    {
        Start(_level with { spawnBallPositions = [] });
        components.addBallRequests = 1;
        Miss();
        Assert.Equal(3, ballsOnTable.Count());
    }

    [Fact]
    public void AnAimingBuffLastsOneShotAndTwoCancelEachOther()
    {
        Start(_level);
        var usual = components.cueDeck.cuePredictConfig;
        components.activePocketBuffs.SetBuffToPocket(Middle, new(BuffType.LongPredict));
        Pot();
        Assert.NotSame(usual, components.cueDeck.cuePredictConfig);
        Spend(BuffType.DragCueBall);
        Miss();
        Assert.Same(usual, components.cueDeck.cuePredictConfig);
        Assert.True(_match.buffAppliers.IsBuffUseAvailable(BuffType.DragCueBall));

        _match.buffAppliers.ApplyPocketBuff(BuffType.LongPredict, 0);
        _match.buffAppliers.ApplyPocketBuff(BuffType.ShortPredict, 2);
        Assert.Same(usual, components.cueDeck.cuePredictConfig);
    }

    [Fact]
    public void TakingAShotBackClosesItsPocketAgainButMendsNoIce()
    {
        Start(_level with { balls = [_level.balls[0] with { freeze = 2 }, .. _level.balls[1..]], closeablePocketsConfig = Locks(1, 0) });
        Pot();
        Assert.False(components.closedPockets.IsClosed(0));

        Spend(BuffType.ReverseStep);
        Assert.Equal((5, 1), (attempts, components.closedPockets.attemptsTillOpenPockets[0]));
        Assert.DoesNotContain(_match.physics.activeTableConfig.pockets, pocket => pocket.id == 0);
        Assert.Equal((Vector2.Zero, 1), ((Vector2)_match.balls.GetPosition(_match.balls.cueBall), _match.physics.GetFrozenBalls()[1]));
        Assert.False(_match.buffAppliers.IsBuffUseAvailable(BuffType.ReverseStep));
    }

    [Fact]
    public void ABallThatATrapAddedLeavesWhenItsShotIsTakenBack()
    {
        Start(_level with { goals = [new(1, "blue")] });
        components.activePocketBuffs.SetBuffToPocket(Middle, new(BuffType.AddTargetBall));
        Pot();
        Assert.Equal(["blue", "gold", "blue"], ballsOnTable);

        Spend(BuffType.ReverseStep);
        Assert.Equal(["red", "blue", "gold"], ballsOnTable);
        Assert.Equal([1], remaining);
    }

    [Fact]
    public void BoughtAttemptsCannotBeLostByTakingAShotBack()
    {
        Start(_level);
        Miss();
        _match.BuyAttempts();
        Assert.Equal((7, 4, false), (attempts, components.hardCurrency.amount, _match.buffAppliers.IsBuffUseAvailable(BuffType.ReverseStep)));
    }

    [Fact]
    public void WhatABlastPotsJoinsTheStreakOfTheNextShot()
    {
        Start(_level with { balls = [_level.balls[0], new(new(0, -0.5f), "blue", 1), new(new(-0.9f, 0.3f), "gold", 2)] });
        Spend(BuffType.BlastHit);
        Assert.Equal((5, 2, 0), (attempts, remaining[0], components.matchLikes.streakCount));
        Assert.Equal(new Dictionary<int, int> { [3] = 1 }, _match.physics.GetFrozenBalls());

        Shoot(-Vector2.UnitY, 0.6f);
        Assert.Equal(2, components.streakToShow.streaksCount);
        Assert.Equal(["ConsumeBuff BlastHit"], _bench.commands);
    }

    [Fact]
    public void LocksComeAfterTheirPauseAndOpenByThemselves()
    {
        Start(_level with { attempts = 9, closeablePocketsConfig = Locks(2, 0) with { initialAttemptCoolDown = 1, attemptsCoolDown = 3 } });
        var closed = Enumerable.Range(0, 6).Select(_ =>
        {
            var isClosed = components.closedPockets.IsClosed(0);
            Miss();
            return isClosed;
        });
        Assert.Equal([false, true, true, false, false, true], closed.ToArray());
    }

    [Theory]
    [InlineData(-1.21f, 0.575f, false)]
    [InlineData(-1.2485f, 0.6135f, false)]
    [InlineData(-1.19f, 0.555f, true)]
    public void NoPocketClosesThroughABallOrBehindIt(float x, float y, bool closes)
    {
        Start(_level with { balls = [new(new(x, y), "red")], closeablePocketsConfig = Locks(2, 0) });
        Assert.Equal(closes, components.closedPockets.IsClosed(0));
    }

    [Theory]
    [InlineData(3, 2)]
    [InlineData(4, 0)]
    public void AKitIsPlacedWholeIfEnoughPocketsStayFree(int requiredFreePockets, int placed)
    {
        var kits = new PocketBuffsActivationConfig([[BuffType.AddAttempt, BuffType.LongPredict]], 2)
        {
            initialProbability = 1,
            requiredFreePockets = requiredFreePockets,
        };
        Start(_level with { pocketBuffsConfig = kits with { attemptsCoolDown = 5 } });
        Miss();
        Assert.Equal(placed, components.activePocketBuffs.GetActiveBuffs().Length);
        Miss();
        Assert.Empty(components.activePocketBuffs.GetActiveBuffs());
    }

    [Theory]
    [InlineData(true, 40, 10, 8, "ConsumeCueCharge RechargeCue")]
    [InlineData(true, 39, 0, 6, "ConsumeCueCharge")]
    [InlineData(false, 40, 0, 6, "ConsumeCueCharge")]
    public void AnEmptyCueIsWeakUnlessItRechargesByItself(bool isAutomatic, long chips, int charges, float force, string commands)
    {
        Start(_level, context => GiveChargeableCue(context, 1, chips, isAutomatic));
        Miss();
        Assert.Equal((charges, force, commands), (components.cueCharge.currentChargeValue, (float)components.cueDeck.maxForce, string.Join(' ', _bench.commands)));
        Assert.Equal(!isAutomatic, components.cueOutOfChargeToShow.needShow);
    }

    [Theory]
    [InlineData(40, false)]
    [InlineData(39, true)]
    public void ACueThatIsEmptyFromTheStartIsOnlyMentionedIfItStaysSo(long chips, bool isMentioned)
    {
        Start(_level, context => GiveChargeableCue(context, 0, chips, isAutomatic: true));
        Assert.Equal(isMentioned, components.cueOutOfChargeToShow.needShow);
    }

    [Fact]
    public void SwitchingAutoChargeOnFillsAnEmptyCueWithOneCommand()
    {
        Start(_level, context => GiveChargeableCue(context, 0, 50, false));
        _match.cue.ToggleAutoCharge();
        Assert.Equal((10, 10), (components.cueCharge.currentChargeValue, components.softCurrency.amount));
        Assert.Equal(["SetAutoChargeUp True"], _bench.commands);
    }

    private static void GiveChargeableCue(MatchContext context, int charges, long chips, bool isAutomatic)
    {
        var charged = context.cue.chargedParameters;
        context.cue = context.cue with { dischargedParameters = charged with { physics = charged.physics with { force = (quelnum)6f } } };
        context.cueCharge = new() { currentValue = charges, maxValue = 10, softCurrencyPriceAmount = 40, autoChargeEnabled = isAutomatic };
        context.currency = context.currency with { softCurrencyAmount = chips };
    }

    private static CloseablePockets Locks(int attempts, int pocketId) => new([pocketId], 1, attempts) { initialProbability = 1, attemptsCoolDown = 9 };

    private void Start(Level level, Action<MatchContext>? change = null) => _match = _bench.Start(level, 1, context =>
    {
        context.spendableBuffs = BuffTypes.spendable.ToDictionary(
            buff => buff, MatchContext.BaseSpendableBuff (_) => new MatchContext.RegularSpendableBuff(1, new(5, 3)));
        context.buyAttemptsConfig = new(6, 3);
        context.currency = context.currency with { hardCurrencyAmount = 10 };
        change?.Invoke(context);
    });

    private void Pot() => Shoot(Vector2.UnitY, 0.6f);

    private void Miss() => Shoot(Vector2.UnitX, 0.1f);

    private void Shoot(Vector2 direction, float force) => _bench.Shoot(new Shot(CueAngles.FromDirection(direction), force));

    private void Spend(BuffType buff)
    {
        _match.buffAppliers.SpendBuff(buff);
        _bench.Settle();
    }
}
