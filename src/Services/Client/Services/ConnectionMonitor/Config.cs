namespace Client.Services.ConnectionMonitor;

/// <param name="lastAliveTimeout">How long a healthy line may be silent. The server pings it every 3 s, so it must be longer.</param>
/// <param name="sentMessageResultTimeout">How long a call may wait for its answer.</param>
/// <param name="updatePeriod">The pause between two looks.</param>
public sealed record Config(TimeSpan lastAliveTimeout, TimeSpan sentMessageResultTimeout, TimeSpan updatePeriod);
