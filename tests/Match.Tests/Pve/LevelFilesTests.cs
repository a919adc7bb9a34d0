using System.Numerics;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.Core.Configuration.Table;
using Common.Core.Helpers;
using Common.Core.Pve.Api;
using Common.Core.Pve.Authoring;
using Common.Core.Pve.Rules;
using Common.DataTypes.Pve;
using Common.Levels;
using QuarnMobile.FileSystemDriver.OrvexResources;
using Quelnum;

namespace Match.Tests.Pve;

public sealed class LevelFilesTests
{
    private static readonly LevelCatalog _catalog = new(new FileSystemDriver());
    private static readonly TableConfig _table = TableAsset.CreateCloseable();

    public static TheoryData<string> episodes => [.. _catalog.episodeKeys];

    [Theory]
    [MemberData(nameof(episodes))]
    public void EveryLevelIsSoundAndCanBeWon(string episode)
    {
        using var bench = new LevelBench();
        Assert.Equal(15, _catalog.Count(episode));
        Assert.All(Enumerable.Range(0, 15), index =>
        {
            var level = _catalog.Get(episode, index);
            Assert.Equal(index switch { 6 or 10 => LevelDifficulty.Hard, 14 => LevelDifficulty.VeryHard, _ => LevelDifficulty.Normal }, level.difficulty);
            CheckBalls(level, bench.Start(level, 1));
            CheckPockets(level);
            Assert.InRange(level.attempts, 2, LevelBench.MostAttempts);
            Assert.True(bench.IsProved(level), $"{level.key} isn't won with an attempt to spare");
        });
    }

    [Theory]
    [InlineData(0, LevelGenerator.BeginnerAimError, 0.5, 1)]
    [InlineData(1, LevelGenerator.BeginnerAimError, 0.5, 1)]
    [InlineData(14, LevelGenerator.BeginnerAimError, 0.05, 0.25)]
    [InlineData(14, LevelGenerator.CasualAimError, 0.4, 0.85)]
    public void TheFirstEpisodeRisesFromNearlyAlwaysToSomeTries(int index, float aimError, double leastShare, double mostShare)
    {
        const int Games = 60;
        using var bench = new LevelBench();
        var level = _catalog.Get(_catalog.episodeKeys[0], index);
        var wins = Enumerable.Range(1000, Games).Count(seed => bench.CountAttempts(level, seed, aimError) <= level.attempts);
        Assert.InRange(wins, leastShare * Games, mostShare * Games);
    }

    [Fact]
    public void NothingAppearsBeforeItIsTaught()
    {
        var levels = _catalog.all.ToList();
        Assert.Equal(levels.Count, levels.DistinctBy(level => level.key).Count());
        Assert.Equal([1, 3, 4, 5, 6, 12, 14, 16, 19], levels.Index().Where(level => level.Item.tutorials.Length > 0).Select(level => level.Index + 1));
        Assert.Equal(BuffTypes.spendable, levels.SelectMany(level => level.infiniteSpendableBuffs));
        Assert.Equal(["Colours", "Gifts", "Traps", "ClosedPockets", "Ice"], new Predicate<Level>[]
        {
            level => level.goals.Any(goal => goal.ballKey != null),
            level => level.pocketBuffsConfig != null,
            level => level.pocketBuffsConfig?.activatedBuffKits.Any(kit => !kit.All(BuffTypes.IsPositiveBuff)) == true,
            level => level.closeablePocketsConfig != null,
            level => level.balls.Any(ball => ball.freeze > 0),
        }.Select(has => levels.Find(has)!.tutorials.FirstOrDefault()));
    }

    [Fact]
    public void TheFilesStandAsTheGeneratorWritesThem() => Assert.All(_catalog.episodeKeys, episode =>
    {
        var text = new FileSystemDriver().LoadText($"{LevelCatalog.Folder}/{episode}").ReplaceLineEndings("\n");
        Assert.Equal(text, LevelFile.Write(LevelFile.Read(text)));
    });

    [Fact]
    public void ABallInHandStaysClearOfTheCornersWalls()
    {
        var physics = ConfigPhysicsHelpers.GetTableConfig(_table);
        Assert.All(_table.dragAreaFullTablePolygon.primaryPolygon.points, corner
            => Assert.DoesNotContain(physics.pockets, pocket => physics.IsInPocketMouth(pocket.id, (QVector2)corner, (quelnum)BilliardHelpers.BallRadius)));
    }

    private static void CheckBalls(Level level, PveMatch match)
    {
        Vector2[] places = [level.cueBall, .. level.balls.Select(ball => ball.place)];
        Assert.Equal(0, match.balls.cueBall.physBallId);
        Assert.All(places, place => Assert.Single(places, other => Vector2.Distance(place, other) <= 2 * BilliardHelpers.BallRadius));
        Assert.NotEmpty(level.spawnBallPositions);
        Assert.All(places.Concat(level.spawnBallPositions), place => Assert.True(_table.dragAreaFullTablePolygon.Contains((QVector2)place)));
        Assert.All(level.balls, ball => Assert.InRange(ball.freeze, 0, Level.MostFreeze));
        Assert.InRange(level.goals.Sum(goal => goal.count), 1, 9);
        Assert.All(level.goals, goal => Assert.InRange(goal.count, 1, level.balls.Count(ball => (goal.ballKey ?? ball.key) == ball.key)));
        Assert.All(level.goals.Select(goal => goal.ballKey).OfType<string>(), key => match.balls.GetView(key));
    }

    private static void CheckPockets(Level level)
    {
        if (level.closeablePocketsConfig is { } locks)
        {
            Assert.Empty(locks.pocketIds.Except(_table.pocketToWallBindings!.Select(binding => binding.pocketId)));
            Assert.InRange(locks.attemptsTillOpenClosedPocket ?? 0, 2, 3);
            Assert.InRange(locks.requiredFreePockets, 3, 6 - locks.pocketsToCloseCount);
        }
        if (level.pocketBuffsConfig is { } buffs)
            Assert.All(buffs.activatedBuffKits, kit => Assert.True(kit.Length + buffs.requiredFreePockets < 6 && !kit.Intersect(BuffTypes.spendable).Any()));
    }
}
