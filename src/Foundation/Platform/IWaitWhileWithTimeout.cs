using System.Collections;

namespace QuarnMobile.Platform;

public interface IWaitWhileWithTimeout : IEnumerator
{
    bool done { get; }
    bool timeout { get; }
}
