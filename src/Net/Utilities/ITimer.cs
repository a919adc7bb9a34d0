/*
 * Gives the time and waits in the form of enumerators, which the caller has to step.
 */
using System.Collections;

namespace QuarnMobile.Network.Utilities;

public interface ITimer
{
    TimeSpan timestamp { get; }
    IEnumerator WaitWhileWithTimeout(Func<bool> condition, TimeSpan timeout);
    IEnumerator Delay(TimeSpan delay);
}
