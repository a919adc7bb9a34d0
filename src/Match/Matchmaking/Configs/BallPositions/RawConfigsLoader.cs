using QuarnMobile.ConfigLoader.SeparatedDictJsonConfigLoader;
using QuarnMobile.FileSystemDriver;

namespace Common.Matchmaking.Configs.BallPositions;

public sealed class RawConfigsLoader(IFileSystemDriver fileSystemDriver)
    : SeparatedDictJsonConfigLoader<string, BaseRawConfig>(fileSystemDriver, "Matchmaking/BallPositions/");
