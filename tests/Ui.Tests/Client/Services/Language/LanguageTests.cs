/*
 * Tests which language the game starts in, when a change of language asks for a restart, and how
 * two sets of language keys are converted into each other. The test class is the storage driver,
 * backed by a dictionary, and the restart controller, which only counts its requests. Create
 * builds the language service over that storage with a given device language.
 */
using Client.Services.Language;
using Client.Services.LocalStorage;
using Orvex;
using QuarnMobile.Localization;
using QuarnMobile.Storage;

namespace Ui.Tests.Client.Services.Language;

using IController = QuarnMobile.Platform.Restart.IController;
using Language = global::Client.Services.Language.Language;

public class LanguageTests : IController, IDriver
{
    private readonly Storage _storage;
    private readonly Dictionary<string, object?> _stored = [];
    private int _restarts;

    public LanguageTests() => _storage = new Storage(this);

    /// <summary>
    /// A stored name wins only if it is written exactly: "german" in lower case falls back to the
    /// device's Russian, and the number "5" is not taken for a key either. A device language
    /// without a match gives English, which here includes ChineseSimplified, though Chinese has its
    /// own key.
    /// </summary>
    [Theory]
    [InlineData(null, SystemLanguage.Russian, LanguageKey.Russian)]
    [InlineData("German", SystemLanguage.Russian, LanguageKey.German)]
    [InlineData("german", SystemLanguage.Russian, LanguageKey.Russian)]
    [InlineData("5", SystemLanguage.Other, LanguageKey.English)]
    [InlineData(null, SystemLanguage.Chinese, LanguageKey.Chinese)]
    [InlineData(null, SystemLanguage.ChineseSimplified, LanguageKey.English)]
    public void StoredNameGoesBeforeTheDevice(string? stored, SystemLanguage system, LanguageKey expected)
    {
        _stored[Schema.language.key] = stored;
        Assert.Equal(expected, Create(system).currentLanguage);
        // The choice is written back as a name at once, even when it came from the device, and
        // this asks for no restart.
        Assert.Equal(expected.ToString(), _stored[Schema.language.key]);
        Assert.Equal(0, _restarts);
    }

    [Fact]
    public void OnlyAnotherLanguageRestarts()
    {
        var language = Create(SystemLanguage.English);
        var set = new List<LanguageKey>();
        language.onLanguageSet += set.Add;
        // Setting the current language again neither restarts nor raises the event, as the list of
        // set languages below holds Korean alone.
        language.SetLanguage(LanguageKey.English);
        Assert.Equal(0, _restarts);
        language.SetLanguage(LanguageKey.Korean);
        Assert.Equal((1, "Korean"), (_restarts, _stored[Schema.language.key]));
        Assert.Equal([LanguageKey.Korean], set);
    }

    [Fact]
    public void ChineseShowsTheEnglishTexts()
    {
        // The conversion is not symmetric: Chinese becomes English on the way to the config keys
        // but stays Chinese on the way back. A number without a key throws.
        Assert.Equal(Config.LanguageKey.English, ConvertLanguageKeyHelper.ConvertToConfigLanguageKeyType(LanguageKey.Chinese));
        Assert.Equal(Config.LanguageKey.Russian, ConvertLanguageKeyHelper.ConvertToConfigLanguageKeyType(LanguageKey.Russian));
        Assert.Equal(LanguageKey.Chinese, ConvertLanguageKeyHelper.ConvertToServicesLanguageKeyType(Config.LanguageKey.Chinese));
        Assert.Throws<ArgumentOutOfRangeException>(() => ConvertLanguageKeyHelper.ConvertToConfigLanguageKeyType((LanguageKey)10));
    }

    void IController.Request() => _restarts++;

    /// <summary>
    /// A missing key, a null and a value of another type all give the default, so a stored null
    /// acts like a first start.
    /// </summary>
    T IDriver.Read<T>(string key, T defaultValue) => _stored.GetValueOrDefault(key) is T value ? value : defaultValue;

    void IDriver.Write<T>(string key, T value) => _stored[key] = value;

    void IDriver.Remove(string key) => _stored.Remove(key);

    void IDriver.Clear() => _stored.Clear();

    private Language Create(SystemLanguage system) => new(_storage, this, system);
}
