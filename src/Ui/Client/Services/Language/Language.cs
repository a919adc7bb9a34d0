using System.Globalization;
using Client.Services.LocalStorage;
using QuarnMobile.Storage;
using Restart = QuarnMobile.Platform.Restart;

namespace Client.Services.Language;

/// <summary>The language that the player has chosen, at first the device's.</summary>
public sealed class Language : IModel, IController
{
    private readonly Storage _storage;
    private readonly Restart.IController _platformRestart;

    public Language(Storage storage, Restart.IController platformRestart, CultureInfo systemLanguage)
    {
        _storage = storage;
        _platformRestart = platformRestart;
        var stored = storage.Read(Schema.language, null);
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
        Store(languageKey);
        onLanguageSet?.Invoke(languageKey);
        _platformRestart.Request();
    }

    private void Store(LanguageKey languageKey)
    {
        currentLanguage = languageKey;
        _storage.Write(Schema.language, languageKey.ToString());
    }

    private static LanguageKey GetKey(CultureInfo systemLanguage) => systemLanguage.TwoLetterISOLanguageName switch
    {
        "de" => LanguageKey.German,
        "es" => LanguageKey.Spanish,
        "fr" => LanguageKey.French,
        "it" => LanguageKey.Italian,
        "ja" => LanguageKey.Japanese,
        "ko" => LanguageKey.Korean,
        "pt" => LanguageKey.Portuguese,
        "ru" => LanguageKey.Russian,
        "zh" when systemLanguage.Name == "zh" => LanguageKey.Chinese,
        _ => LanguageKey.English
    };
}
