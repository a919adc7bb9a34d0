using System.Globalization;

namespace QuarnMobile.Localization;

internal sealed class Localizer(ConfigModel configModel, TextsRepository textsRepository) : IModel
{
    public string GetText(string key) => textsRepository.GetText(key);

    public string GetEulaAgreementUrl() => configModel.GetEulaAgreementUrl();

    public string GetPrivacyPolicyUrl() => configModel.GetPrivacyPolicyUrl();

    public string GetCurrentLanguageName() => configModel.GetLanguageName();

    public Dictionary<Config.LanguageKey, string> GetAvailableLanguageNames() => configModel.GetAvailableLanguageNames();

    public string Format(string key, params object?[] args) => string.Format(CultureInfo.InvariantCulture, GetText(key), args);
}

/// <summary>Marks a field of a view configuration that holds the key of a text.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CheckExistingLocalizationAttribute : Attribute;
