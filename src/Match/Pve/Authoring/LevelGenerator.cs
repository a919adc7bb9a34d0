using System.Collections.Concurrent;
using Common.DataTypes.Pve;
using Common.Levels;

namespace Common.Core.Pve.Authoring;

/// <summary>
/// Makes the levels that aren't written by hand, and measures for all of them how many attempts a casual player needs.
/// The same seed gives the same levels.
/// </summary>
public sealed class LevelGenerator(int seed, Action<string> report)
{
    /// <summary>Of somebody who pots every fifth ball.</summary>
    public const float BeginnerAimError = 2.5f;

    private const int Games = 40;
    private const int Threads = 2;
    private const int DraftsPerRelief = 2;
    private const float CasualAimError = 0.5f;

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
                levels[i] = levels[i].tutorials.Length > 0 ? Measure(bench, levels[i], 0.95f, CasualAimError) : Generate(bench, drafts);
                if (drafts.episodeIndex == 0)
                    levels[i] = WelcomeBeginner(bench, levels[i]);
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

    private static Level Generate(LevelBench bench, LevelDrafts drafts)
    {
        var share = drafts.difficulty switch
        {
            LevelDifficulty.Hard => 0.55f,
            LevelDifficulty.VeryHard => 0.35f,
            _ => 0.85f - 0.03f * drafts.episodeIndex,
        };
        for (var tried = 0; ; tried++)
        {
            var level = Measure(bench, drafts.Draw(tried / DraftsPerRelief), share, CasualAimError);
            if (level.attempts <= LevelBench.MostAttempts && bench.IsProved(level))
                return level;
        }
    }

    /// <summary>Beginners win the first levels more often than not. Where a buff is free, it sees to that.</summary>
    private static Level WelcomeBeginner(LevelBench bench, Level level)
    {
        if (level.infiniteSpendableBuffs.Length > 0)
            return level;
        var share = level.difficulty == LevelDifficulty.Normal ? 0.6f : 0.3f;
        return level with { attempts = Math.Clamp(Measure(bench, level, share, BeginnerAimError).attempts, level.attempts, LevelBench.MostAttempts) };
    }

    /// <param name="share">Of the games, which the attempts are to win.</param>
    private static Level Measure(LevelBench bench, Level level, float share, float aimError)
    {
        var (wins, needed) = ((int)MathF.Round(share * Games), new List<int>());
        while (needed.Count < Games && needed.Count(attempts => attempts > LevelBench.MostAttempts) <= Games - wins)
            needed.Add(bench.CountAttempts(level, needed.Count, aimError));
        return level with { attempts = needed.Count < Games ? LevelBench.MostAttempts + 1 : needed.Order().ElementAt(wins - 1) };
    }
}
