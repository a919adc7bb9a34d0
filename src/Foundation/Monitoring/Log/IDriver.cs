namespace QuarnMobile.Monitoring.Log;

/// <summary>A place that log records go to.</summary>
public interface IDriver
{
    void Log(Severity severity, LogData logData);
}
