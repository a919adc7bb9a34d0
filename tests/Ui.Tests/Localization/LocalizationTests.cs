/*
 * Checks where a text comes from: overrides first, then the chosen language, then the source
 * language, and at last the key itself. The test class is its own file system driver, serving
 * small XML files from LoadText, so that the lookup rules don't depend on the packaged texts.
 * Other tests load the packaged configuration and texts through the real driver to check that they
 * are complete and have unique keys.
 */
using System.Globalization;
using Common.Localization;
using QuarnMobile.FileSystemDriver;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Localization;
using TextFormatting;

namespace Ui.Tests.Localization;

using Localization = QuarnMobile.Localization.Localization;

public class LocalizationTests : IFileSystemDriver
{
    private static readonly ConfigModel _configModel = new(
        new Config
        {
            sourcePath = "Source",
            localizedPath = "Localized/",
            languageDescs = { [Config.LanguageKey.German] = new() { path = "German", name = "Deutsch" } }
        },
        Config.LanguageKey.German);

    private readonly Localization _localization;

    public LocalizationTests() => _localization = new Localization(_configModel, this);

    /// <summary>
    /// An empty German text counts as a translation and hides the source's "not empty", while a key
    /// found nowhere is returned as it is. Markup inside a text is dropped but its content kept,
    /// with entities decoded: a &lt;i&gt;&amp;lt;b&amp;gt;&lt;/i&gt; c becomes a &lt;b&gt; c.
    /// </summary>
    [Theory]
    [InlineData("both", "beide")]
    [InlineData("source only", "source")]
    [InlineData("empty", "")]
    [InlineData("nowhere", "nowhere")]
    [InlineData("", "")]
    [InlineData("other file", "more")]
    [InlineData("nested", "a <b> c")]
    public void TextComesFromTheLanguageThenTheSource(string key, string expected) =>
        Assert.Equal(expected, _localization.model.GetText(key));

    [Fact]
    public void RepeatedKeyIsAnError() => Assert.Equal("Repeated/Texts repeats the text key \"other file\"",
        Assert.Throws<InvalidDataException>(() => LocalizationTextsLoader.LoadLocalizationFile(this, "Repeated")).Message);

    [Fact]
    public void OverridesGoFirst()
    {
        var german = CultureInfo.GetCultureInfo("de");
        var overrides = new Dictionary<CultureInfo, IReadOnlyDictionary<string, string>>
        {
            [german] = new Dictionary<string, string> { ["both"] = "override" }
        };
        _localization.controller.SetOverrides(overrides, CultureInfo.GetCultureInfo("fr"));
        // The overrides are German but the culture is French, so they must be left out.
        Assert.Equal("beide", _localization.model.GetText("both"));
        _localization.controller.SetOverrides(overrides, german);
        Assert.Equal("override", _localization.model.GetText("both"));
        // A key missing from the overrides still falls through to the source.
        Assert.Equal("source", _localization.model.GetText("source only"));
    }

    [Fact]
    public void ArgumentsTakeTheirPlaces()
    {
        Assert.Equal("7 of 9", _localization.model.Format("count", 7, 9));
        // A missing key comes back unformatted, but a known text with too few arguments throws.
        Assert.Equal("nowhere", _localization.model.Format("nowhere", 7));
        Assert.Throws<FormatException>(() => _localization.model.Format("count", 7));
    }

    [Fact]
    public void EveryLanguageStartsWithThePackagedTexts()
    {
        var resources = new FileSystemDriver();
        var config = new LocalizationConfigLoader(resources).Load();
        // The configuration must describe each language of the enum, in the order of the enum
        // values.
        Assert.Equal(Enum.GetValues<Config.LanguageKey>(), config.languageDescs.Keys);
        Assert.All(config.languageDescs.Keys, language =>
        {
            var localization = new Localization(new ConfigModel(config, language), resources);
            var postfixes = new TimePostfixes(localization.model);
            // A missing text would come back as its key, and the word Postfix in it would give it
            // away.
            Assert.DoesNotContain("Postfix", postfixes.days + postfixes.hours + postfixes.minutes + postfixes.seconds);
            Assert.StartsWith("/pages/licence/", localization.model.GetEulaAgreementUrl());
        });
    }

    [Theory]
    [InlineData(Config.LanguageKey.English, "1.200M")]
    [InlineData(Config.LanguageKey.German, "1,200M")]
    public void FractionsFollowTheLanguage(Config.LanguageKey language, string expected)
    {
        var resources = new FileSystemDriver();
        var texts = new Localization(new ConfigModel(new LocalizationConfigLoader(resources).Load(), language), resources).model;
        // Shortening.Perform is given just the number and takes the language from this shared
        // container, so Pop has to follow to leave nothing for other tests.
        LocalizationContainer.Put(texts, new TimePostfixes(texts));
        Assert.Equal(expected, Shortening.Perform(1_200_000));
        LocalizationContainer.Pop();
    }

    [Fact]
    public void PackagedKeysAreUnique()
    {
        var keys = LocalizationTextsLoader.GetAllLocalizationKeys(new FileSystemDriver(), "Localization/English");
        // Lists the offending keys rather than counting them, so a failure names the empty or
        // repeated ones.
        Assert.Empty(keys.GroupBy(key => key).Where(group => group.Key == "" || group.Count() > 1).Select(group => group.Key));
    }

    /// <summary>
    /// Stands in for the files on disk. A path ending in /More always has the same single text,
    /// which shows that the files of a directory are merged; unknown paths throw.
    /// </summary>
    public string LoadText(string relativeFilePath) => relativeFilePath switch
    {
        "Source/Texts" => """
            <texts>
              <text name="both">both</text><text name="source only">source</text><text name="empty">not empty</text>
              <!-- a comment --><text name="">no key</text><text>no name</text>
            </texts>
            """,
        "Localized/German/Texts" => """
            <texts>
              <text name="both">beide</text><text name="empty"></text><text name="count">{0} of {1}</text>
              <text name="nested">a <i>&lt;b&gt;</i> c</text>
            </texts>
            """,
        _ when relativeFilePath.EndsWith("/More") || relativeFilePath == "Repeated/Texts" => """<texts><text name="other file">more</text></texts>""",
        _ => throw new FileNotFoundException(relativeFilePath)
    };

    public bool DirectoryExists(string relativeFilePath) => throw new NotSupportedException();

    /// <summary>
    /// Each directory seems to hold the same two files, and their order decides which one is blamed
    /// for a repeated key.
    /// </summary>
    public string[] LoadFileNamesInDirectory(string directoryPath) => [directoryPath + "/More", directoryPath + "/Texts"];

    public DateTime GetFileLastWriteUtc(string relativeFilePath) => throw new NotSupportedException();
}
