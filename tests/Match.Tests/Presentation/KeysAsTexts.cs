using Common.Localization;
using QuarnMobile.Localization;

namespace Match.Tests.Presentation;

/// <summary>A language in which every text is its key, but for the percent sign.</summary>
internal sealed class KeysAsTexts : IModel, IDisposable
{
    public KeysAsTexts() => LocalizationContainer.Put(this, new TimePostfixes(this));

    public void Dispose() => LocalizationContainer.Pop();

    public string GetText(string key) => key == "PercentSign" ? "%" : key;

    public string Format(string key, params object?[] args) => key;

    public string GetEulaAgreementUrl() => "";

    public string GetPrivacyPolicyUrl() => "";

    public string GetCurrentLanguageName() => "";

    public Dictionary<Config.LanguageKey, string> GetAvailableLanguageNames() => [];
}
