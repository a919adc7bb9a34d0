namespace Common.DataTypes.Pve.EpisodeBallsCollections;

public static class EpisodeBall
{
    /// <summary>By its place in the episode's rack, as in "episode2_ball7".</summary>
    public static string GetKey(string episodeKey, int index) => $"{episodeKey}_ball{index + 1}";
}

public enum BallRarity
{
    Common = 0,
    Rare = 1,
}
