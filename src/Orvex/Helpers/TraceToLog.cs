using System.Diagnostics;

namespace Orvex;

/// <summary>The physics knows no engine; what it reports through the platform's trace goes to the engine of its thread.</summary>
public sealed class TraceToLog : TraceListener
{
    private static readonly Lazy<int> _installed = new(() => System.Diagnostics.Trace.Listeners.Add(new TraceToLog()));

    /// <summary>One listener serves all engines of the process.</summary>
    public static void Install() => _ = _installed.Value;

    public override void TraceEvent(TraceEventCache? eventCache, string source, TraceEventType eventType, int id, string? message) =>
        Engine.running?.log.Write(eventType <= TraceEventType.Error ? LogKind.Error : LogKind.Warning, message ?? "");

    public override void Write(string? message) => WriteLine(message);

    public override void WriteLine(string? message) => Engine.running?.log.Message(message ?? "");
}
