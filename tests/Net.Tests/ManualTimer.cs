/*
 * Gives tests a timer whose time changes only through Advance. Delays and waits made by it keep no
 * time of their own but compare their end with the timer's timestamp whenever they are asked.
 */
using QuarnMobile.Platform;

namespace Net.Tests;

/// <summary>A clock that stands still until it is moved.</summary>
public sealed class ManualTimer : ITimer
{
    public TimeSpan timestamp { get; private set; }
    public TimeSpan sessionTime => timestamp;

    public void Advance(double seconds) => timestamp += TimeSpan.FromSeconds(seconds);

    /// <summary>
    /// A delay is a wait whose condition always holds, so only time can end it.
    /// </summary>
    public IDelay CreateDelay(TimeSpan duration) => new Wait(this, () => true, duration);

    public IWaitWhileWithTimeout CreateWaitWhileWithTimeout(Func<bool> condition, TimeSpan timeout) => new Wait(this, condition, timeout);

    private sealed class Wait(ManualTimer timer, Func<bool> condition, TimeSpan duration) : IDelay, IWaitWhileWithTimeout
    {
        /// <summary>
        /// Fixed at creation: a wait of 3 seconds made at 2 ends at 5, and is over when the timer
        /// stands at exactly 5.
        /// </summary>
        private readonly TimeSpan _end = timer.timestamp + duration;

        /// <summary>
        /// The condition is asked anew on each read, so a wait can end early without the timer
        /// moving.
        /// </summary>
        public bool done => !condition() || timeout;
        public bool timeout => timer.timestamp >= _end;
        public bool finished => timeout;
        public object? Current => null;

        public bool MoveNext() => !done;

        public void Reset() => throw new NotSupportedException();
    }
}
