namespace QuarnMobile.Localization;

/// <summary>The configuration as one language sees it.</summary>
public sealed class ConfigModel(Config config, Config.LanguageKey language)
{
    private Config.LanguageDesc languageDesc => config.languageDescs[language];

    public string GetEulaAgreementUrl() => languageDesc.eulaAgreementUrl;

    public string GetPrivacyPolicyUrl() => languageDesc.privacyPolicyUrl;

    public string GetLanguageName() => languageDesc.name;

    public string GetSourceTextsFilePath() => config.sourcePath;

    public string GetLocalizedTextsFilePath() => config.localizedPath + languageDesc.path;

    public Dictionary<Config.LanguageKey, string> GetAvailableLanguageNames() =>
        config.languageDescs.ToDictionary(entry => entry.Key, entry => entry.Value.name);
}
