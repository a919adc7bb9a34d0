/*
 * Keeps the player's language in memory and in storage. The constructor takes the stored name if
 * the enum has it, or else derives a language from the device and stores that. SetLanguage stores
 * a new choice, tells subscribers and requests a restart. The helper maps the setting to the
 * localization config's keys by number.
 */
using Client.Services.LocalStorage;
using Orvex;
using QuarnMobile.Localization;
using QuarnMobile.Storage;
using Restart = QuarnMobile.Platform.Restart;

namespace Client.Services.Language;

public interface IModel
{
    LanguageKey currentLanguage { get; }
}

public interface IController
{
    /// <summary>Stores another language and restarts the game with it.</summary>
    void SetLanguage(LanguageKey languageKey);
}

/// <summary>The language that the player has chosen, at first the device's.</summary>
public sealed class Language : IModel, IController
{
    private readonly Storage _storage;
    private readonly Restart.IController _platformRestart;

    public Language(Storage storage, Restart.IController platformRestart, SystemLanguage systemLanguage)
    {
        _storage = storage;
        _platformRestart = platformRestart;
        var stored = storage.Read(Schema.language, null);
        // Compares names because Enum.Parse would also accept a number such as "42". Null or an
        // unknown name leads to the device's language.
        if (Enum.GetNames<LanguageKey>().Contains(stored))
            currentLanguage = Enum.Parse<LanguageKey>(stored!);
        else
            Store(GetKey(systemLanguage));
    }

    public event Action<LanguageKey>? onLanguageSet;

    public LanguageKey currentLanguage { get; private set; }

    public void SetLanguage(LanguageKey languageKey)
    {
        if (languageKey == currentLanguage)
            return;
        // Comes before the event and the restart request, so both find the new language in place.
        Store(languageKey);
        onLanguageSet?.Invoke(languageKey);
        _platformRestart.Request();
    }

    private void Store(LanguageKey languageKey)
    {
        currentLanguage = languageKey;
        _storage.Write(Schema.language, languageKey.ToString());
    }

    /// <summary>
    /// Names must match exactly: a device language without a key of that name becomes English.
    /// </summary>
    private static LanguageKey GetKey(SystemLanguage systemLanguage) =>
        Enum.TryParse(systemLanguage.ToString(), out LanguageKey key) ? key : LanguageKey.English;
}

/// <summary>
/// Stored by name but converted by number, so renaming a member loses saved choices and renumbering
/// breaks the casts.
/// </summary>
public enum LanguageKey
{
    German = 0,
    English = 1,
    Spanish = 2,
    French = 3,
    Italian = 4,
    Japanese = 5,
    Korean = 6,
    Portuguese = 7,
    Russian = 8,
    Chinese = 9
}

public static class ConvertLanguageKeyHelper
{
    /// <summary>There are no Chinese texts, so that setting shows the English ones.</summary>
    public static Config.LanguageKey ConvertToConfigLanguageKeyType(LanguageKey languageKey) => languageKey switch
    {
        LanguageKey.Chinese => Config.LanguageKey.English,
        >= LanguageKey.German and <= LanguageKey.Russian => (Config.LanguageKey)languageKey,
        _ => throw new ArgumentOutOfRangeException(nameof(languageKey), languageKey, null)
    };

    public static LanguageKey ConvertToServicesLanguageKeyType(Config.LanguageKey languageKey) => Enum.IsDefined(languageKey)
        ? (LanguageKey)languageKey
        : throw new ArgumentOutOfRangeException(nameof(languageKey), languageKey, null);
}
