using System.Collections;
using System.Diagnostics;

namespace QuarnMobile.Processes.Internal;

/// <summary>A stack of nested procedures; each step runs until one of them waits for the next frame.</summary>
internal sealed class Process : IEnumerator
{
    private readonly Stack<IEnumerator> _enumerators = new();
    private readonly StackTrace _startStackTrace = new(skipFrames: 2, fNeedFileInfo: true);
    private ProcessState _state;
    private ProcessFinishReason _finishReason;
    private bool _interruptRequested;
    private Exception? _exception;
    private bool _insideStep;

    public Process(Func<IEnumerator> enumeratorFunc) => _enumerators.Push(enumeratorFunc());

    public event Action? onFinished;

    public ProcessState state => _state;
    public ProcessFinishReason finishReason => _finishReason;
    public Exception? exception => _exception;
    public IEnumerable<IEnumerator> enumeratorsStack => _enumerators;

    object? IEnumerator.Current => null;

    public bool MoveNext()
    {
        if (_state == ProcessState.Finished)
            return false;
        _state = ProcessState.Started;

        ProcessFinishReason reason;
        try
        {
            if (StepUntilWaiting(out reason))
                return true;
        }
        catch (Exception e)
        {
            e.AppendStackTrace($"{string.Join('\n', _enumerators)}\n{_startStackTrace}");
            _exception = e;
            reason = ProcessFinishReason.Exception;
        }
        Finish(reason);
        return false;
    }

    public void Interrupt()
    {
        if (_state == ProcessState.Started)
        {
            _interruptRequested = true;
            if (!_insideStep)
                Finish(ProcessFinishReason.Interrupted);
        }
        else if (_state == ProcessState.WaitUntilStarted)
        {
            _enumerators.Clear();
            SetFinished(ProcessFinishReason.Interrupted);
        }
    }

    public void RouteException(Action<Exception>? onException, IDefaultExceptionHandler? defaultHandler)
    {
        if (_exception == null)
            return;
        if (onException == null)
        {
            defaultHandler?.OnException(_exception);
            return;
        }
        try
        {
            onException(_exception);
        }
        catch (Exception e) when (defaultHandler != null)
        {
            defaultHandler.OnException(e);
        }
    }

    void IEnumerator.Reset() => throw new NotSupportedException();

    private bool StepUntilWaiting(out ProcessFinishReason reason)
    {
        while (_enumerators.TryPeek(out var enumerator))
        {
            reason = ProcessFinishReason.Interrupted;
            if (_interruptRequested)
                return false;

            var isSuspended = Step(enumerator);
            if (_interruptRequested)
                return false;

            if (!isSuspended)
            {
                _enumerators.Pop();
                continue;
            }
            switch (enumerator.Current)
            {
                case null:
                    return true;
                case IEnumerable:
                    throw new Exception("Perhaps you are trying to use IEnumerable instead of IEnumerator");
                case IEnumerator nested:
                    _enumerators.Push(nested);
                    break;
                case var other:
                    throw new Exception("Unhandled return type in Enumerator") { Data = { ["ReturnType"] = other.GetType().Name } };
            }
        }
        reason = ProcessFinishReason.Succeeded;
        return false;
    }

    private bool Step(IEnumerator enumerator)
    {
        _insideStep = true;
        try
        {
            return enumerator.MoveNext();
        }
        finally
        {
            _insideStep = false;
        }
    }

    private void Finish(ProcessFinishReason reason)
    {
        // Clean-up code may interrupt its own process, which must not finish it a second time.
        _insideStep = true;
        while (_enumerators.TryPop(out var enumerator))
        {
            try
            {
                (enumerator as IDisposable)?.Dispose();
            }
            catch (Exception e)
            {
                _exception ??= e;
                reason = ProcessFinishReason.Exception;
            }
        }
        _insideStep = false;
        SetFinished(reason);
    }

    private void SetFinished(ProcessFinishReason reason)
    {
        _state = ProcessState.Finished;
        _finishReason = reason;
        onFinished?.Invoke();
    }
}

internal sealed class ProcessHandler(Process process, IProcessorForHandler processor) : IProcessHandler
{
    public ProcessState state => process.state;
    public ProcessFinishReason finishReason => process.finishReason;
    public Exception? exception => process.exception;

    public void Interrupt() => processor.InterruptProcess(process);

    public IEnumerable<IEnumerator> GetEnumeratorsStack() => process.enumeratorsStack;
}

internal interface IProcessorForHandler
{
    void InterruptProcess(Process process);
}
