/*
 * Reads the engine's real time and makes waits from it that a process can step through. A wait
 * holds a function for the time, not a value, so each check sees the current moment.
 */
using System.Collections;
using Orvex;
using QuarnMobile.Platform;

namespace QuarnMobile.PlatformOrvex;

/// <summary>The engine's real time in whole milliseconds. It runs on through a pause.</summary>
public sealed class Timer(Frame frame) : ITimer
{
    private readonly Frame _frame = frame;
    private readonly TimeSpan _initTime = GetApplicationTime(frame);

    public TimeSpan timestamp => GetApplicationTime(_frame);
    public TimeSpan sessionTime => timestamp - _initTime;

    /// <summary>
    /// The condition is constantly true, so only the time ends this wait.
    /// </summary>
    public IDelay CreateDelay(TimeSpan duration) => new WaitWhileWithTimeout(() => timestamp, () => true, duration);

    public IWaitWhileWithTimeout CreateWaitWhileWithTimeout(Func<bool> condition, TimeSpan timeout) =>
        new WaitWhileWithTimeout(() => timestamp, condition, timeout);

    /// <summary>
    /// Rounded, not cut: 1234.6 ms gives 1235 ms.
    /// </summary>
    private static TimeSpan GetApplicationTime(Frame frame) => TimeSpan.FromMilliseconds((long)double.Round(frame.realTime.TotalMilliseconds));
}

/// <summary>Its time runs from its creation, not from its first step.</summary>
internal sealed class WaitWhileWithTimeout(Func<TimeSpan> now, Func<bool> condition, TimeSpan duration) : IWaitWhileWithTimeout, IDelay
{
    /// <summary>
    /// Fixed once here; with a duration of zero the wait has timed out at its first check.
    /// </summary>
    private readonly TimeSpan _timeoutFromNow = now() + duration;

    public bool done => !condition() || timeout;
    public bool timeout => now() >= _timeoutFromNow;

    bool IDelay.finished => timeout;
    object? IEnumerator.Current => null;

    bool IEnumerator.MoveNext() => !done;

    void IEnumerator.Reset() => throw new NotImplementedException();
}
