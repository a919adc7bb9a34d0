/*
 * Offers the frame's clock as the match's timer, with a delay that is polled once per step of the
 * enumerator.
 */
using System.Collections;
using Common.Core.Common.Api;
using Orvex;

namespace Client.Core.Offline;

public sealed class LocalTimer(Frame frame) : IExternalTimer
{
    public DateTime utcNow => frame.utcNow;

    public IEnumerator Delay(float delaySeconds)
    {
        // Runs at the first step, not when Delay is called. A delay of zero or less ends without
        // yielding.
        var end = utcNow.AddSeconds(delaySeconds);
        while (utcNow < end)
            yield return null;
    }
}
