using System.Xml.Linq;
using QuarnMobile.FileSystemDriver;

namespace QuarnMobile.Localization;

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
        from element in XDocument.Parse(resources.LoadText(file)).Root!.Elements()
        select (file, element.Attribute("name")?.Value ?? "", element.Value);
}
