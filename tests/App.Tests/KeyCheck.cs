/*
 * Wraps a model of texts and passes the calls on, noting keys that come back unchanged, since that
 * is how a missing text shows.
 */
using QuarnMobile.Localization;

namespace App.Tests;

/// Notes the keys for which there is no text. Numbers and signs need none.
internal sealed class KeyCheck(IModel texts, List<string> missing) : IModel
{
    public string GetText(string key)
    {
        var text = texts.GetText(key);
        // "Shop" coming back as "Shop" is noted, "12:30" is not, as it has no letter.
        if (text == key && key.Any(char.IsLetter))
            missing.Add(key);
        return text;
    }

    public string Format(string key, params object?[] args)
    {
        // Called only to note the key; its result is dropped.
        GetText(key);
        return texts.Format(key, args);
    }

    public string GetEulaAgreementUrl() => texts.GetEulaAgreementUrl();

    public string GetPrivacyPolicyUrl() => texts.GetPrivacyPolicyUrl();

    public string GetCurrentLanguageName() => texts.GetCurrentLanguageName();

    public Dictionary<Config.LanguageKey, string> GetAvailableLanguageNames() => texts.GetAvailableLanguageNames();
}
