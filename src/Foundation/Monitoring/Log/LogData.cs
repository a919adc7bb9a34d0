/*
 * Turns a message, an exception or an ExceptionInfo into a log record with message, stack trace
 * and details. The public constructors start a chain, and the private ones call themselves for
 * each inner exception, which gives a linked list through inner. The setters return the same
 * record so that calls can be chained.
 */
using QuarnMobile.Exceptions;
using QuarnMobile.Processes.Internal;

namespace QuarnMobile.Monitoring.Log;

using Guid = Guid.Guid;

/// <summary>One log record; that of an exception is followed by the records of its inner exceptions.</summary>
public sealed class LogData
{
    public LogData(string? message) => this.message = message;

    /// <summary>
    /// The message override applies to the outermost record; the inner ones keep the messages of
    /// their own exceptions.
    /// </summary>
    public LogData(Exception exception, string? messageOverride = null)
        : this(exception, exception.InnerException == null ? null : Guid.Generate(), 0, messageOverride)
    {
    }

    public LogData(ExceptionInfo exceptionInfo, string? messageOverride = null)
        : this(exceptionInfo, exceptionInfo.inner == null ? null : Guid.Generate(), 0, messageOverride)
    {
    }

    private LogData(Exception exception, string? nestingId, int nestingIndex, string? messageOverride)
        : this(messageOverride ?? exception.GetMessageOrType())
    {
        stackTrace = exception.StackTrace;
        this.nestingId = nestingId;
        this.nestingIndex = nestingIndex;
        // Keys become strings, so two keys with the same text share one entry and the later one
        // wins.
        foreach (System.Collections.DictionaryEntry entry in exception.Data)
            details[entry.Key.ToString()!] = entry.Value;
        // Passes the same id on and raises the index, so an exception with two nested levels gives
        // records 0, 1 and 2.
        if (exception.InnerException != null)
            inner = new LogData(exception.InnerException, nestingId, nestingIndex + 1, null);
    }

    private LogData(ExceptionInfo exceptionInfo, string? nestingId, int nestingIndex, string? messageOverride)
        : this(messageOverride ?? exceptionInfo.message)
    {
        stackTrace = exceptionInfo.stackTrace;
        this.nestingId = nestingId;
        this.nestingIndex = nestingIndex;
        // Missing data is treated as empty.
        foreach (var (key, value) in exceptionInfo.data ?? new Dictionary<string, object?>())
            details[key] = value;
        if (exceptionInfo.inner != null)
            inner = new LogData(exceptionInfo.inner, nestingId, nestingIndex + 1, null);
    }

    /// <summary>
    /// The time at which the record was created, not that at which it is written.
    /// </summary>
    public DateTime utc { get; } = DateTime.UtcNow;
    public LogData? inner { get; }
    public string? message { get; }
    public string? stackTrace { get; }
    public Dictionary<string, object?> details { get; } = [];

    /// <summary>The same for all records of one chain; none when there is only one.</summary>
    public string? nestingId { get; }
    public int nestingIndex { get; }
    public int buildNumber { get; private set; }
    public string[]? tags { get; private set; }

    /// <summary>
    /// Replaces an existing entry with the same key instead of throwing.
    /// </summary>
    public LogData AddDetailsPair(string key, object? value)
    {
        details[key] = value;
        return this;
    }

    public LogData SetBuildNumber(int buildNumber)
    {
        // Walks the whole chain so that the inner records carry the build number too.
        for (var data = this; data != null; data = data.inner)
            data.buildNumber = buildNumber;
        return this;
    }

    /// <summary>
    /// Replaces earlier tags and, unlike SetBuildNumber, leaves the inner records untouched.
    /// </summary>
    public LogData SetTags(params string[] errorTags)
    {
        tags = errorTags;
        return this;
    }
}
