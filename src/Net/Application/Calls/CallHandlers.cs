/*
 * Keeps two tables by call id: sent calls that wait for a result, and sent results that wait for
 * an acknowledgement. An entry leaves its table once, through an answer, RefreshExpiration or
 * Close, and its operation is completed after that. Add and AddResult stamp entries with the
 * timer's time, which expiry is measured from. After Close nothing is stored any more, and new
 * entries fail at once.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Monitoring;
using QuarnMobile.Network.Utilities;

namespace QuarnMobile.Network.Application.Calls;

using AsyncOperation = AsyncOperation.AsyncOperation;

/// <summary>All that one connection waits for.</summary>
internal sealed class CallHandlers(ITimer timer, IMonitor? monitor, TimeSpan expirationTime)
{
    private readonly Dictionary<int, BaseCallHandler> _callHandlers = [];
    /// <summary>
    /// Keyed by the ids of the other side's calls, which may equal ids of this side's own calls.
    /// The tables must therefore stay separate.
    /// </summary>
    private readonly Dictionary<int, ResultHandler> _resultHandlers = [];
    private int _nextCallId;
    private bool _isClosed;

    /// <summary>
    /// Ids count up from 0 and aren't reused when a call ends, so a late result doesn't hit a newer
    /// call.
    /// </summary>
    public int CreateCallId() => _nextCallId++;

    /// <summary>
    /// The id must not be waiting already, or the dictionary throws. On a closed connection the
    /// handler fails before this returns.
    /// </summary>
    public void Add(int callId, BaseCallHandler handler)
    {
        if (_isClosed)
        {
            handler.SetException(new RpcInterruptedException(handler.methodHash));
            return;
        }
        handler.timestamp = timer.timestamp;
        _callHandlers.Add(callId, handler);
    }

    /// <summary>
    /// The returned operation may have failed already, if the connection is closed.
    /// </summary>
    public AsyncOperation AddResult(int callId)
    {
        var operation = new AsyncOperation();
        if (_isClosed)
            operation.SetException(new RpcResultAckInterruptedException());
        else
            _resultHandlers.Add(callId, new ResultHandler(timer.timestamp, operation));
        return operation;
    }

    public bool IsWaiting(int callId) => _callHandlers.ContainsKey(callId);

    /// <summary>Null when the call has expired meanwhile.</summary>
    public BaseCallHandler? Take(int callId)
    {
        if (!_callHandlers.Remove(callId, out var handler))
            monitor?.Add(MonitorValueType.ExpiredResultsReceivedCount, 1);
        return handler;
    }

    public void SetResultAcked(int callId)
    {
        if (_resultHandlers.Remove(callId, out var handler))
            handler.operation.SetFinished();
        else
            monitor?.Add(MonitorValueType.ExpiredResultAcksReceivedCount, 1);
    }

    public void RefreshExpiration()
    {
        // With an expiration time of 10 s and the timer at 25 s, this is 15 s: an entry stamped 15
        // s expires, one stamped 16 s stays.
        var oldest = timer.timestamp - expirationTime;
        foreach (var handler in TakeAll(_callHandlers, handler => handler.timestamp <= oldest))
        {
            handler.SetException(new RpcResultTimeoutException(handler.methodHash));
            monitor?.Add(MonitorValueType.ResultWaitingTimeouts, 1);
        }
        foreach (var handler in TakeAll(_resultHandlers, handler => handler.timestamp <= oldest))
        {
            handler.operation.SetException(new RpcResultAckTimeoutException());
            monitor?.Add(MonitorValueType.ResultWaitingTimeouts, 1);
        }
    }

    /// <summary>Fails all that still waits, and every later call at once.</summary>
    public void Close()
    {
        // Set first, so that a call sent in reaction to one of these failures is refused instead
        // of being stored with nobody left to fail it.
        _isClosed = true;
        foreach (var handler in TakeAll(_callHandlers, _ => true))
            handler.SetException(new RpcInterruptedException(handler.methodHash));
        foreach (var handler in TakeAll(_resultHandlers, _ => true))
            handler.operation.SetException(new RpcResultAckInterruptedException());
    }

    /// <summary>
    /// Takes the matches out of the table before the caller completes them. Code that reacts to a
    /// failure can then add or take calls without disturbing the loop.
    /// </summary>
    private static List<T> TakeAll<T>(Dictionary<int, T> handlers, Func<T, bool> match)
    {
        var taken = handlers.Where(pair => match(pair.Value)).ToList();
        taken.ForEach(pair => handlers.Remove(pair.Key));
        return taken.ConvertAll(pair => pair.Value);
    }
}

/// <summary>A sent call that waits for its result.</summary>
internal abstract class BaseCallHandler(uint methodHash, object?[] args)
{
    public readonly uint methodHash = methodHash;
    public readonly object?[] args = args;
    /// <summary>
    /// Set by CallHandlers.Add, not on creation, so time before that doesn't count towards expiry.
    /// </summary>
    public TimeSpan timestamp;

    public abstract void SetResult(object? result);
    public abstract void SetException(Exception exception);
}

internal sealed class CallHandler(uint methodHash, object?[] args) : BaseCallHandler(methodHash, args)
{
    public readonly AsyncOperation operation = new();

    public override void SetResult(object? result)
    {
        // The serving side answers a finished void call with true, so another value means that the
        // two sides disagree about the method.
        if (result is not true)
            throw new Exception("Unexpected result in void call");
        operation.SetFinished();
    }

    public override void SetException(Exception exception) => operation.SetException(exception);
}

internal sealed class CallHandler<T>(uint methodHash, object?[] args) : BaseCallHandler(methodHash, args)
{
    public readonly AsyncOperation<T> operation = new();

    /// <summary>
    /// A result that doesn't fit T throws here. The connection catches that and fails the operation
    /// instead.
    /// </summary>
    public override void SetResult(object? result) => operation.SetResult((T)result!);

    public override void SetException(Exception exception) => operation.SetException(exception);
}

/// <summary>A sent result that waits for the word that it has arrived.</summary>
internal sealed record ResultHandler(TimeSpan timestamp, AsyncOperation operation);
