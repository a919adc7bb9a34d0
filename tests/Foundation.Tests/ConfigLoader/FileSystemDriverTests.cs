/*
 * Runs the resource driver against real files, which the constructor writes below the assets
 * folder of the test's base directory and Dispose deletes. The driver addresses files by name
 * without extension, so the tests mix names with, without and with misleading extensions.
 */
using QuarnMobile.FileSystemDriver.OrvexResources;

namespace Foundation.Tests.ConfigLoader;

public sealed class FileSystemDriverTests : IDisposable
{
    private readonly string _folder = Path.Combine(AppContext.BaseDirectory, "assets", nameof(FileSystemDriverTests));

    public FileSystemDriverTests()
    {
        Directory.CreateDirectory(_folder);
        File.WriteAllText(Path.Combine(_folder, "b.xml"), "b");
        // This text and the picture below share the name "a", so loading "a" must pick the text.
        File.WriteAllText(Path.Combine(_folder, "a.json"), "a");
        File.WriteAllText(Path.Combine(_folder, "a.png"), "picture");
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void TextsAreFoundWhateverTheirExtension()
    {
        var driver = new FileSystemDriver(nameof(FileSystemDriverTests));
        Assert.Equal("a", driver.LoadText("a.json"));
        Assert.Equal("b", driver.LoadText("b"));
        // With an empty root the folder belongs to the name, and "a.b.json" is cut back to "a".
        Assert.Equal("a", new FileSystemDriver("").LoadText($"{nameof(FileSystemDriverTests)}/a.b.json"));
        Assert.Throws<FileNotFoundException>(() => driver.LoadText("c"));
    }

    [Fact]
    public void FolderListsNamesThatLoad()
    {
        var driver = new FileSystemDriver();
        var files = driver.LoadFileNamesInDirectory(nameof(FileSystemDriverTests) + "/");
        // The double slash comes from the trailing slash in the argument; such names must still
        // load.
        Assert.Equal([$"{nameof(FileSystemDriverTests)}//a", $"{nameof(FileSystemDriverTests)}//b"], files);
        Assert.Equal(["a", "b"], files.Select(driver.LoadText));
        Assert.True(driver.DirectoryExists(nameof(FileSystemDriverTests)));
        Assert.False(driver.DirectoryExists("nothing"));
        Assert.Empty(driver.LoadFileNamesInDirectory("nothing"));
    }
}
