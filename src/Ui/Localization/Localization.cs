using System.Globalization;
using QuarnMobile.FileSystemDriver;

namespace QuarnMobile.Localization;

public interface IModel
{
    /// <summary>The text of the current language, else the source text, else the key itself.</summary>
    string GetText(string key);
    string GetEulaAgreementUrl();
    string GetPrivacyPolicyUrl();
    string GetCurrentLanguageName();
    Dictionary<Config.LanguageKey, string> GetAvailableLanguageNames();
    string Format(string key, params object?[] args);
}

public interface IController
{
    /// <summary>Texts that go before all others, by the device's language.</summary>
    void SetOverrides(IReadOnlyDictionary<CultureInfo, IReadOnlyDictionary<string, string>> overrides, CultureInfo language);
}

/// <summary>The texts of one language, read once a start.</summary>
public sealed class Localization
{
    public Localization(ConfigModel configModel, IFileSystemDriver resources)
    {
        var textsRepository = new TextsRepository(configModel, resources);
        controller = textsRepository;
        model = new Localizer(configModel, textsRepository);
    }

    public IModel model { get; }
    public IController controller { get; }
}
