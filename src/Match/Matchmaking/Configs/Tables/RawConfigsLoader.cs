using QuarnMobile.ConfigLoader.SeparatedDictJsonConfigLoader;
using QuarnMobile.FileSystemDriver;

namespace Common.Matchmaking.Configs.Tables;

public sealed class RawConfigsLoader(IFileSystemDriver fileSystemDriver)
    : SeparatedDictJsonConfigLoader<string, RawTableConfig>(fileSystemDriver, "Matchmaking/Tables/");
