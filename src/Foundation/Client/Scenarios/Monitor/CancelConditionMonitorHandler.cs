using Common.CancellationToken;

namespace Client.Scenarios.Monitor;

public class CancelConditionMonitorHandler(CancelConditionMonitor cancelConditionMonitor, ICancellationToken cancellationToken)
    : ICancelConditionMonitorHandler
{
    private readonly CancelConditionMonitor _cancelConditionMonitor = cancelConditionMonitor;
    private readonly ICancellationToken _cancellationToken = cancellationToken;

    public bool isCancellationRequested => _cancellationToken.IsCancellationRequested();
    public bool isPaused => _cancelConditionMonitor.isPaused;

    public ICancellationToken AsToken() => _cancellationToken;

    public void Resume() => _cancelConditionMonitor.Resume();

    public void Pause() => _cancelConditionMonitor.Pause();

    public void Dispose() => _cancelConditionMonitor.Dispose();
}
