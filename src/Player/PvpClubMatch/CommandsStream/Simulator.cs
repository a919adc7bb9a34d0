/*
 * Turns the timelines of a Repository into start, intermediate and end commands on the
 * CommandsQueue. Tick holds one gesture in _current until its final key has been reached, then
 * goes straight on to the next one that has begun. When a new match state is applied, gestures of
 * earlier states are discarded, the one being played included.
 */
using Common.Matchmaking.Protocols.CommandsStream;
using Common.Matchmaking.Protocols.Common;

namespace Client.PvpClubMatch.CommandsStream.InputSimulators;

/// <summary>Plays the opponent's gestures of one kind into the queue, one after another and at the pace at which they were made.</summary>
internal sealed class Simulator<TContext> where TContext : IContext<TContext>
{
    private readonly MatchState.IModel _matchStateModel;
    private readonly CommandsQueue _commandsQueue;
    private InputEvaluater<TContext>? _current;

    public Simulator(MatchState.IModel matchStateModel, MatchState.IEvents matchStateEvents, Repository<TContext> repository,
        CommandsQueue commandsQueue)
    {
        _matchStateModel = matchStateModel;
        _commandsQueue = commandsQueue;
        this.repository = repository;
        matchStateEvents.onMatchSateApplied += OnMatchStateApplied;
    }

    public Repository<TContext> repository { get; }

    public void Tick(DateTime timestamp)
    {
        // Loops because several short gestures may fall due within one tick; it ends when one is
        // unfinished or none is ready.
        while ((_current ?? repository.FindNext(timestamp)) is { } gesture)
        {
            var time = timestamp;
            if (_current == null)
            {
                _current = gesture;
                // A gesture that began at 10.00 and is first seen at 10.03 gets its start, and its
                // first intermediate if unfinished, at 10.00; the next tick samples at its own
                // time.
                time = gesture.startEvaluateTimestamp;
                Play(time, static (value, id) => value.ToStartCommand(id));
            }
            // even one that has only now begun: after a long frame the hit that follows it is due too
            if (!gesture.IsFinished(timestamp))
            {
                Play(time, static (value, id) => value.ToIntermediateCommand(id));
                return;
            }
            // Stamped with the final key's time and not the tick's, so a late tick doesn't delay
            // the end.
            Play(gesture.GetFinalKeyFinishEvaluateTimestamp(), static (value, id) => value.ToEndCommand(id));
            repository.AddApplyFinishedCommand(gesture);
            _current = null;
        }
    }

    private void Play(DateTime timestamp, Func<TContext, TransactionId, BaseCommand> createCommand)
    {
        // Without a value for this time nothing is queued. _current must be set before the call.
        if (_current!.Evaluate(timestamp) is not { } sample)
            return;
        var command = createCommand(sample.evaluateContext, sample.transactionId);
        (command.stateId, command.timestamp, command.inputIndex) = (_current.stateId, timestamp, sample.inputIndex);
        _commandsQueue.Enqueue(command);
    }

    private void OnMatchStateApplied()
    {
        repository.DropStatesBefore(_matchStateModel.stateId);
        // Comparing with null gives false, so nothing happens when no gesture is playing. A
        // discarded gesture gets no end command.
        if (_current?.stateId < _matchStateModel.stateId)
            _current = null;
    }
}
