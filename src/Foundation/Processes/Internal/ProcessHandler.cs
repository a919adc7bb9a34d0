/*
 * Gives a caller a live view of one process, and sends an interrupt through the processor so that
 * it can also update its own lists.
 */
using System.Collections;

namespace QuarnMobile.Processes.Internal;

internal sealed class ProcessHandler(Process process, IProcessorForHandler processor) : IProcessHandler
{
    public ProcessState state => process.state;
    public ProcessFinishReason finishReason => process.finishReason;
    public Exception? exception => process.exception;

    public void Interrupt() => processor.InterruptProcess(process);

    public IEnumerable<IEnumerator> GetEnumeratorsStack() => process.enumeratorsStack;
}
