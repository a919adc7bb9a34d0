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
