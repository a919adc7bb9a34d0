using System.Collections;

namespace QuarnMobile.Platform;

public interface IDelay : IEnumerator
{
    bool finished { get; }
}
