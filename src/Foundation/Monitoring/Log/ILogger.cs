/*
 * Contract for accepting a log record with its severity.
 */
namespace QuarnMobile.Monitoring.Log;

public interface ILogger
{
    void Log(Severity severity, LogData logData);
}
