using System.Diagnostics.CodeAnalysis;
using Client.PvpClubMatch;
using Common.Core.Pool8.Api;

namespace Client.Scenarios.Matchmaking.CoreContext;

using MatchState = Common.Core.Pool8.Api.MatchState;

/// <summary>What the match client knows of the server, as the match asks for it.</summary>
public sealed class ExternalModel(Match match) : IExternalModel, IExternalCommandsTimer, IExternalMatchStateModel,
    IExternalMatchStateController, IExternalOpponentConnectionStateModel, IExternalOpponentConnectionStateEvents
{
    private readonly Match _match = match;

    public event Action? onStateChanged
    {
        add => _match.opponentParticipantConnectionState.events.onStateChanged += value;
        remove => _match.opponentParticipantConnectionState.events.onStateChanged -= value;
    }

    public bool active => !_match.connectionMonitorModel.isDisconnected;
    public bool isConnected => _match.opponentParticipantConnectionState.model.isConnected;
    public DateTime fixedUtcNow => _match.commandsTimer.fixedUtcNow;
    public int stateId => _match.matchState.model.stateId;
    public bool hasReceivedMatchStateResults => _match.matchState.model.hasReceivedMatchStateResults;
    public bool hasReceivedMatchStates => _match.matchState.model.hasReceivedMatchStates;

    public void SetLag(bool lagEnabled) => _match.commandsTimer.SetLag(lagEnabled);

    public bool TryConsumeMatchStateResult(int stateId, DateTime utcNow, [NotNullWhen(true)] out MatchStateResult? matchStateResult)
    {
        matchStateResult = _match.matchState.controller.TryConsumeMatchStateResult(stateId, utcNow, out var received)
            ? MatchStateFactory.Get(received.matchStateResult)
            : null;
        return matchStateResult != null;
    }

    public bool TryConsumeNewMatchState(DateTime utcNow, [NotNullWhen(true)] out MatchState? matchState)
    {
        matchState = _match.matchState.controller.TryConsumeNewMatchState(utcNow, out var received) ? MatchStateFactory.Get(received) : null;
        return matchState != null;
    }
}
