namespace Orvex;

public enum LogKind { Message, Warning, Error, Exception }

public readonly record struct LogLine(LogKind kind, string text, string stackTrace = "");

/// <summary>The engine's own log. Only an exception speaks of a fault in the code; an error is just a line.</summary>
public sealed class Log
{
    public event Action<LogLine>? onLine;

    public void Write(LogKind kind, string text, string stackTrace = "")
        => onLine?.Invoke(new LogLine(kind, text, stackTrace));

    public void Message(string text) => Write(LogKind.Message, text);

    public void Warning(string text) => Write(LogKind.Warning, text);

    public void Error(string text) => Write(LogKind.Error, text);

    public void Exception(Exception exception)
        => Write(LogKind.Exception, $"{exception.GetType().Name}: {exception.Message}", exception.ToString());
}
