using QuarnMobile.ConfigLoader.SimpleJsonConfigLoader;
using QuarnMobile.FileSystemDriver;

namespace QuarnMobile.Localization;

public sealed class LocalizationConfigLoader(IFileSystemDriver resourcesFileSystemDriver)
    : BaseSimpleJsonConfigLoader<Config>(resourcesFileSystemDriver, ConfigPath)
{
    public const string ConfigPath = "Localization.json";
}
