using System.Collections;
using QuarnMobile.Platform;
using QuarnMobile.Processes;

namespace QuarnMobile.EventStream;

/// <summary>An endless process that begins anew a second after it failed.</summary>
internal sealed class RestartingProcess(ITimer platformTimer, IProcessor processor, Func<IEnumerator> procedure, Action<Exception> onFailed)
{
    private static readonly TimeSpan _restartDelay = TimeSpan.FromSeconds(1);
    private IProcessHandler? _handler;

    public void Start(TimeSpan initialDelay = default)
    {
        var handler = processor.StartProcess(() => Run(initialDelay), Restart);
        // one that failed in its first step has been replaced already
        if (handler.state != ProcessState.Finished)
            _handler = handler;
    }

    public void Interrupt() => _handler?.Interrupt();

    private IEnumerator Run(TimeSpan initialDelay)
    {
        yield return platformTimer.CreateDelay(initialDelay);
        yield return procedure();
    }

    private void Restart(Exception exception)
    {
        onFailed(exception);
        Start(_restartDelay);
    }
}
