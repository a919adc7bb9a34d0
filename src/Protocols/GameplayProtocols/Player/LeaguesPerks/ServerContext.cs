namespace Common.GameplayProtocols.Player.LeaguesPerks;

public sealed class ServerContext
{
    public int levelIndex;

    /// <summary>By the index of the league.</summary>
    public required Level[] levels;
}
