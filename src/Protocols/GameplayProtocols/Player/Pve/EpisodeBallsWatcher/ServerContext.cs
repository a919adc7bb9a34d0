namespace Common.GameplayProtocols.Player.Pve.EpisodeBallsWatcher;

public sealed class ServerContext
{
    /// <summary>By the key of the episode.</summary>
    public required Dictionary<string, List<string>> unwatchedNewBalls;
}
