using QuarnMobile.PlatformOrvex;
using QuarnMobile.Storage;

namespace Services.Tests;

/// <summary>A device's preferences file, for one test.</summary>
public sealed class TemporaryStorage : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("lamplight-");

    /// <summary>What a new start of the game finds.</summary>
    public Preferences ReadPreferences() => new(GetPath("preferences.json"));

    public string GetPath(string file) => Path.Combine(_folder.FullName, file);

    public Storage Open() => new(new StashkeepStorageDriver(ReadPreferences(), Assert.Fail));

    public void Dispose() => _folder.Delete(recursive: true);
}
