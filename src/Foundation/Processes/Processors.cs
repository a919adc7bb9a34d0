/*
 * Declares what callers and processors agree on: StartProcess takes a function that makes the
 * procedure and returns a handler to watch or interrupt it.
 */
using System.Collections;

namespace QuarnMobile.Processes;

public interface IProcessor
{
    IProcessHandler StartProcess(Func<IEnumerator> enumeratorFunc, Action<Exception>? onException = null);
}

public interface IProcessHandler : IStackProvider
{
    ProcessState state { get; }
    ProcessFinishReason finishReason { get; }
    Exception? exception { get; }

    void Interrupt();
}

public enum ProcessState
{
    WaitUntilStarted = 0,
    Started = 1,
    Finished = 2,
}

public enum ProcessFinishReason
{
    Undefined = 0,
    Succeeded = 1,
    Interrupted = 2,
    Exception = 3,
}

public interface IStackProvider
{
    /// <summary>The live stack of nested procedures, innermost first.</summary>
    IEnumerable<IEnumerator> GetEnumeratorsStack();
}

/// <summary>
/// May be absent; processors pass it on with the start's own callback when a process finishes.
/// </summary>
public interface IDefaultExceptionHandler
{
    void OnException(Exception exception);
}
