using System.Collections;

namespace QuarnMobile.Processes.Internal;

internal sealed class ProcessHandler(Process process, IProcessorForHandler processor) : IProcessHandler
{
    private readonly Process _process = process;
    private readonly IProcessorForHandler _processor = processor;

    public ProcessState state => _process.state;
    public ProcessFinishReason finishReason => _process.finishReason;
    public Exception? exception => _process.exception;

    public void Interrupt() => _processor.InterruptProcess(_process);

    public IEnumerable<IEnumerator> GetEnumeratorsStack() => _process.enumeratorsStack;
}
