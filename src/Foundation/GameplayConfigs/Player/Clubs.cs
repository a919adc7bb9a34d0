using QuarnMobile.ConfigLoader.SimpleJsonConfigLoader;
using QuarnMobile.FileSystemDriver;

namespace Common.GameplayConfigs.Player.Clubs;

public sealed class Config
{
    /// <summary>One for each club, lowest first.</summary>
    public required Item[] items;

    public sealed class Item
    {
        public int maxPoints;
    }
}

public sealed class ConfigLoader(IFileSystemDriver files) : BaseSimpleJsonConfigLoader<Config>(files, "Player/Clubs/Clubs.json");

public sealed class ConfigModel(Config config)
{
    public Config.Item[] items => config.items;

    public int GetMaxExistingClubIndex() => items.Length - 1;

    public int GetClubMaxPoints(int clubIndex) => items[clubIndex].maxPoints;

    /// <summary>Of this club and all below it.</summary>
    public int GetTotalPointsForClub(int clubIndex) => items.Take(clubIndex + 1).Sum(item => item.maxPoints);

    public int GetTotalPoints() => GetTotalPointsForClub(GetMaxExistingClubIndex());
}
