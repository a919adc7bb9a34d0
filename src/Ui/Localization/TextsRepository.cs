using System.Globalization;
using System.Xml;
using System.Xml.Linq;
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

/// <summary>Reads the texts of all XML files in a folder: each child of a root with a "name" is one entry.</summary>
public static class LocalizationTextsLoader
{
    public static Dictionary<string, string> LoadLocalizationFile(IFileSystemDriver resources, string folder)
    {
        var texts = new Dictionary<string, string>();
        foreach (var (file, key, text) in Load(resources, folder))
        {
            if (key.Length > 0 && !texts.TryAdd(key, text))
                throw new InvalidDataException($"{file} repeats the text key \"{key}\"");
        }
        return texts;
    }

    /// <summary>All keys as they stand in the files, empty and repeated ones too.</summary>
    public static List<string> GetAllLocalizationKeys(IFileSystemDriver resources, string folder) =>
        [.. Load(resources, folder).Select(entry => entry.key)];

    private static IEnumerable<(string file, string key, string text)> Load(IFileSystemDriver resources, string folder) =>
        from file in resources.LoadFileNamesInDirectory(folder)
        from element in Parse(resources.LoadText(file)).Root!.Elements()
        select (file, element.Attribute("name")?.Value ?? "", element.Value);

    private static XDocument Parse(string text)
    {
        try
        {
            return XDocument.Parse(text);
        }
        catch (XmlException exception)
        {
            throw new Exception("Localization sources not loaded", exception);
        }
    }
}
