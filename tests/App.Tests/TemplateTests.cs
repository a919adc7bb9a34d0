using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Localization;

namespace App.Tests;

/// Builds every template of the game and says in one message what is wrong with them.
public class TemplateTests
{
    [Fact]
    public void EveryTemplateIsWholeInEveryLanguageAndWindow()
    {
        var resources = new FileSystemDriver();
        var config = new LocalizationConfigLoader(resources).Load();
        var faults = config.languageDescs.Keys.Select(key => (key, language: new ConfigModel(config, key)))
            .DistinctBy(entry => entry.language.GetLocalizedTextsFilePath())
            .AsParallel().AsOrdered()
            .SelectMany(entry => new TemplateCheck(isThorough: entry.key == Config.LanguageKey.English)
                .Run(new Localization(entry.language, resources).model).Select(fault => $"{entry.key}, {fault}"))
            .ToList();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
