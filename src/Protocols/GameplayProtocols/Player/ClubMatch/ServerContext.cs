namespace Common.GameplayProtocols.Player.ClubMatch;

public sealed class ServerContext
{
    /// <summary>By the index of the club.</summary>
    public required ClubMatchConfig[] clubMatchConfigs;

    public int seasonTokensReward;
}
