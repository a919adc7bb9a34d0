namespace Common.GameplayProtocols.Player.Clubs;

public sealed class ServerContext
{
    public required ClubConfig[] clubConfigs;

    /// <summary>One entry for each unlocked club.</summary>
    public required List<int> clubPoints;
}
