using System.Collections;

namespace QuarnMobile.Processes;

public interface IProcessorDriver
{
    int activeEnumeratorsCount { get; }

    void Execute(IEnumerator enumerator);
}
