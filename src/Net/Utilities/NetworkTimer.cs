/*
 * Forwards each call to the platform's timer, so that network code can depend on its own interface
 * alone.
 */
using System.Collections;
using QuarnMobile.Network.Utilities;

namespace Common.Network.Utilities;

/// <summary>
/// The platform's type is written in full because it shares its name with the interface implemented
/// here.
/// </summary>
public sealed class NetworkTimer(QuarnMobile.Platform.ITimer platformTimer) : ITimer
{
    public TimeSpan timestamp => platformTimer.timestamp;

    public IEnumerator WaitWhileWithTimeout(Func<bool> condition, TimeSpan timeout) =>
        platformTimer.CreateWaitWhileWithTimeout(condition, timeout);

    public IEnumerator Delay(TimeSpan delay) => platformTimer.CreateDelay(delay);
}
