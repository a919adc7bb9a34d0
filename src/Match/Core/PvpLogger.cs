using System.Diagnostics;

namespace Common.Core.Pool8;

/// <summary>The live match's own log. Unless the build defines PVP_LOG, calls vanish together with their texts.</summary>
public static class PvpLogger
{
    private const string NeedLog = "PVP_LOG";

    [Conditional(NeedLog)]
    public static void Log(string message) => Trace.TraceInformation(message);

    [Conditional(NeedLog)]
    public static void Warning(string message) => Trace.TraceWarning(message);

    [Conditional(NeedLog)]
    public static void Error(string message) => Trace.TraceError(message);
}
