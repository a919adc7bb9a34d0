/*
 * Looks up a cue's rarity and drop condition by cue key, and loads the numbers of the cue drop
 * from their own JSON file. ConfigModel reads from the dictionary it is handed on each call and
 * keeps no copy. GetCueRarity and GetCueDropCondition do the lookups; IsCueBeginner and
 * GetCueDropClubIndex build on them, so a key that is missing fails in the same way everywhere.
 */
using Common.DataTypes;
using QuarnMobile.ConfigLoader.SimpleJsonConfigLoader;
using QuarnMobile.FileSystemDriver;

namespace Common.GameplayConfigs.Player.Cues.Collection
{
    public sealed class CueCollection
    {
        public CueRarity rarity;
        public required DropCondition dropCondition;
    }

    public sealed record ConfigModel(IReadOnlyDictionary<string, CueCollection> cues)
    {
        /// <summary>
        /// Makes a new list on each call, so a caller may sort or change it without touching the
        /// config.
        /// </summary>
        public List<string> GetAllCueKeys() => [.. cues.Keys];

        public bool IsCueBeginner(string cueKey) => GetCueRarity(cueKey) == CueRarity.Beginner;

        public CueRarity GetCueRarity(string cueKey) => cues[cueKey].rarity;

        public DropCondition GetCueDropCondition(string cueKey) => cues[cueKey].dropCondition;

        public int GetCueDropClubIndex(string cueKey) => GetCueDropCondition(cueKey).clubIndex;
    }
}

namespace Common.GameplayConfigs.Player.Cues.Drop
{
    public sealed class Config
    {
        public float baseCoefficient;
        public float dividerCoefficient;
        public int maxClubIndexDelta;
        public int maxClubIndexDeltaWeight;
        public int allCardsCollectedWeight;
    }

    public sealed class ConfigLoader(IFileSystemDriver files) : BaseSimpleJsonConfigLoader<Config>(files, "Player/CuesSettings/CuesDrop.json");
}
