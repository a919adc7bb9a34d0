/*
 * Starts each process at once on the driver and keeps it in a list until its finish event removes
 * it and routes its exception. Handlers interrupt one process, InterruptAllProcesses those in the
 * list. Destroy does the same and then blocks further use.
 */
using System.Collections;
using QuarnMobile.Processes.Internal;

namespace QuarnMobile.Processes;

/// <summary>Runs any number of processes side by side.</summary>
public sealed class ParallelProcessor(IProcessorDriver processorDriver, IDefaultExceptionHandler? defaultExceptionHandler)
    : IProcessor, IProcessorForHandler
{
    private readonly List<Process> _processes = [];
    private bool _isDestroyed;

    public IProcessHandler StartProcess(Func<IEnumerator> enumeratorFunc, Action<Exception>? onException = null)
    {
        ThrowIfDestroyed();
        var process = new Process(enumeratorFunc);
        _processes.Add(process);
        // Attached before Execute, because ProcessorDriver takes the first step inside that call
        // and may finish the process there.
        process.onFinished += () =>
        {
            _processes.Remove(process);
            process.RouteException(onException, defaultExceptionHandler);
        };
        processorDriver.Execute(process);
        return new ProcessHandler(process, this);
    }

    public void InterruptAllProcesses()
    {
        ThrowIfDestroyed();
        // Loops over a copy, since a finish handler removes its process from the list.
        foreach (var process in _processes.ToArray())
            process.Interrupt();
    }

    public void Destroy()
    {
        // Must run before the flag is set, or it would throw.
        InterruptAllProcesses();
        _processes.Clear();
        _isDestroyed = true;
    }

    void IProcessorForHandler.InterruptProcess(Process process) => process.Interrupt();

    private void ThrowIfDestroyed()
    {
        if (_isDestroyed)
            throw new Exception("Attempt to use destroyed processor");
    }
}
