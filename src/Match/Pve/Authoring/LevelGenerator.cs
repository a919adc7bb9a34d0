using System.Collections.Concurrent;
using Common.Core.Pve.Api;
using Common.DataTypes.Pve;
using Common.Levels;

namespace Common.Core.Pve.Authoring;

/// <summary>
/// Makes the levels that aren't written by hand, and measures for all of them how many attempts players need.
/// The same seed gives the same levels.
/// </summary>
public sealed class LevelGenerator(int seed, Action<string> report)
{
    /// <summary>Of somebody who pots every fifth ball.</summary>
    public const float BeginnerAimError = 2.5f;
    public const float CasualAimError = 0.5f;

    private const float MiddlingAimError = 1;

    /// <summary>Of the games; else a few levels are walls that only a steady hand gets over.</summary>
    private const float LeastMiddlingShare = 0.15f;

    private const int Games = 40;
    private const int Threads = 2;
    private const int DraftsPerRelief = 2;

    /// <summary>Rewrites the files of the episodes. Levels with a tutorial keep all but their attempts.</summary>
    public void Rewrite(string folder)
    {
        var files = Directory.GetFiles(folder, "*.json").Order(StringComparer.Ordinal).ToArray();
        var levels = files.SelectMany(file => LevelFile.Read(File.ReadAllText(file))).ToArray();
        var figures = DrawFigures(levels.Length);
        var waiting = new ConcurrentQueue<int>(Enumerable.Range(0, levels.Length));
        System.Threading.Tasks.Parallel.For(0, Threads, _ =>
        {
            using var bench = new LevelBench();
            while (waiting.TryDequeue(out var i))
            {
                var drafts = new LevelDrafts(i + 1, figures[i], new Random(seed * levels.Length + i));
                levels[i] = Make(bench, levels[i], drafts);
                report($"{levels[i].key}: {levels[i].goals.Sum(goal => goal.count)} of {levels[i].balls.Length} balls, {levels[i].attempts} attempts");
            }
        });
        foreach (var (file, episode) in files.Zip(levels.Chunk(LevelDrafts.EpisodeLength)))
            File.WriteAllText(file, LevelFile.Write(episode));
    }

    /// <summary>None comes again before most of the others have.</summary>
    private Figure[] DrawFigures(int count)
    {
        var (random, figures) = (new Random(seed), new List<Figure>());
        while (figures.Count < count)
        {
            var fresh = Figure.all.Except(figures.TakeLast(Figure.all.Count / 2))
                .Where(figure => figure != Figure.wall || figures.Count >= LevelDrafts.IceTaughtAt).ToArray();
            figures.Add(fresh[random.Next(fresh.Length)]);
        }
        return [.. figures];
    }

    private static Level Make(LevelBench bench, Level level, LevelDrafts drafts)
    {
        if (level.tutorials.Length == 0)
            return Generate(bench, drafts);
        // whoever may move the cue ball, take shots back or blast at will needs no more attempts
        var isWonByBuff = level.infiniteSpendableBuffs.Except([BuffType.RemoveClosedPocket]).Any();
        return Grant(bench, level, 0.95f, isWonByBuff ? 0 : drafts.beginnersShare);
    }

    private static Level Generate(LevelBench bench, LevelDrafts drafts)
    {
        var share = drafts.difficulty switch
        {
            LevelDifficulty.Hard => 0.55f,
            LevelDifficulty.VeryHard => 0.35f,
            _ => 0.85f - 0.03f * drafts.episodeIndex,
        };
        if (drafts.beginnersShare > 0)
            return GenerateForBeginners(bench, drafts, share);
        for (var tried = 0; ; tried++)
        {
            var level = Grant(bench, drafts.Draw(tried / DraftsPerRelief), share, beginnersShare: 0);
            level = level with { attempts = Math.Max(level.attempts, Measure(bench, level, LeastMiddlingShare, MiddlingAimError, Games)) };
            if (level.attempts <= LevelBench.MostAttempts && bench.IsProved(level))
                return level;
        }
    }

    /// <summary>With few balls and, where it's hard, on a table where the attempts that help a beginner don't give the level away to all others.</summary>
    private static Level GenerateForBeginners(LevelBench bench, LevelDrafts drafts, float casualShare)
    {
        var mostWins = drafts.difficulty switch
        {
            LevelDifficulty.Hard => 0.85f,
            LevelDifficulty.VeryHard => 0.7f,
            _ => 1,
        };
        var relief = drafts.difficulty == LevelDifficulty.Normal ? 1 : 4;
        Figure[] figures = [drafts.figure, .. Figure.all.Except([drafts.figure, Figure.wall])];
        return Enumerable.Range(0, int.MaxValue)
            .Select(tried => (drafts with { figure = figures[tried % figures.Length] }).Draw(relief + tried / figures.Length))
            .Select(level => Grant(bench, level, casualShare, drafts.beginnersShare))
            .Where(level => IsFair(level, Games))
            // what only luck has brought through falls here
            .Select(level => Grant(bench, level, casualShare, drafts.beginnersShare, 3 * Games))
            .First(level => IsFair(level, 3 * Games));

        bool IsFair(Level level, int games) => level.attempts <= LevelBench.MostAttempts && bench.IsProved(level)
            && Enumerable.Range(0, games).Count(seed => bench.CountAttempts(level, seed, CasualAimError) <= level.attempts) <= mostWins * games;
    }

    /// <summary>As many attempts as casual players and beginners need to win their shares of the games.</summary>
    private static Level Grant(LevelBench bench, Level level, float casualShare, float beginnersShare, int games = Games) => level with
    {
        attempts = Math.Max(Measure(bench, level, casualShare, CasualAimError, games), Measure(bench, level, beginnersShare, BeginnerAimError, games))
    };

    /// <param name="share">Of the games, which the attempts are to win.</param>
    private static int Measure(LevelBench bench, Level level, float share, float aimError, int games)
    {
        var (wins, needed) = ((int)MathF.Round(share * games), new List<int>());
        if (wins == 0)
            return 0;
        while (needed.Count < games && needed.Count(attempts => attempts > LevelBench.MostAttempts) <= games - wins)
            needed.Add(bench.CountAttempts(level, needed.Count, aimError));
        return needed.Count < games ? LevelBench.MostAttempts + 1 : needed.Order().ElementAt(wins - 1);
    }
}
