using System.Collections;
using QuarnMobile.Processes;

namespace Client.Core;

/// <summary>The place of a message on the screen: one process at a time.</summary>
public sealed class ProcessSlot(IProcessor processor)
{
    private IProcessHandler? _lastRunProcessHandler;

    public bool isActive => _lastRunProcessHandler is { state: not ProcessState.Finished };

    public void Start(IEnumerator process) => _lastRunProcessHandler = processor.StartProcess(() => process);

    public void Interrupt()
    {
        if (isActive)
            _lastRunProcessHandler!.Interrupt();
    }
}
