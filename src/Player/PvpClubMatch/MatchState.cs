/*
 * Buffers match states and results pushed by the server and hands them out when the caller's clock
 * reaches their timestamps. SetNewState and SetStateResult fill the buffers, the two TryConsume
 * methods empty them. Consuming a state moves stateId on and raises onMatchSateApplied, upon which
 * gestures of older states are dropped.
 */
using System.Diagnostics.CodeAnalysis;
using Client.Player;
using Common.Matchmaking.Protocols.GameState;
using GameStateContext = Common.Matchmaking.Protocols.ClientInitializer.GameStateContext;

namespace Client.PvpClubMatch.MatchState;

public interface IModel
{
    bool gameBegun { get; }

    /// <summary>Of the state that was consumed last.</summary>
    int stateId { get; }
    /// <summary>
    /// True as soon as something is buffered, even if its time has not come yet.
    /// </summary>
    bool hasReceivedMatchStateResults { get; }
    bool hasReceivedMatchStates { get; }
}

public interface IController
{
    bool TryConsumeMatchStateResult(int stateId, DateTime utcNow, [NotNullWhen(true)] out ReceivedMatchStateResult? result);

    /// <summary>In the order of their arrival.</summary>
    bool TryConsumeNewMatchState(DateTime utcNow, [NotNullWhen(true)] out NewMatchState? newMatchState);
}

public interface IEvents
{
    event Action? onMatchSateApplied;
}

public sealed record ReceivedMatchState(DateTime timestamp, NewMatchState newMatchState);

public sealed record ReceivedMatchStateResult(DateTime timestamp, MatchStateResult matchStateResult);

/// <summary>Keeps the server's states and results until their time has come.</summary>
public sealed class Component(PlayerContext context, GameStateContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly Queue<ReceivedMatchState> _receivedNewMatchStates = [];
    /// <summary>
    /// By state id; a second result for the same state replaces the first.
    /// </summary>
    private readonly Dictionary<int, ReceivedMatchStateResult> _receivedMatchStateResults = [];

    public event Action? onMatchSateApplied;

    public IModel model => this;
    public IController controller => this;
    public IEvents events => this;

    public bool gameBegun { get; private set; } = state.gameBegun;
    public int stateId { get; private set; } = state.newMatchState.id;
    public bool hasReceivedMatchStateResults => _receivedMatchStateResults.Count > 0;
    public bool hasReceivedMatchStates => _receivedNewMatchStates.Count > 0;

    public bool TryConsumeMatchStateResult(int stateId, DateTime utcNow, [NotNullWhen(true)] out ReceivedMatchStateResult? result)
    {
        result = null;
        // The parameter hides the property here. A missing result compares as null and gives
        // false; one that isn't due stays stored, and one due exactly at utcNow is handed out.
        return _receivedMatchStateResults.GetValueOrDefault(stateId)?.timestamp <= utcNow
            && _receivedMatchStateResults.Remove(stateId, out result);
    }

    public bool TryConsumeNewMatchState(DateTime utcNow, [NotNullWhen(true)] out NewMatchState? newMatchState)
    {
        newMatchState = null;
        // Looks at the head alone, so a state that isn't due holds back those behind it, whatever
        // their timestamps.
        if (!_receivedNewMatchStates.TryPeek(out var next) || next.timestamp > utcNow)
            return false;
        newMatchState = _receivedNewMatchStates.Dequeue().newMatchState;
        // nobody would ask for a result that was left behind, and the match would wait for it for ever
        _receivedMatchStateResults.Remove(stateId);
        // Set after the old id was used for the removal above and before the event, because
        // Simulator reads stateId in its handler.
        stateId = newMatchState.id;
        onMatchSateApplied?.Invoke();
        return true;
    }

    public void SetStateResult(DateTime timestamp, MatchStateResult matchMatchState)
    {
        // With stateId 4, a result for 3 is ignored, while those for 4 and 5 are kept; a result
        // may thus arrive before its state is consumed.
        if (matchMatchState.stateId >= stateId)
            _receivedMatchStateResults[matchMatchState.stateId] = new ReceivedMatchStateResult(timestamp, matchMatchState);
    }

    public void SetNewState(DateTime timestamp, NewMatchState newMatchState)
        => _receivedNewMatchStates.Enqueue(new ReceivedMatchState(timestamp, newMatchState));

    /// <summary>
    /// Takes effect at once, without waiting for a timestamp, and is not reset.
    /// </summary>
    public void SetGameBegun() => gameBegun = true;
}
