/*
 * Keeps started processes in a queue and runs them through one dispatcher, an enumerator that the
 * driver steps. StartProcess queues the process and starts the dispatcher if none runs. The
 * dispatcher takes the first entry, steps it to its end and goes on until the queue is empty, then
 * ends itself. Pausing holds it before the next process, and interrupts act on the current
 * process, the waiting ones or both.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using QuarnMobile.Processes.Internal;

namespace QuarnMobile.Processes;

/// <summary>Runs queued processes one after another, in start order.</summary>
public sealed class SerialProcessor(IProcessorDriver processorDriver, IDefaultExceptionHandler? defaultExceptionHandler)
    : IProcessor, IProcessorForHandler
{
    private readonly List<ProcessInfo> _processes = [];
    private Process? _currentProcess;
    private bool _isDestroyed;
    private bool _queueDispatchingPaused;
    private bool _dispatchQueueProcessRunning;

    /// <summary>
    /// Leaves out the running process, which was taken off the list when its turn came.
    /// </summary>
    public int queueCount => _processes.Count;

    public IProcessHandler StartProcess(Func<IEnumerator> enumeratorFunc, Action<Exception>? onException = null)
    {
        ThrowIfDestroyed();
        var process = new Process(enumeratorFunc);
        // Queued before the dispatcher starts, since its first step runs inside
        // ProcessorDriver.Execute and would end at once on an empty list.
        _processes.Add(new ProcessInfo(process, onException));
        if (!_dispatchQueueProcessRunning)
            processorDriver.Execute(DispatchQueueProcess());
        return new ProcessHandler(process, this);
    }

    /// <summary>Holds back the next process; the running one goes on.</summary>
    public void SetQueueDispatchingPaused(bool isPaused)
    {
        if (_queueDispatchingPaused == isPaused)
            throw new Exception("Attempt to change paused state to the same") { Data = { ["Value"] = isPaused } };
        _queueDispatchingPaused = isPaused;
    }

    public bool TryGetCurrent([NotNullWhen(true)] out IProcessHandler? processHandler)
    {
        processHandler = _currentProcess == null ? null : new ProcessHandler(_currentProcess, this);
        return processHandler != null;
    }

    public void InterruptAllProcesses()
    {
        ThrowIfDestroyed();
        _currentProcess?.Interrupt();
        InterruptPendingProcesses();
    }

    public void InterruptPendingProcesses()
    {
        // Waiting processes have no finish handler yet, so no exception is routed for them here.
        foreach (var info in _processes.ToArray())
            info.process.Interrupt();
        _processes.Clear();
    }

    public void Destroy()
    {
        InterruptAllProcesses();
        // Lets a dispatcher that waits in a pause loop move on and end.
        _queueDispatchingPaused = false;
        _isDestroyed = true;
    }

    void IProcessorForHandler.InterruptProcess(Process process)
    {
        process.Interrupt();
        // Finds nothing for the running process, which has already left the list.
        _processes.RemoveAll(info => info.process == process);
    }

    private IEnumerator DispatchQueueProcess()
    {
        _dispatchQueueProcessRunning = true;
        try
        {
            while (_queueDispatchingPaused)
                yield return null;
            while (_processes.Count > 0)
            {
                var (process, onException) = _processes[0];
                _processes.RemoveAt(0);
                _currentProcess = process;
                // Attached before the first step, which may already finish the process.
                process.onFinished += () => process.RouteException(onException, defaultExceptionHandler);
                // When the process ends without a pause, the next one takes its first step in the
                // same Update.
                while (process.MoveNext())
                    yield return null;
                while (_queueDispatchingPaused)
                    yield return null;
            }
        }
        finally
        {
            // Also when an exception callback throws: the next start must find the queue idle.
            _currentProcess = null;
            _dispatchQueueProcessRunning = false;
        }
    }

    private void ThrowIfDestroyed()
    {
        if (_isDestroyed)
            throw new Exception("Attempt to use destroyed processor");
    }

    private sealed record ProcessInfo(Process process, Action<Exception>? onException);
}
