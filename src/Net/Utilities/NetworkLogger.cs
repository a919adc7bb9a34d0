/*
 * Logs each exception as an error, with the same tags that were given at construction.
 */
using QuarnMobile.Monitoring.Log;

namespace QuarnMobile.Network.Utilities;

public sealed class NetworkLogger(ILogger logger, params string[] exceptionTags) : IExceptionLogger
{
    public void Log(Exception exception) => logger.Log(Severity.Error, new LogData(exception).SetTags(exceptionTags));
}
