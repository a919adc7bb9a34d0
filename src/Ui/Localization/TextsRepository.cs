using System.Globalization;
using QuarnMobile.FileSystemDriver;

namespace QuarnMobile.Localization;

/// <summary>A key without a text is shown as it is; whoever wants to know of it listens here, on the game's thread.</summary>
public static class MissingTexts
{
    [field: ThreadStatic]
    public static event Action<string>? onMissing;

    internal static string Report(string key)
    {
        onMissing?.Invoke(key);
        return key;
    }
}

internal sealed class TextsRepository(ConfigModel configModel, IFileSystemDriver resources) : IController
{
    private readonly Dictionary<string, string> _spareTexts =
        LocalizationTextsLoader.LoadLocalizationFile(resources, configModel.GetSourceTextsFilePath());
    private readonly Dictionary<string, string> _primaryTexts =
        LocalizationTextsLoader.LoadLocalizationFile(resources, configModel.GetLocalizedTextsFilePath());
    private IReadOnlyDictionary<string, string>? _overrideTexts;

    // records of the server may come without a key
    public string GetText(string key) => string.IsNullOrEmpty(key)
        ? key
        : _overrideTexts?.GetValueOrDefault(key) ?? _primaryTexts.GetValueOrDefault(key) ?? _spareTexts.GetValueOrDefault(key) ?? MissingTexts.Report(key);

    public void SetOverrides(IReadOnlyDictionary<CultureInfo, IReadOnlyDictionary<string, string>> overrides, CultureInfo language) =>
        _overrideTexts = overrides.GetValueOrDefault(language) ?? _overrideTexts;
}
