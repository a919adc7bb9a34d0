using System.Collections;

namespace QuarnMobile.Processes;

public interface IProcessor
{
    IProcessHandler StartProcess(Func<IEnumerator> enumeratorFunc, Action<Exception>? onException = null);
}
