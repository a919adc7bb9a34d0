/*
 * Merges the JSON files of a folder into one dictionary. Load goes through the files that GetFiles
 * lets pass, skips the readme, and adds the entries that Parse returns for each of the others. The
 * load time is kept only once all files have succeeded, so it can be compared with the newest
 * write time to see whether the source has changed since.
 */
using QuarnMobile.FileSystemDriver;

namespace QuarnMobile.ConfigLoader.SeparatedDictJsonConfigLoader;

using Serialization = Quarn.Serialization;

/// <summary>Reads a configuration whose entries are spread over the JSON files of one folder.</summary>
public abstract class SeparatedDictJsonConfigLoader<TKey, TValue>(IFileSystemDriver fileSystemDriver, string filesFolderName)
    : IConfigLoader<IReadOnlyDictionary<TKey, TValue>> where TKey : notnull
{
    private const string IgnoredFile = "readme";

    private DateTime _lastLoadUtc;

    public virtual IReadOnlyDictionary<TKey, TValue> Load()
    {
        // Taken before the reading, so that a file written during the load counts as newer than
        // it.
        var startUtc = DateTime.UtcNow;
        var config = new Dictionary<TKey, TValue>();
        foreach (var file in GetFiles())
        {
            var text = fileSystemDriver.LoadText(file);
            var name = FilesHelper.RemoveExtension(file);
            // EndsWith also fits a name with a folder in front of it; upper and lower case are
            // told apart.
            if (name.EndsWith(IgnoredFile, StringComparison.Ordinal))
                continue;
            // Add throws when two files share a key, so no file silently overrides another.
            foreach (var (key, value) in Parse(text, name))
                config.Add(key, value);
        }
        _lastLoadUtc = startUtc;
        return config;
    }

    /// <summary>
    /// DefaultIfEmpty makes a folder without files give the minimum date, where Max alone would
    /// throw.
    /// </summary>
    public DateTime GetSourceLastUpdateUtc() => GetFiles().Select(fileSystemDriver.GetFileLastWriteUtc).DefaultIfEmpty().Max();

    public DateTime GetLastLoadUtc() => _lastLoadUtc;

    /// <summary>The names of packaged resources carry no extension.</summary>
    private IEnumerable<string> GetFiles() => fileSystemDriver.LoadFileNamesInDirectory(filesFolderName).Where(file =>
        file.EndsWith(FilesHelper.FileExtensions[FilesHelper.TextFileExtension.Json], StringComparison.Ordinal) || !file.Contains('.'));

    private static Dictionary<TKey, TValue> Parse(string text, string name)
    {
        try
        {
            return Serialization.FromJson<Dictionary<TKey, TValue>>(text);
        }
        catch (Exception exception)
        {
            throw new Exception("SeparatedDictJsonConfigLoader: config read error", exception)
            {
                Data = { ["FileName"] = name }
            };
        }
    }
}
