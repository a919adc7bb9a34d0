/*
 * Pairs the token of one start with the monitor behind it. Pausing, resuming and disposing act on
 * that shared monitor, so they also reach a later start, while the token belongs to one start
 * only.
 */
using Common.CancellationToken;

namespace Client.Scenarios.Monitor;

public class CancelConditionMonitorHandler(CancelConditionMonitor cancelConditionMonitor, ICancellationToken cancellationToken)
    : ICancelConditionMonitorHandler
{
    public bool isCancellationRequested => cancellationToken.IsCancellationRequested();
    public bool isPaused => cancelConditionMonitor.isPaused;

    public ICancellationToken AsToken() => cancellationToken;

    public void Resume() => cancelConditionMonitor.Resume();

    public void Pause() => cancelConditionMonitor.Pause();

    public void Dispose() => cancelConditionMonitor.Dispose();
}
