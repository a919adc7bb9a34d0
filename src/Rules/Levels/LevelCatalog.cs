using QuarnMobile.FileSystemDriver;

namespace Common.Levels;

/// <summary>All levels, from the files in assets/Levels. Client and server read the same.</summary>
public sealed class LevelCatalog
{
    public const string Folder = "Levels";

    private readonly Dictionary<string, Level[]> _episodes;

    public LevelCatalog(IFileSystemDriver assets)
    {
        episodeKeys = [.. assets.LoadFileNamesInDirectory(Folder).Select(path => Path.GetFileName(path))];
        _episodes = episodeKeys.ToDictionary(key => key, key => LevelFile.Read(assets.LoadText($"{Folder}/{key}")));
    }

    /// <summary>In the order in which they are played.</summary>
    public IReadOnlyList<string> episodeKeys { get; }
    public IEnumerable<Level> all => episodeKeys.SelectMany(key => _episodes[key]);

    public int Count(string episodeKey) => _episodes[episodeKey].Length;

    public Level Get(string episodeKey, int levelIndex) => _episodes[episodeKey][levelIndex];

    public Level Get(string levelKey) => all.First(level => level.key == levelKey);
}
