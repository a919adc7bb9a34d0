/*
 * Adapts one live match object to the several interfaces through which the match core reads server
 * state, time and the opponent's connection. It keeps no state of its own: properties read through
 * to the match on each access, and received states and results are converted by MatchStateFactory
 * on their way out.
 */
using System.Diagnostics.CodeAnalysis;
using Client.PvpClubMatch;
using Common.Core.Pool8.Api;

namespace Client.Scenarios.Matchmaking.CoreContext;

using MatchState = Common.Core.Pool8.Api.MatchState;

/// <summary>What the match client knows of the server, as the match asks for it.</summary>
public sealed class ExternalModel(Match match) : IExternalModel, IExternalCommandsTimer, IExternalMatchStateModel,
    IExternalMatchStateController, IExternalOpponentConnectionStateModel, IExternalOpponentConnectionStateEvents
{
    public event Action? onStateChanged
    {
        // Handlers are attached directly to the underlying event, so they stay there until
        // removed, even if this adapter is dropped.
        add => match.opponentParticipantConnectionState.events.onStateChanged += value;
        remove => match.opponentParticipantConnectionState.events.onStateChanged -= value;
    }

    /// <summary>
    /// This is the local client's own link to the server; isConnected below is the opponent's.
    /// </summary>
    public bool active => !match.connectionMonitorModel.isDisconnected;
    public bool isConnected => match.opponentParticipantConnectionState.model.isConnected;
    public DateTime fixedUtcNow => match.commandsTimer.fixedUtcNow;
    public int stateId => match.matchState.model.stateId;
    public bool hasReceivedMatchStateResults => match.matchState.model.hasReceivedMatchStateResults;
    public bool hasReceivedMatchStates => match.matchState.model.hasReceivedMatchStates;

    public void SetLag(bool lagEnabled) => match.commandsTimer.SetLag(lagEnabled);

    public bool TryConsumeMatchStateResult(int stateId, DateTime utcNow, [NotNullWhen(true)] out MatchStateResult? matchStateResult)
    {
        // The received object is a wrapper, and only the result inside it is converted. Null
        // stands for nothing received, which keeps the return value and the out parameter in step
        // as the attribute promises.
        matchStateResult = match.matchState.controller.TryConsumeMatchStateResult(stateId, utcNow, out var received)
            ? MatchStateFactory.Get(received.matchStateResult)
            : null;
        return matchStateResult != null;
    }

    public bool TryConsumeNewMatchState(DateTime utcNow, [NotNullWhen(true)] out MatchState? matchState)
    {
        matchState = match.matchState.controller.TryConsumeNewMatchState(utcNow, out var received) ? MatchStateFactory.Get(received) : null;
        return matchState != null;
    }
}
