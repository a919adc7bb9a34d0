namespace QuarnMobile.Monitoring.Log;

public interface ILogger
{
    void Log(Severity severity, LogData logData);
}

public class Logger(IDriver defaultDriver, int buildNumber) : ILogger
{
    private readonly List<IDriver> _customDrivers = [];

    public void AddCustomDriver(IDriver driver) => _customDrivers.Add(driver);

    public void RemoveAllCustomDrivers() => _customDrivers.Clear();

    public virtual void Log(Severity severity, LogData logData)
    {
        logData.SetBuildNumber(buildNumber);
        defaultDriver.Log(severity, logData);
        foreach (var driver in _customDrivers)
        {
            try
            {
                driver.Log(severity, logData);
            }
            catch (Exception exception)
            {
                exception.Data["CustomDriverType"] = driver.GetType().FullName;
                defaultDriver.Log(Severity.Error, new LogData(exception));
            }
        }
    }
}

/// <summary>A place that log records go to.</summary>
public interface IDriver
{
    void Log(Severity severity, LogData logData);
}

public enum Severity
{
    Info = 0,
    Warning = 1,
    Error = 2
}
