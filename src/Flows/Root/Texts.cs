/*
 * Loads the localization config and builds the text model for the current language, which Language
 * works out from the storage and the device's system language. The constructor needs no server, so
 * the loading menu can have its texts early; Locate follows once the server's address is in the
 * config.
 */
using Client.Services.Language;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Localization;

namespace Client.PlatformOrvex;

/// <summary>The player's language with its texts. Another language takes a restart.</summary>
public sealed class Texts
{
    private readonly QuarnMobile.Localization.Config _config;

    public Texts(Basics basics)
    {
        language = new Language(basics.storage, basics.platformRestart, basics.engine.device.systemLanguage);
        var resources = new FileSystemDriver();
        _config = new LocalizationConfigLoader(resources).Load();
        var languageKey = ConvertLanguageKeyHelper.ConvertToConfigLanguageKeyType(language.currentLanguage);
        model = new Localization(new ConfigModel(_config, languageKey), resources).model;
        timePostfixes = new(model);
    }

    public Language language { get; }
    public QuarnMobile.Localization.IModel model { get; }
    public Common.Localization.TimePostfixes timePostfixes { get; }

    /// <summary>The legal pages are the local server's.</summary>
    public void Locate(Config config)
    {
        // Overwrites the addresses in place, so it should run once per instance: a second call
        // would hand GetWebAddress its own earlier result.
        foreach (var pages in _config.languageDescs.Values)
        {
            pages.eulaAgreementUrl = config.GetWebAddress(pages.eulaAgreementUrl);
            pages.privacyPolicyUrl = config.GetWebAddress(pages.privacyPolicyUrl);
        }
    }
}
