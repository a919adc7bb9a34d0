/*
 * Registers the game's assets and scenes with an engine, and separately can set up the localized
 * texts alone. AddTo works on the engine passed in, while UseTexts touches no engine and leaves
 * its result in the static LocalizationContainer.
 */
using System.Reflection;
using Client.Core;
using Client.Ui.Goods;
using Common.Core.Configuration.Assets;
using Common.Core.Pool8.Root;
using Common.Localization;
using Orvex;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Localization;
using Ui.Templates;
using LanguageKey = QuarnMobile.Localization.Config.LanguageKey;

namespace Client.PlatformOrvex;

public static class Content
{
    /// <summary>
    /// Assembly names, loaded by name in AddTo. An assembly that can't be found makes Assembly.Load
    /// throw, so a renamed project has to be renamed here too.
    /// </summary>
    private static readonly string[] _projectsWithTemplates = ["Ui", "Match", "Services", "Menus"];

    /// <summary>Makes all templates, icons, scenes and match configurations of the game known to the engine.</summary>
    public static void AddTo(Engine engine)
    {
        TextTheme.AddTo(engine.textAssets);
        MatchAssets.Define(engine.resources);
        BilliardScene.Define(engine.scenes);
        Pool8Scene.Define(engine.scenes);
        DeterminismTest.Define(engine.scenes);
        Common.Core.Pve.Scenarios.Root.Define(engine.scenes);
        foreach (var project in _projectsWithTemplates)
            engine.resources.DefineOriginals(Assembly.Load(project));
        LootBoxSkeletons.Define(engine.resources);
        Client.Ui.SlotLootBoxMenu.LootBoxVfx.Define(engine.resources);
        Client.Ui.Offers.OfferLooks.Define(engine.resources);
    }

    /// <summary>For what shows the game's templates without a root.</summary>
    public static void UseTexts(LanguageKey languageKey)
    {
        var resources = new FileSystemDriver();
        var language = new ConfigModel(new LocalizationConfigLoader(resources).Load(), languageKey);
        var texts = new Localization(language, resources).model;
        // The texts are put in together with the time postfixes made from them, so both are in the
        // same language.
        LocalizationContainer.Put(texts, new TimePostfixes(texts));
    }
}
