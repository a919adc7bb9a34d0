using Common.DataTypes;

namespace Common.Logic.Pve;

/// <summary>What a level is worth in likes.</summary>
/// <param name="hitCombosPointsCost">A combo without an entry is worth nothing.</param>
public sealed record MatchMetricsPointsCost(
    int unspentAttemptPointsCost, Dictionary<HitCombo, int> hitCombosPointsCost, MatchMetricsPointsCost.StreakPointsCost streakPointsCost)
{
    public sealed record StreakPointsCost(int basePoints, float baseCoefficientA, float coefficientB, int denominatorC);
}

/// <summary>What a won level is worth in gems.</summary>
public sealed record MatchMetricsHardCurrencyCost(long matchWinHardCurrencyCost, long unspentAttemptHardCurrencyCost);

/// <param name="streaks">How many there were of each length.</param>
public record MatchMetrics(int ballsPocketedCount, int unspentAttemptsCount, IReadOnlyDictionary<HitCombo, int> hitCombos, IReadOnlyDictionary<int, int> streaks);

/// <summary>Both the winner's screen and the server count with this.</summary>
/// <param name="pointsCost">None while no likes are collected.</param>
public sealed class MatchMetricsRewardsCalculator(MatchMetricsPointsCost? pointsCost, MatchMetricsHardCurrencyCost hardCurrencyCost)
{
    public bool isActive => pointsCost != null;

    public int GetPointsForHitCombo(HitCombo hitCombo, int hitsCount) => hitsCount * (pointsCost?.hitCombosPointsCost.GetValueOrDefault(hitCombo) ?? 0);

    /// <summary>Each further ball adds more than the one before.</summary>
    public int GetPointsForStreak(int xInRow)
    {
        if (pointsCost?.streakPointsCost is not { } cost)
            return 0;
        var points = cost.basePoints;
        for (var x = 2; x <= xInRow && cost.denominatorC != 0; x++)
            points += (int)MathF.Ceiling(cost.baseCoefficientA * cost.coefficientB * x) / cost.denominatorC * cost.denominatorC;
        return points;
    }

    public int GetTotalPoints(MatchMetrics matchMetrics) => matchMetrics.hitCombos.Sum(combo => GetPointsForHitCombo(combo.Key, combo.Value))
        + GetPointsForStreaks(matchMetrics.streaks) + GetUnspentAttemptsPoints(matchMetrics.unspentAttemptsCount);

    public int GetPointsForStreaks(IReadOnlyDictionary<int, int> streaks) => streaks.Sum(streak => streak.Value * GetPointsForStreak(streak.Key));

    public int GetUnspentAttemptsPoints(int unspentAttemptsCount) => unspentAttemptsCount * (pointsCost?.unspentAttemptPointsCost ?? 0);

    public long GetWinMatchHardCurrencyCost() => hardCurrencyCost.matchWinHardCurrencyCost;

    public long GetUnspentAttemptsHardCurrencyCost(int unspentAttemptsCount) => unspentAttemptsCount * hardCurrencyCost.unspentAttemptHardCurrencyCost;

    /// <summary>All that a win pays.</summary>
    public long GetEarnHardCurrency(int unspentAttemptsCount) => GetWinMatchHardCurrencyCost() + GetUnspentAttemptsHardCurrencyCost(unspentAttemptsCount);
}
