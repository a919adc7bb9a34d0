using System.Collections;

namespace Common.Core.Common.Api;

/// <summary>The player's clock, which runs with the server's.</summary>
public interface IExternalTimer
{
    DateTime utcNow { get; }

    /// <summary>A process that ends after this time.</summary>
    IEnumerator Delay(float delaySeconds)
    {
        var end = utcNow.AddSeconds(delaySeconds);
        while (utcNow < end)
            yield return null;
    }
}
