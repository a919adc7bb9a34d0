using Client.Services.Language;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Localization;

namespace Client.PlatformOrvex;

/// <summary>The player's language with its texts. Another language takes a restart.</summary>
public sealed class Texts
{
    public Texts(Basics basics)
    {
        language = new Language(basics.storage, basics.platformRestart, basics.engine.device.systemLanguage);
        var resources = new FileSystemDriver();
        var config = new LocalizationConfigLoader(resources).Load();
        foreach (var pages in config.languageDescs.Values)
        {
            pages.eulaAgreementUrl = basics.config.GetWebAddress(pages.eulaAgreementUrl);
            pages.privacyPolicyUrl = basics.config.GetWebAddress(pages.privacyPolicyUrl);
        }
        var languageKey = ConvertLanguageKeyHelper.ConvertToConfigLanguageKeyType(language.currentLanguage);
        model = new Localization(new ConfigModel(config, languageKey), resources).model;
        timePostfixes = new(model);
    }

    public Language language { get; }
    public QuarnMobile.Localization.IModel model { get; }
    public Common.Localization.TimePostfixes timePostfixes { get; }
}
