/*
 * Puts English texts into the static `LocalizationContainer` for each test and pops them
 * afterwards. Field initializers of derived classes run before this constructor, so they cannot
 * rely on the texts.
 */
using Common.Localization;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Localization;

namespace Menus.Tests;

/// <summary>For widgets that show texts of their own.</summary>
public abstract class EnglishTest : IDisposable
{
    protected EnglishTest()
    {
        var resources = new FileSystemDriver();
        var texts = new Localization(new ConfigModel(new LocalizationConfigLoader(resources).Load(), Config.LanguageKey.English), resources).model;
        LocalizationContainer.Put(texts, new TimePostfixes(texts));
    }

    public void Dispose() => LocalizationContainer.Pop();
}
