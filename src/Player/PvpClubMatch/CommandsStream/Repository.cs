/*
 * Keeps the timelines of gestures from their start until they are played out or their match state
 * is outdated. A sample joins the open timeline with its initial index, waits in
 * _receivedBeforeStart while there is none, or is logged and dropped once that index is in
 * _finished. Simulator picks timelines with FindNext and gives them back through
 * AddApplyFinishedCommand. No two open timelines share an initial index, since Open refuses the
 * second.
 */
using Common.Core.Pool8;
using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Protocols.CommandsStream;
using Common.Matchmaking.Protocols.Common;

namespace Client.PvpClubMatch.CommandsStream.InputSimulators;

/// <summary>Sorts the commands of one kind of gesture into timelines, by their initial input index.</summary>
internal sealed class Repository<TContext>() where TContext : IContext<TContext>
{
    private readonly List<InputEvaluater<TContext>> _inputEvaluaters = [];
    /// <summary>
    /// Keyed by initial index, in order of arrival; AddStartResult empties an entry when the start
    /// turns up.
    /// </summary>
    private readonly Dictionary<long, List<(Sample<TContext> sample, TimeSpan elapsedTime)>> _receivedBeforeStart = [];
    private readonly HashSet<long> _finished = [];

    /// <summary>With a gesture that is under way.</summary>
    public Repository(DateTime finishEvaluateTimestamp, int stateId, InputIndex inputIndex, TransactionId transactionId,
        TContext startContext, TContext currentServerContext) : this()
        => Open(finishEvaluateTimestamp, stateId, new(startContext, inputIndex, transactionId))
            .AddKey(new(currentServerContext, inputIndex, transactionId), TimeSpan.Zero);

    public void AddStartResult(BaseCommand command, TContext value)
    {
        // The start needs a stateId, as a null one throws here. The timeline must be open before
        // the early samples can be moved into it.
        var timeline = Open(command.timestamp, command.stateId!.Value, ToSample(command, value));
        if (!_receivedBeforeStart.Remove(timeline.initialInputIndex, out var early))
            return;
        foreach (var (sample, elapsedTime) in early)
            timeline.AddKey(sample, elapsedTime);
    }

    public void AddIntermediateResult(BaseCommand command, TimeSpan elapsedTime, TContext value)
    {
        var (initialIndex, sample) = (command.inputIndex.initialIndex, ToSample(command, value));
        if (_finished.Contains(initialIndex))
        {
            PvpLogger.Log($"TContext Simulator Drop IntermediateCommand {initialIndex}|{command.inputIndex.index} "
                + $"timestamp={command.timestamp} (tics={command.timestamp.Ticks})");
        }
        else if (Find(initialIndex) is { } timeline)
        {
            timeline.AddKey(sample, elapsedTime);
        }
        else if (!_receivedBeforeStart.TryAdd(initialIndex, [(sample, elapsedTime)]))
        {
            // TryAdd failed because the first early sample has already made the list, so this one
            // joins it.
            _receivedBeforeStart[initialIndex].Add((sample, elapsedTime));
        }
    }

    /// <summary>An end opens an initial index of its own, so its gesture is the last one before it, if that is still open.</summary>
    public void AddEndResult(BaseCommand command, TimeSpan elapsedTime, TContext value, DateTime fixedUtcNow)
    {
        // The list is in order of opening. With 3 and 5 open, an end whose initial index is 6
        // finds 5; if 5 has its final key already or belongs to another state, the end is ignored
        // and 3 is not tried.
        var timeline = _inputEvaluaters.FindLast(open => open.initialInputIndex < command.inputIndex.initialIndex);
        if (timeline is { isFinalKeyAdded: false } && timeline.stateId == command.stateId)
            timeline.AddFinalKey(ToSample(command, value), elapsedTime, command.timestamp, fixedUtcNow);
    }

    /// <summary>The earliest one that has begun, once it has more than its start.</summary>
    public InputEvaluater<TContext>? FindNext(DateTime timestamp)
    {
        InputEvaluater<TContext>? next = null;
        // On equal start times the timeline opened first wins, because a later one must start
        // strictly earlier to replace it.
        foreach (var timeline in _inputEvaluaters)
            if (timeline.startEvaluateTimestamp <= timestamp && !(next?.startEvaluateTimestamp <= timeline.startEvaluateTimestamp))
                next = timeline;
        // If the earliest has just its start, the answer is null even when a later one could play,
        // so gestures don't overtake each other.
        return next is { canEvaluate: true } ? next : null;
    }

    public void AddApplyFinishedCommand(InputEvaluater<TContext> timeline)
    {
        _inputEvaluaters.Remove(timeline);
        // Remembering the index keeps late samples from piling up in _receivedBeforeStart as if
        // their start were still to come.
        _finished.Add(timeline.initialInputIndex);
    }

    /// <summary>
    /// FindAll makes a list of its own, so removing from _inputEvaluaters during the loop is
    /// possible. Timelines of stateId itself stay.
    /// </summary>
    public void DropStatesBefore(int stateId) => _inputEvaluaters.FindAll(open => open.stateId < stateId).ForEach(AddApplyFinishedCommand);

    private InputEvaluater<TContext> Open(DateTime timestamp, int stateId, Sample<TContext> start)
    {
        if (Find(start.inputIndex.initialIndex) != null)
            throw new ArgumentException($"The gesture {start.inputIndex.initialIndex} has started already");
        var timeline = new InputEvaluater<TContext>(timestamp, stateId, start.inputIndex.initialIndex);
        // Inserted first, so another key at zero elapsed time lands behind it and the start
        // remains the first key.
        timeline.AddKey(start, TimeSpan.Zero);
        _inputEvaluaters.Add(timeline);
        return timeline;
    }

    private InputEvaluater<TContext>? Find(long initialIndex) => _inputEvaluaters.Find(open => open.initialInputIndex == initialIndex);

    private static Sample<TContext> ToSample(BaseCommand command, TContext value) => new(value, command.inputIndex, command.transactionId);
}
