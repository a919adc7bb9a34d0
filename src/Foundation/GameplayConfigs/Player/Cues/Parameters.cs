/*
 * Tells a cue's force, accuracy, bounce and spin at each level, and loads the default predict
 * coefficients from JSON. The config stores each parameter as arrays over the levels; ConfigModel
 * turns these into one CueLevelSpecification per level when it is constructed. Value lookups read
 * those prepared arrays, while the lookups of a single parameter's level go back to the config's
 * levelIndexes.
 */
using Common.DataTypes;
using QuarnMobile.ConfigLoader.SimpleJsonConfigLoader;
using QuarnMobile.FileSystemDriver;

namespace Common.GameplayConfigs.Player.Cues.ParametersSpecifications
{
    /// <summary>
    /// The arrays of the four parameters run in parallel: one index means the same cue level in
    /// each of them.
    /// </summary>
    public sealed class CueParametersSpecification
    {
        public required Parameter force;
        public required Parameter accuracy;
        public required Parameter bounce;
        public required Parameter spin;

        /// <summary>By the index of the cue's level: the parameter's value, and how often it has been raised.</summary>
        public sealed class Parameter
        {
            public required float[] values;
            public required int[] levelIndexes;
        }
    }

    public sealed record ConfigModel(IReadOnlyDictionary<string, CueParametersSpecification> cueParametersSpecifications)
    {
        /// <summary>
        /// Built once, at construction. Arrays that are too short therefore fail there and not at a
        /// later lookup, and a later change of the config's values does not show here.
        /// </summary>
        public IReadOnlyDictionary<string, CueLevelSpecification[]> cueLevelSpecifications { get; } =
            cueParametersSpecifications.ToDictionary(cue => cue.Key, cue => GetLevels(cue.Value));

        /// <summary>
        /// Hands out the stored array itself, so a caller must not write to it.
        /// </summary>
        public CueLevelSpecification[] GetCueLevelSpecifications(string cueKey) => cueLevelSpecifications[cueKey];

        public CueLevelSpecification GetCueLevelSpecification(string cueKey, int levelIndex) => cueLevelSpecifications[cueKey][levelIndex];

        /// <summary>
        /// Gives how often force has been raised, not its value: with levelIndexes [0, 1, 1, 2],
        /// cue level 3 gives 2. The three methods below do the same for their parameter.
        /// </summary>
        public int GetCueForceLevel(string cueKey, int cueLevelIndex) => cueParametersSpecifications[cueKey].force.levelIndexes[cueLevelIndex];

        public int GetCueAccuracyLevel(string cueKey, int cueLevelIndex) => cueParametersSpecifications[cueKey].accuracy.levelIndexes[cueLevelIndex];

        public int GetCueBounceLevel(string cueKey, int cueLevelIndex) => cueParametersSpecifications[cueKey].bounce.levelIndexes[cueLevelIndex];

        public int GetCueSpinLevel(string cueKey, int cueLevelIndex) => cueParametersSpecifications[cueKey].spin.levelIndexes[cueLevelIndex];

        /// <summary>
        /// The length of force.levelIndexes decides how many levels there are; only the index is
        /// used, not the element. With three entries, levels 0 to 2 are read from each values
        /// array: a shorter one throws, and further entries are ignored.
        /// </summary>
        private static CueLevelSpecification[] GetLevels(CueParametersSpecification cue) =>
        [
            .. cue.force.levelIndexes.Select((_, level) => new CueLevelSpecification
            {
                force = cue.force.values[level],
                accuracy = cue.accuracy.values[level],
                bounce = cue.bounce.values[level],
                spin = cue.spin.values[level]
            })
        ];
    }
}

namespace Common.GameplayConfigs.Player.Cues.Predict
{
    public sealed class Config
    {
        public float defaultAccuracyPredictCoefficient;
        public float defaultBouncePredictCoefficient;
    }

    public sealed class ConfigLoader(IFileSystemDriver files) : BaseSimpleJsonConfigLoader<Config>(files, "Player/CuesSettings/CuesPredict.json");
}
