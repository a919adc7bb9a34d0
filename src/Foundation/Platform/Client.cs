using QuarnMobile.Events;

namespace QuarnMobile.Platform.Client;

public interface IBundleInfoProvider
{
    string version { get; }
    string identifier { get; }
}

public interface IClipboard
{
    void CopyToClipboard(string text);
}

public interface IPausableApplication
{
    IEventWithException<Action> onPaused { get; }

    /// <summary>Tells how long the pause was.</summary>
    IEventWithException<Action<TimeSpan>> onUnpaused { get; }

    bool paused { get; }
}

public interface IPausableTimer
{
    /// <summary>All finished pauses since the last start or restart.</summary>
    TimeSpan sessionPauseDuration { get; }

    IWaitWhileWithTimeout CreateWaitWhileWithNonPausedTimeout(Func<bool> condition, TimeSpan timeout);
}
