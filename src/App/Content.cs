using System.Reflection;
using Client.Ui.Goods;
using Common.Localization;
using Orvex;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Localization;
using Ui.Templates;

internal static class Content
{
    private static readonly string[] _projectsWithTemplates = ["Ui", "Match", "Services", "Menus"];

    /// Makes all templates, texts and icons of the game known to the engine.
    public static void AddTo(Engine engine)
    {
        TextTheme.AddTo(engine.textAssets);
        var resources = new FileSystemDriver();
        var language = new ConfigModel(new LocalizationConfigLoader(resources).Load(), Config.LanguageKey.English);
        var texts = new Localization(language, resources).model;
        LocalizationContainer.Put(texts, new TimePostfixes(texts));
        foreach (var project in _projectsWithTemplates)
            engine.resources.DefineOriginals(Assembly.Load(project));
        LootBoxSkeletons.Define(engine.resources);
    }
}
