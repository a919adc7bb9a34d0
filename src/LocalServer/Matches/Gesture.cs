using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Protocols.CommandsStream;
using Common.Matchmaking.Protocols.Common;

namespace LocalServer.Matches;

internal interface IGesture
{
    /// <summary>For a new state, in which the clients have forgotten any open gesture.</summary>
    void Reset();

    /// <summary>Ends an open gesture where it stands, in its seat's place.</summary>
    void BreakOff();
}

/// <summary>
/// One kind of a seat's gestures: a reliable start, unreliable samples and a reliable end. They are checked, so that the
/// other client can play them back, and relayed to it.
/// </summary>
internal abstract class Gesture<T>(Seat seat) : IGesture where T : struct
{
    private static readonly TimeSpan _longest = TimeSpan.FromMinutes(10);

    /// <summary>Of the seat's last start or end.</summary>
    private InputIndex _lastReliableIndex;

    /// <summary>The newest that was relayed.</summary>
    public InputIndex lastIndex { get; private set; }
    public T value { get; protected set; }

    protected virtual T initialValue => default;
    protected LiveMatch match => seat.match;
    protected Open? open { get; private set; }

    public void Reset() => (value, open) = (initialValue, null);

    public void Start(int stateId, T start, InputIndex index)
    {
        if (!Counts(stateId, start) || index.initialIndex <= _lastReliableIndex.initialIndex)
            return;
        // a gesture that was given up without an end would hold up the playback of this one
        Close(index, value);
        (value, _lastReliableIndex) = (Begin(start), index);
        var command = CreateStart(value, match.NextTransaction());
        open = new Open(value, Relay(command, index), command.transactionId) { index = index };
    }

    /// <summary>A sample may overtake its start; the other client keeps it until then.</summary>
    public void Move(int stateId, T sample, TimeSpan elapsed, InputIndex index)
    {
        if (!Counts(stateId, sample) || index.initialIndex < _lastReliableIndex.initialIndex)
            return;
        if (open != null && index.IsContinuation(open.index))
            (value, open.index, open.elapsed) = (Apply(sample), index, Limit(elapsed));
        Relay(CreateSample(sample, Limit(elapsed), match.NextTransaction()), index);
    }

    public void End(int stateId, T end, TimeSpan elapsed, InputIndex index)
    {
        if (open == null || !Counts(stateId, end) || index.initialIndex <= _lastReliableIndex.initialIndex)
            return;
        (open.elapsed, _lastReliableIndex) = (Limit(elapsed), index);
        Close(index, end);
    }

    public void BreakOff() => Close(lastIndex.NextInitialIndex(), value);

    protected abstract bool IsValid(T value);

    /// <summary>What a gesture that is said to start there starts with.</summary>
    protected virtual T Begin(T start) => start;

    /// <summary>What becomes of the next value on the table.</summary>
    protected virtual T Apply(T next) => next;

    protected abstract BaseReliableCommand CreateStart(T value, TransactionId transaction);

    protected abstract BaseUnreliableCommand CreateSample(T value, TimeSpan elapsed, TransactionId transaction);

    protected abstract BaseReliableCommand CreateEnd(T value, TimeSpan elapsed, TransactionId transaction);

    /// <summary>A client's clock may be set in the middle of a gesture, which is no reason to drop it.</summary>
    private static TimeSpan Limit(TimeSpan elapsed) => new(Math.Clamp(elapsed.Ticks, 0, _longest.Ticks));

    private bool Counts(int stateId, T value) => match.IsAiming(seat, stateId) && IsValid(value);

    /// <summary>Not too soon after the start: the playback needs a frame for each, and the shot mustn't overtake them.</summary>
    private void Close(InputIndex index, T end)
    {
        if (open == null)
            return;
        value = Apply(end);
        Relay(CreateEnd(value, open.elapsed, match.NextTransaction()), index, open.stamp + match.timings.shortestGesture);
        open = null;
    }

    private TimeSpan Relay(BaseCommand command, InputIndex index, TimeSpan earliest = default)
    {
        if (index.IsNewerThan(lastIndex))
            lastIndex = index;
        command.inputIndex = index;
        return match.Relay(seat.other, command, earliest);
    }

    protected sealed record Open(T start, TimeSpan stamp, TransactionId transaction)
    {
        /// <summary>Of its newest sample.</summary>
        public InputIndex index { get; set; }
        public TimeSpan elapsed { get; set; }
    }
}
