using System.Xml.Linq;
using QuarnMobile.FileSystemDriver;

namespace QuarnMobile.Localization;

/// <summary>Reads texts from XML: each child of the root with a "name" is one entry.</summary>
public static class LocalizationTextsLoader
{
    public static Dictionary<string, string> LoadLocalizationFile(IFileSystemDriver resources, string filePath)
    {
        var texts = new Dictionary<string, string>();
        foreach (var (key, text) in Load(resources, filePath))
        {
            if (key.Length > 0)
                texts[key] = text;
        }
        return texts;
    }

    /// <summary>All keys as they stand in the file, empty and repeated ones too.</summary>
    public static List<string> GetAllLocalizationKeys(IFileSystemDriver resources, string filePath) =>
        [.. Load(resources, filePath).Select(entry => entry.key)];

    private static IEnumerable<(string key, string text)> Load(IFileSystemDriver resources, string filePath) =>
        XDocument.Parse(resources.LoadText(filePath)).Root!.Elements()
            .Select(element => (element.Attribute("name")?.Value ?? "", element.Value));
}
