namespace Common.GameplayProtocols.Player.AdCurrency;

public sealed class ServerContext
{
    /// <summary>From the token of a watched ad to its placement.</summary>
    public required Dictionary<string, string> adRewardsMap;
}
