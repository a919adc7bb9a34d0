using QuarnMobile.ConfigLoader.SimpleJsonConfigLoader;
using QuarnMobile.FileSystemDriver;

namespace QuarnMobile.Localization;

/// <summary>Where the texts stand and which languages there are.</summary>
public sealed class Config
{
    public string sourcePath = "";
    public string localizedPath = "";
    public Dictionary<LanguageKey, LanguageDesc> languageDescs = [];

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

    public sealed class LanguageDesc
    {
        /// <summary>The subfolder of the language's texts, which holds a file for each feature.</summary>
        public string path = "";

        public string name = "";
        public string eulaAgreementUrl = "";
        public string privacyPolicyUrl = "";
    }
}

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

public sealed class LocalizationConfigLoader(IFileSystemDriver resourcesFileSystemDriver)
    : BaseSimpleJsonConfigLoader<Config>(resourcesFileSystemDriver, ConfigPath)
{
    public const string ConfigPath = "Localization.json";
}
