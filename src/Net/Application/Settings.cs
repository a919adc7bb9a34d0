namespace QuarnMobile.Network.Application;

public sealed class Settings
{
    public Transport.Settings transportSettings = new();

    /// <summary>How long a call waits for its result, and a result for the word that it has arrived.</summary>
    public TimeSpan rpcResultTimeout = TimeSpan.FromSeconds(30);

    public TimeSpan rpcResultTimeoutMonitorPeriod = TimeSpan.FromSeconds(5);

    /// <summary>How many calls of one connection are served in a tick, before it is the others' turn. A batch can't be longer.</summary>
    public int callsPerTurn = 10_000;
}
