namespace Client.Services.ConnectionMonitor;

/// <summary>Matches bear less silence than the rest of the game.</summary>
public sealed class ConnectionsMonitorManager(ConnectionsMonitor connectionsMonitor, Config defaultConfig, Config matchConfig)
{
    public void SetDefaultConfig() => connectionsMonitor.SetConfig(defaultConfig);

    public void SetMatchConfig() => connectionsMonitor.SetConfig(matchConfig);

    public void Unpause() => connectionsMonitor.SkipNextUpdate();
}
