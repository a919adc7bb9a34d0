namespace Common.Matchmaking.Protocols.Configs;

public sealed class RulesConfig
{
    public TimeSpan turnTimeout;

    /// <summary>Pocketing the eight ball too early is a foul.</summary>
    public bool ball8Fall;
}
