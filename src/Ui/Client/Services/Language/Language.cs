using Client.Services.LocalStorage;
using Orvex;
using QuarnMobile.Storage;
using Restart = QuarnMobile.Platform.Restart;

namespace Client.Services.Language;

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

    private static LanguageKey GetKey(SystemLanguage systemLanguage) =>
        Enum.TryParse(systemLanguage.ToString(), out LanguageKey key) ? key : LanguageKey.English;
}
