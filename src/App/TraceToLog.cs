using System.Diagnostics;
using Orvex;

/// <summary>The physics knows no engine; what it reports goes through the platform's trace.</summary>
internal sealed class TraceToLog(Log log) : TraceListener
{
    public override void TraceEvent(TraceEventCache? eventCache, string source, TraceEventType eventType, int id, string? message)
        => log.Write(eventType <= TraceEventType.Error ? LogKind.Error : LogKind.Warning, message ?? "");

    public override void Write(string? message) => WriteLine(message);

    public override void WriteLine(string? message) => log.Message(message ?? "");
}
