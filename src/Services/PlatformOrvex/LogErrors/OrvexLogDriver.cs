/*
 * Writes log data to the engine's log, one entry for the outer data and one for each inner one,
 * all under the kind that the severity gives.
 */
using Orvex;
using QuarnMobile.Exceptions;
using QuarnMobile.Monitoring.Log;

namespace QuarnMobile.PlatformOrvex.LogErrors;

public sealed class OrvexLogDriver(Engine engine) : IDriver
{
    public static string FormatExceptionInfo(ExceptionInfo exceptionInfo, Device device) => Format(new LogData(exceptionInfo), device);

    public void Log(Severity severity, LogData logData)
    {
        var kind = severity switch
        {
            Severity.Info => LogKind.Message,
            Severity.Warning => LogKind.Warning,
            _ => LogKind.Error
        };
        // Goes from the outermost data inwards until inner is null; null data writes nothing.
        for (var data = logData; data != null; data = data.inner)
            engine.log.Write(kind, Format(data, engine.device));
    }

    private static string Format(LogData logData, Device device) => LogFormatter.FormatLogData(logData, needTime: !device.hasWindow);
}
