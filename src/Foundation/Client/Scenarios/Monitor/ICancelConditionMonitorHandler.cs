/*
 * Lets the holder of a started watch check, pause, resume and end it.
 */
using Common.CancellationToken;

namespace Client.Scenarios.Monitor;

public interface ICancelConditionMonitorHandler
{
    bool isCancellationRequested { get; }
    bool isPaused { get; }

    ICancellationToken AsToken();
    void Resume();
    void Pause();
    void Dispose();
}
