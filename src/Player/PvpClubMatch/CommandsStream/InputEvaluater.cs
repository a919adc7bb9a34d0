using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Protocols.Common;
using Quelnum;

namespace Client.PvpClubMatch.CommandsStream.InputSimulators;

/// <summary>A value of a gesture, with the command that it came from.</summary>
internal readonly record struct Sample<TContext>(TContext evaluateContext, InputIndex inputIndex, TransactionId transactionId);

/// <summary>
/// The timeline of one gesture. Its keys stand where the opponent's clock measured them; once the end is known, what has not
/// been played yet is stretched so that it ends when the server says.
/// </summary>
internal sealed class InputEvaluater<TContext>(DateTime startEvaluateTimestamp, int stateId, long initialInputIndex)
    where TContext : IContext<TContext>
{
    private readonly List<Key> _keys = [];
    private ShiftContext? _shiftContext;

    public DateTime startEvaluateTimestamp { get; } = startEvaluateTimestamp;
    public int stateId { get; } = stateId;
    public long initialInputIndex { get; } = initialInputIndex;
    public bool canEvaluate => _keys.Count > 1;
    public bool isFinalKeyAdded { get; private set; }

    /// <summary>In any order. Nothing gets behind the final key.</summary>
    public void AddKey(Sample<TContext> sample, TimeSpan elapsedTime)
    {
        var origin = startEvaluateTimestamp + elapsedTime;
        if (isFinalKeyAdded && origin >= _keys[^1].origin)
            return;
        var index = Insert(sample, origin);
        if (_shiftContext is { } shift && index >= shift.recalculationFromIndex)
            ShiftKey(index, shift.timestampOffsetCoefficient);
    }

    public void AddFinalKey(Sample<TContext> sample, TimeSpan elapsedTime, DateTime finishServerTimestamp, DateTime fixedUtcNow)
    {
        if (isFinalKeyAdded)
            throw new InvalidOperationException("Final key already set");
        var next = Insert(sample, startEvaluateTimestamp + elapsedTime) + 1;
        _keys.RemoveRange(next, _keys.Count - next);
        isFinalKeyAdded = true;
        if (_keys[^1].origin == finishServerTimestamp)
            return;
        ShiftKeysFinishEvaluateTimestamp(fixedUtcNow, finishServerTimestamp);
        _keys[^1] = _keys[^1] with { shifted = finishServerTimestamp };
    }

    public DateTime GetFinalKeyFinishEvaluateTimestamp()
        => isFinalKeyAdded ? _keys[^1].shifted : throw new InvalidOperationException("The final key has not been added yet");

    public bool IsFinished(DateTime timestamp) => isFinalKeyAdded && timestamp >= _keys[^1].shifted;

    /// <summary>None while there is nothing to play yet; beyond the last key its value holds.</summary>
    public Sample<TContext>? Evaluate(DateTime timestamp)
    {
        if (!canEvaluate)
            return null;
        if (IsFinished(timestamp) || timestamp > _keys[^1].shifted)
            return _keys[^1].sample;
        if (timestamp <= _keys[0].shifted)
            return timestamp == _keys[0].shifted ? _keys[0].sample : null;

        var index = _keys.Count - 1;
        while (_keys[index - 1].shifted >= timestamp)
            index--;
        return LerpValue(timestamp, index);
    }

    private Sample<TContext> LerpValue(DateTime timestamp, int index)
    {
        var (previous, current) = (_keys[index - 1], _keys[index]);
        var part = (timestamp - previous.shifted) / (current.shifted - previous.shifted);
        if (part >= 1)
            return current.sample;
        // the end's index outdates the gesture, so it isn't used before the end
        var source = isFinalKeyAdded && index == _keys.Count - 1 ? previous : current;
        return source.sample with
        {
            evaluateContext = previous.sample.evaluateContext.Lerp(current.sample.evaluateContext, (quelnum)(float)part),
        };
    }

    /// <summary>All but the last.</summary>
    private void ShiftKeysFinishEvaluateTimestamp(DateTime now, DateTime finish)
    {
        var reportedFinish = _keys[^1].origin;
        // behind the start, if the server's date was set back since
        if (now >= finish || finish <= startEvaluateTimestamp)
        {
            _keys.RemoveRange(1, Math.Max(0, _keys.Count - 2));
            return;
        }
        if (now >= reportedFinish || reportedFinish == startEvaluateTimestamp)
            return;

        var lastPlayed = Evaluate(now) is { } played ? Insert(played, now) : 0;
        var from = _keys[lastPlayed].origin;
        var coefficient = 1 - (reportedFinish - finish) / (reportedFinish - from);
        _shiftContext = new ShiftContext(coefficient, lastPlayed + 1);
        for (var i = lastPlayed + 1; i < _keys.Count - 1; i++)
            ShiftKey(i, coefficient);
    }

    private int Insert(Sample<TContext> sample, DateTime origin)
    {
        var index = _keys.FindLastIndex(key => key.origin <= origin) + 1;
        _keys.Insert(index, new Key(sample, origin, origin));
        return index;
    }

    private void ShiftKey(int index, double coefficient)
    {
        var (previous, key) = (_keys[index - 1], _keys[index]);
        _keys[index] = key with { shifted = previous.shifted + (key.origin - previous.origin) * coefficient };
    }

    /// <param name="origin">When the opponent was there.</param>
    /// <param name="shifted">When the playback gets there.</param>
    private readonly record struct Key(Sample<TContext> sample, DateTime origin, DateTime shifted);

    private readonly record struct ShiftContext(double timestampOffsetCoefficient, int recalculationFromIndex);
}
