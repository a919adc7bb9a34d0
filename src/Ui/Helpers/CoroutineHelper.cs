using System.Collections;
using Common.CancellationToken;
using Orvex;

namespace Common.Helpers;

public static class CoroutineHelper
{
    /// <summary>Waits by the wall clock, which neither the time scale nor a pause holds up.</summary>
    public static IEnumerator WaitForSeconds(float seconds, ICancellationToken cancellationToken)
    {
        var frame = Engine.current.frame;
        var end = frame.utcNow.AddSeconds(seconds);
        while (frame.utcNow < end && !cancellationToken.IsCancellationRequested())
            yield return null;
    }
}
