namespace QuarnMobile.FileSystemDriver.OrvexResources;

/// <summary>
/// The text files that are shipped with the game, from the folder "assets". Their paths have no extension:
/// whatever follows the first point of an asked path doesn't count.
/// </summary>
public sealed class FileSystemDriver(string? filesRootDirectory = null) : IFileSystemDriver
{
    private static readonly string _assetsFolder = Path.Combine(AppContext.BaseDirectory, "assets");

    public string LoadText(string relativeFilePath) => File.ReadAllText(FindFile(relativeFilePath)
        ?? throw new FileNotFoundException("Text resource not found", relativeFilePath));

    public bool DirectoryExists(string relativeFilePath) =>
        new DirectoryInfo(GetResourcePath(relativeFilePath)) is { Exists: true } folder && folder.EnumerateFiles().Any();

    public string[] LoadFileNamesInDirectory(string directoryPath) =>
        [.. GetTextFiles(GetResourcePath(directoryPath), "*").Select(file => $"{directoryPath}/{Path.GetFileNameWithoutExtension(file)}")];

    public DateTime GetFileLastWriteUtc(string relativeFilePath) =>
        File.GetLastWriteTimeUtc(FindFile(relativeFilePath) ?? GetResourcePath(relativeFilePath));

    private string? FindFile(string relativeFilePath)
    {
        var path = GetResourcePath(relativeFilePath);
        return GetTextFiles(Path.GetDirectoryName(path)!, Path.GetFileName(path) + ".*").FirstOrDefault();
    }

    private string GetResourcePath(string relativePath) =>
        Path.Combine(_assetsFolder, filesRootDirectory ?? "", relativePath.Split('.')[0]);

    private static string[] GetTextFiles(string folder, string pattern) => !Directory.Exists(folder) ? [] :
    [
        // by default a point in a pattern means what it meant to old versions of Windows
        .. Directory.GetFiles(folder, pattern, new EnumerationOptions())
            .Where(file => FilesHelper.FileExtensions.Values.Contains(Path.GetExtension(file)))
            .Order(StringComparer.Ordinal)
    ];
}
