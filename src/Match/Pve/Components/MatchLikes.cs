using Common.DataTypes;
using Common.Logic.Pve;

namespace Common.Core.Pve.Rules;

/// <summary>What the player has achieved so far, and what it is worth in likes.</summary>
public sealed class MatchLikes(MatchMetricsRewardsCalculator calculator)
{
    private readonly Dictionary<HitCombo, int> _hitCombos = [];
    private readonly List<int> _endedStreaks = [];

    public event Action? onMetricsChanged;

    public int ballsPocketedCount { get; private set; }
    public IReadOnlyDictionary<HitCombo, int> hitCombos => _hitCombos;

    /// <summary>Balls potted since the last attempt that failed.</summary>
    public int streakCount { get; private set; }

    /// <summary>How many there were of each length; the one that still runs counts with its present length.</summary>
    public IReadOnlyDictionary<int, int> streaks => _endedStreaks.Append(streakCount).Where(length => length > 1).CountBy(length => length).ToDictionary();

    public void AddBallPocketed() => ballsPocketedCount++;

    public void AddHitCombo(HitCombo combo)
    {
        _hitCombos[combo] = _hitCombos.GetValueOrDefault(combo) + 1;
        onMetricsChanged?.Invoke();
    }

    public void AddStreak(int pottedBallsCount)
    {
        streakCount += pottedBallsCount;
        onMetricsChanged?.Invoke();
    }

    public void ResetStreak()
    {
        _endedStreaks.Add(streakCount);
        streakCount = 0;
    }

    /// <summary>Those that are worth something: the combos, then the streaks.</summary>
    public LikesAchievementBase[] GetAchievements()
    {
        LikesAchievementBase[] all =
        [
            .. _hitCombos.Select(combo => new LikesAchievementHitCombo(combo.Value, calculator.GetPointsForHitCombo(combo.Key, combo.Value), combo.Key)),
            .. streaks.Select(streak => new LikesAchievementStreak(streak.Value, streak.Value * calculator.GetPointsForStreak(streak.Key), streak.Key)),
        ];
        return Array.FindAll(all, achievement => achievement.totalLikesCount != 0);
    }

    /// <summary>Without those for unspent attempts.</summary>
    public int GetTotalLikesReceivedInMatchCount() => calculator.GetTotalPoints(new MatchMetrics(ballsPocketedCount, 0, hitCombos, streaks));
}

public abstract record LikesAchievementBase(int reachedCount, int totalLikesCount);

public sealed record LikesAchievementHitCombo(int reachedCount, int totalLikesCount, HitCombo hitCombo) : LikesAchievementBase(reachedCount, totalLikesCount);

public sealed record LikesAchievementStreak(int reachedCount, int totalLikesCount, int xInRow) : LikesAchievementBase(reachedCount, totalLikesCount);
