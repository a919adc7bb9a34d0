using System.Collections;
using QuarnMobile.Network.Utilities;

namespace Common.Network.Utilities;

public sealed class NetworkTimer(QuarnMobile.Platform.ITimer platformTimer) : ITimer
{
    private readonly QuarnMobile.Platform.ITimer _platformTimer = platformTimer;

    public TimeSpan timestamp => _platformTimer.timestamp;

    public IEnumerator WaitWhileWithTimeout(Func<bool> condition, TimeSpan timeout) =>
        _platformTimer.CreateWaitWhileWithTimeout(condition, timeout);

    public IEnumerator Delay(TimeSpan delay) => _platformTimer.CreateDelay(delay);
}
