/*
 * Checks each configured language against its source texts: the same keys, the same placeholders
 * and tags, and no letter without a font. The languages come from the loaded configuration, so one
 * added there is tested without a change here.
 */
using System.Text.RegularExpressions;
using Orvex;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Localization;

namespace App.Tests;

public partial class LanguageTests
{
    private static readonly FileSystemDriver _resources = new();
    private static readonly Config _config = new LocalizationConfigLoader(_resources).Load();
    private static readonly Font[] _ownFonts = [Font.Get("OpenSans-Bold"), Font.Get("OpenSans-ExtraBold"), Font.Get("OpenSans-SemiBold")];

    public static TheoryData<Config.LanguageKey> languages => [.. _config.languageDescs.Keys];

    [Theory]
    [MemberData(nameof(languages))]
    public void ALanguageHasEveryTextWithItsMarksAndLetters(Config.LanguageKey key)
    {
        var language = new ConfigModel(_config, key);
        var source = LocalizationTextsLoader.LoadLocalizationFile(_resources, language.GetSourceTextsFilePath());
        var texts = LocalizationTextsLoader.LoadLocalizationFile(_resources, language.GetLocalizedTextsFilePath());

        Assert.Empty(source.Keys.Except(texts.Keys));
        // Has to come before the marks are compared, because source[text.Key] throws for a key
        // that the source lacks.
        Assert.Empty(texts.Keys.Except(source.Keys));
        Assert.All(texts, text => Assert.Equal(FindMarks(source[text.Key]), FindMarks(text.Value)));
        Assert.All(texts.Values.Append(language.GetLanguageName()), text => Assert.Equal("", FindLackingLetters(text)));
    }

    /// <summary>
    /// Sorted, as a translation may reorder its marks: "{0} of {1}" and "{1}: {0}" both give {0},
    /// {1}. Repeated marks are kept, so their number has to agree too.
    /// </summary>
    private static IEnumerable<string> FindMarks(string text) => PlaceholdersAndTags().Matches(text).Select(mark => mark.Value).Order();

    /// <summary>
    /// A letter is lacking if at least one of the own fonts is without it and no spare font has it.
    /// Runes keep a sign made of two chars whole.
    /// </summary>
    private static string FindLackingLetters(string text) => string.Concat(text.EnumerateRunes().Where(letter =>
        letter.Value != '\n' && !_ownFonts.All(font => font.HasCharacters($"{letter}")) && SpareFonts.FindShipped(letter.Value) == null));

    [GeneratedRegex(@"\{[^}]*\}|<[^>]*>")]
    private static partial Regex PlaceholdersAndTags();
}
