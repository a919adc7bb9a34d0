/*
 * Checks configured names and indexes against what exists: known localization keys, scenes,
 * loadable resources and a range of table difficulties. Each validator takes its reference data in
 * the constructor and reports into the caller's StringBuilder instead of throwing, so one pass can
 * gather errors from many fields. A builder left as it was means that the check has passed. The
 * classes share the name Validator and are told apart by namespace.
 */
using System.Text;
using Orvex;

// For the tests over configurations: each check adds a line that names the field, where its value leads nowhere.
namespace Common.View.Configs.Validators
{
    namespace LocalizationKeys
    {
        public sealed class Validator(IReadOnlySet<string> localizationKeys)
        {
            public void ValidateExistKey(string localizationKey, StringBuilder errorsBuilder, string errorPrefix)
            {
                if (!localizationKeys.Contains(localizationKey))
                    errorsBuilder.AppendLine($"{errorPrefix} (LocalizationKey = \"{localizationKey}\"): localization key not exist");
            }
        }
    }

    namespace Scene
    {
        public sealed class Validator(Scenes scenes)
        {
            public void Validate(string sceneName, StringBuilder errorsBuilder, string errorPrefix)
            {
                if (!scenes.IsDefined(sceneName))
                    errorsBuilder.AppendLine($"{errorPrefix}: Scene \"{sceneName}\" not found in build");
            }
        }
    }

    namespace ResourcePath
    {
        public sealed class Validator(Resources resources)
        {
            public void Validate<T>(string resourcePath, StringBuilder errorsBuilder, string errorPrefix) where T : class =>
                Validate<T>(resourcePath, errorsBuilder, errorPrefix, out _);

            /// <summary>
            /// Hands the loaded asset back so that the caller can go on to check its content. It is
            /// null exactly when a line has been added.
            /// </summary>
            public void Validate<T>(string resourcePath, StringBuilder errorsBuilder, string errorPrefix, out T? asset) where T : class
            {
                asset = resources.Load<T>(resourcePath);
                if (asset == null)
                    errorsBuilder.AppendLine($"{errorPrefix}: Resource with type '{typeof(T).FullName}' by path '{resourcePath}' not found");
            }
        }
    }

    namespace TableDifficultyIndex
    {
        public sealed class Validator(int maxTableDifficultyIndex)
        {
            private const int MinTableDifficultyIndex = 0;

            public void ValidateExistTableDifficultyIndex(int tableDifficultyIndex, StringBuilder errorsBuilder, string errorPrefix)
            {
                // Both ends are valid: with a maximum of 4, 0 and 4 pass, while -1 and 5 add a
                // line.
                if (tableDifficultyIndex < MinTableDifficultyIndex || tableDifficultyIndex > maxTableDifficultyIndex)
                    errorsBuilder.AppendLine($"{errorPrefix}: tableDifficultyIndex is not valid");
            }
        }
    }
}
