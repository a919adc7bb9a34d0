using System.Collections;

namespace QuarnMobile.Platform;

/// <summary>The application's clock.</summary>
public interface ITimer
{
    /// <summary>Never decreases, and goes on over a restart.</summary>
    TimeSpan timestamp { get; }

    /// <summary>The time since the last start or restart.</summary>
    TimeSpan sessionTime { get; }

    IDelay CreateDelay(TimeSpan duration);
    IWaitWhileWithTimeout CreateWaitWhileWithTimeout(Func<bool> condition, TimeSpan timeout);
}

public interface IDelay : IEnumerator
{
    bool finished { get; }
}

public interface IWaitWhileWithTimeout : IEnumerator
{
    bool done { get; }
    bool timeout { get; }
}
