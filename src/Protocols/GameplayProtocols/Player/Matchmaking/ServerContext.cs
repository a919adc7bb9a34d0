namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class ServerContext
{
    public MatchInfo? matchInfo;
    public SearchInfo? searchInfo;

    /// <summary>The last match is settled and the player has not yet confirmed it.</summary>
    public bool needNotifyCluster;
}
