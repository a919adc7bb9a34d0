/*
 * Writes exceptions to the log as errors under tags fixed at construction. IExceptionHandler is a
 * separate contract, the one NetworkClock takes for its tick event.
 */
using QuarnMobile.Monitoring.Log;

namespace QuarnMobile.Network.Utilities;

/// <summary>Gets the exceptions that nobody else handles.</summary>
public interface IExceptionLogger
{
    void Log(Exception exception);
}

public sealed class NetworkLogger(ILogger logger, params string[] exceptionTags) : IExceptionLogger
{
    public void Log(Exception exception) => logger.Log(Severity.Error, new LogData(exception).SetTags(exceptionTags));
}

public interface IExceptionHandler
{
    void OnException(Exception exception);
}
