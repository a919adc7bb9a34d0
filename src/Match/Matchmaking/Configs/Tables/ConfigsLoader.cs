using QuarnMobile.FileSystemDriver;

namespace Common.Matchmaking.Configs.Tables;

/// <summary>The stored tables by their key.</summary>
public sealed class ConfigsLoader(IFileSystemDriver fileSystemDriver)
{
    private readonly RawConfigsLoader _rawConfigsLoader = new(fileSystemDriver);

    public IReadOnlyDictionary<string, TableConfig> Load() =>
        LoadRawTableConfigs().ToDictionary(entry => entry.Key, entry => Converter.Convert(entry.Value));

    public IReadOnlyDictionary<string, RawTableConfig> LoadRawTableConfigs() => _rawConfigsLoader.Load();
}
