/*
 * Converts between the language setting and the localization config's key by casting the number,
 * so the two enums must agree on their values.
 */
using QuarnMobile.Localization;

namespace Client.Services.Language;

public static class ConvertLanguageKeyHelper
{
    /// <summary>There are no Chinese texts, so that setting shows the English ones.</summary>
    public static Config.LanguageKey ConvertToConfigLanguageKeyType(LanguageKey languageKey) => languageKey switch
    {
        LanguageKey.Chinese => Config.LanguageKey.English,
        >= LanguageKey.German and <= LanguageKey.Russian => (Config.LanguageKey)languageKey,
        _ => throw new ArgumentOutOfRangeException(nameof(languageKey), languageKey, null)
    };

    /// <summary>
    /// A defined number is kept, so 3 gives French; others throw. Chinese doesn't survive a round
    /// trip.
    /// </summary>
    public static LanguageKey ConvertToServicesLanguageKeyType(Config.LanguageKey languageKey) => Enum.IsDefined(languageKey)
        ? (LanguageKey)languageKey
        : throw new ArgumentOutOfRangeException(nameof(languageKey), languageKey, null);
}
