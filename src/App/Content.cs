using Common.Core.Presentation;
using Common.Localization;
using Orvex;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Localization;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;

internal static class Content
{
    /// Makes all templates, texts and icons of the game known to the engine.
    public static void AddTo(Engine engine)
    {
        TextTheme.AddTo(engine.textAssets);
        var resources = new FileSystemDriver();
        var language = new ConfigModel(new LocalizationConfigLoader(resources).Load(), Config.LanguageKey.English);
        var texts = new Localization(language, resources).model;
        LocalizationContainer.Put(texts, new TimePostfixes(texts));
        foreach (var type in new[] { typeof(BaseMenu), typeof(MatchStage) })
            engine.resources.DefineOriginals(type.Assembly);
    }
}
