/*
 * Tells what raising a cue costs and how many collection points a level gives, all from arrays
 * indexed by level. The length of pointsToUpgrade defines how many levels a cue has, and the
 * methods for maximum levels and summed costs rest on it.
 */
namespace Common.GameplayConfigs.Player.Cues.Progression
{
    /// <summary>What each level costs, by the index of the level reached.</summary>
    public sealed class CueProgression
    {
        public required int[] pointsToUpgrade;
        /// <summary>
        /// Needs an entry for each index of pointsToUpgrade, because the maximum level is taken
        /// from that array alone.
        /// </summary>
        public required long[] softCurrencyToUpgrade;
    }

    public sealed record ConfigModel(IReadOnlyDictionary<string, CueProgression> cuesProgressions)
    {
        /// <summary>
        /// Three entries give 2. An empty array gives -1, for which the summed cost is 0.
        /// </summary>
        public int GetMaxLevelIndex(string cueKey) => cuesProgressions[cueKey].pointsToUpgrade.Length - 1;

        /// <summary>
        /// The highest maximum among the cues; throws when there are no cues.
        /// </summary>
        public int GetMaxAvailableLevelIndex() => cuesProgressions.Keys.Max(GetMaxLevelIndex);

        public int GetPointsToUpgrade(string cueKey, int levelIndex) => cuesProgressions[cueKey].pointsToUpgrade[levelIndex];

        /// <summary>
        /// Sums the costs from level 0 up to and including levelIndex, ending the recursion below
        /// 0. With costs [0, 2, 5], level 2 gives 5 + 2 + 0 = 7. A negative index gives 0, where
        /// GetPointsToUpgrade would throw.
        /// </summary>
        public int GetPointsToUpgradeToLevel(string cueKey, int levelIndex) =>
            levelIndex < 0 ? 0 : GetPointsToUpgrade(cueKey, levelIndex) + GetPointsToUpgradeToLevel(cueKey, levelIndex - 1);

        public int GetPointsToUpgradeMaxLevel(string cueKey) => GetPointsToUpgradeToLevel(cueKey, GetMaxLevelIndex(cueKey));

        public long GetSoftCurrencyToUpgrade(string cueKey, int levelIndex) => cuesProgressions[cueKey].softCurrencyToUpgrade[levelIndex];
    }
}

namespace Common.GameplayConfigs.Player.Cues.CollectionPoints
{
    public sealed class CueCollectionPoints
    {
        /// <summary>By the index of the level reached.</summary>
        public required int[] collectionPoints;
    }

    public sealed record ConfigModel(IReadOnlyDictionary<string, CueCollectionPoints> cuesCollectionPoints)
    {
        public int GetPoints(string cueKey, int levelIndex) => cuesCollectionPoints[cueKey].collectionPoints[levelIndex];
    }
}
