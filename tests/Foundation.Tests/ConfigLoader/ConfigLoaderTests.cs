/*
 * Tests two JSON config loaders, one reading a single file into an object and one merging a folder
 * of files into a dictionary. The class itself is the file system: loaders receive it as their
 * driver and read from _files, so a test changes the "disk" by editing that dictionary between
 * loads.
 */
using QuarnMobile.ConfigLoader.SeparatedDictJsonConfigLoader;
using QuarnMobile.ConfigLoader.SimpleJsonConfigLoader;
using QuarnMobile.FileSystemDriver;

namespace Foundation.Tests.ConfigLoader;

public class ConfigLoaderTests : IFileSystemDriver
{
    private readonly Dictionary<string, string> _files = [];

    [Fact]
    public void FileLoadsAsOneObject()
    {
        var loader = new Simple(this);
        _files["a.json"] = "{";
        var exception = Assert.Throws<Exception>(loader.Load);
        Assert.Equal("SimpleJsonConfigLoader: config read error", exception.Message);
        Assert.Equal(("a.json", exception.InnerException!.Message), (exception.Data["FileName"], exception.Data["OrigMessage"]));
        // A failed load must not count as a load, so the time keeps its initial value.
        Assert.Equal(DateTime.MinValue, loader.GetLastLoadUtc());

        _files["a.json"] = "[1, 2]";
        Assert.Equal([1, 2], loader.Load());
        Assert.NotEqual(DateTime.MinValue, loader.GetLastLoadUtc());
    }

    [Fact]
    public void FolderLoadsAsOneDictionary()
    {
        var loader = new Separated(this);
        Assert.Empty(loader.Load());
        Assert.Equal(DateTime.MinValue, loader.GetSourceLastUpdateUtc());

        // The "$dict" entry names the value type and does not become a key of the result.
        _files["folder/a"] = "{\"$dict\": \"System.Int32\", \"k1\": 1, \"k2\": 2}";
        _files["folder/b.json"] = "{\"$dict\": \"System.Int32\", \"k3\": 3}";
        // None of these three holds JSON, so the load below succeeds only if the text file and
        // both readme files are skipped.
        _files["folder/c.txt"] = _files["folder/old_readme"] = _files["folder/readme.json"] = "no json";
        Assert.Equal(new Dictionary<string, int> { ["k1"] = 1, ["k2"] = 2, ["k3"] = 3 }, loader.Load());
        // Five files are stored by now, so the driver reports one day plus five ticks.
        Assert.Equal(new DateTime(5), loader.GetSourceLastUpdateUtc() - TimeSpan.FromDays(1));

        // The copy repeats k1 and k2, and a key found in two files is an error, not an overwrite.
        _files["folder/d"] = _files["folder/a"];
        Assert.Throws<ArgumentException>(loader.Load);
        _files["folder/d"] = "{";
        Assert.Equal("folder/d", Assert.Throws<Exception>(loader.Load).Data["FileName"]);
    }

    public string LoadText(string relativeFilePath) => _files[relativeFilePath];

    public bool DirectoryExists(string relativeFilePath) => true;

    public string[] LoadFileNamesInDirectory(string directoryPath) => [.. _files.Keys.Where(file => file.StartsWith(directoryPath))];

    /// <summary>
    /// The time grows with the number of files, which gives a predictable value to compare.
    /// </summary>
    public DateTime GetFileLastWriteUtc(string relativeFilePath) => new DateTime(_files.Count).AddDays(1);

    private sealed class Simple(IFileSystemDriver driver) : BaseSimpleJsonConfigLoader<List<int>>(driver, "a.json");

    private sealed class Separated(IFileSystemDriver driver) : SeparatedDictJsonConfigLoader<string, int>(driver, "folder/");
}
