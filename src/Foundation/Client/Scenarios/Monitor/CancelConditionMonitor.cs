/*
 * Watches a condition in a parallel process and cancels a token once it holds. Start launches
 * WatchProcess and returns a handler that carries the new token; Pause and Resume only switch a
 * flag that the running process checks. The _processHandler field marks a running watch: it blocks
 * a second start and tells Dispose whether there is something to interrupt.
 */
using System.Collections;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using QuarnMobile.Processes;

namespace Client.Scenarios.Monitor;

/// <summary>Cancels a token the first time its condition holds while it is not paused.</summary>
public class CancelConditionMonitor(IResettableCondition condition, ParallelProcessor parallelProcessor) : IDisposable
{
    private IProcessHandler? _processHandler;
    private bool _isPaused;
    private bool _isDisposed;

    public bool isPaused => _isPaused;

    public ICancelConditionMonitorHandler Start()
    {
        ThrowIfDisposed();
        if (_processHandler != null)
            throw new Exception("Cannot start already running cancel condition monitor");

        var cancellationToken = new CancellationToken();
        var processHandler = parallelProcessor.StartProcess(() => WatchProcess(cancellationToken));
        // If the condition holds already, the watch may end inside StartProcess and clear the
        // field. Storing its handler after that would make every later Start throw.
        if (processHandler.state != ProcessState.Finished)
            _processHandler = processHandler;
        return new CancelConditionMonitorHandler(this, cancellationToken);
    }

    public void Pause()
    {
        ThrowIfDisposed();
        if (_isPaused)
            throw new Exception("Cannot pause already paused cancel condition monitor");
        _isPaused = true;
    }

    public void Resume()
    {
        ThrowIfDisposed();
        if (!_isPaused)
            throw new Exception("Cannot resume already playing cancel condition monitor");
        _isPaused = false;
    }

    /// <summary>Does nothing unless the monitor is watching, so that a fired one can be started again.</summary>
    public virtual void Dispose()
    {
        ThrowIfDisposed();
        if (_processHandler == null)
            return;
        _processHandler.Interrupt();
        // Reached only after a running watch was interrupted; from here on Start, Pause, Resume
        // and a second Dispose throw.
        _isDisposed = true;
    }

    private IEnumerator WatchProcess(CancellationToken cancellationToken)
    {
        try
        {
            // A match during a pause is not consumed: if it still holds after Resume, it cancels
            // then.
            while (!condition.isMatched || _isPaused)
                yield return null;
            // Reset before the cancel, so whoever sees the token cancelled finds the condition
            // reset already.
            condition.Reset();
            cancellationToken.CancelRequest();
        }
        finally
        {
            _processHandler = null;
        }
    }

    private void ThrowIfDisposed()
    {
        if (_isDisposed)
            throw new Exception("Cancel condition monitor has already been disposed");
    }
}
