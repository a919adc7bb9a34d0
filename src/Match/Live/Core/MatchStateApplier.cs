/*
 * Writes what the server sends into the table's shared components, from which views and input
 * handlers work. Both state methods hand over the turn in PassControls first and set the cue next,
 * because the cue's setup asks whose turn it is. ApplyMatchState then puts balls back and compares
 * the physics before it works out which balls may be hit first. ApplyMatchStateResult deals apart
 * from that with fouls, a winner or a streak.
 */
using Common.Core.Components.SelectedCue;
using Common.Core.Components.WinnerToShow;
using Common.Core.Pool8.Api;
using Common.DataTypes;
using State = Common.Core.Components.ControlState.State;

namespace Common.Core.Pool8.Scenarios;

/// <summary>Makes the table follow the server's states and results. It leaves requests for messages, and shows nothing itself.</summary>
public sealed class MatchStateApplier(CoreScenarioContext context)
{
    private const int ShortestShownStreak = 2;

    private readonly ComponentsContainer _components = context.components;

    private bool isPlayerTurn => _components.controllingParticipant.isPlayerTurn;

    /// <summary>The one with which the match was joined; nobody may play before the match has begun.</summary>
    public void ApplyInitialState(MatchState state)
    {
        // With id 0 the turn, the called pocket and the input lock are still set, but the control
        // state stays as it was.
        PassControls(state, state.id != 0);
        SetCue(state);
        UpdateForbiddenFoFirstHitBalls(state);
    }

    public void ApplyMatchState(MatchState newMatchState)
    {
        _components.inputsCapture.ForceResetInput();
        // after the opponent's time-out nothing else would tell the views that one turn has ended and another begins
        _components.controlState.SetState(State.Disabled);
        // Has to come before PassControls, which overwrites the old index. With two players a
        // changed index means that the other one plays now, so the negated old turn is the new
        // one: if the local player was playing, false is queued.
        if (newMatchState.controllingParticipantIndex != _components.controllingParticipant.controllingIndex)
            _components.playerTurnToShow.Enqueue(!isPlayerTurn);
        PassControls(newMatchState, true);
        SetCue(newMatchState);
        if (isPlayerTurn)
            RefreshCueCharge(newMatchState);
        PlaceBalls(newMatchState);
        // only now, or an 8-ball that was put back would be missing in its tray
        SetTargets(newMatchState);
        // Compared after PlaceBalls, as the hash has to cover the balls that were just put back or
        // moved.
        CheckPhysics(newMatchState);
        UpdateForbiddenFoFirstHitBalls(newMatchState);
        if (context.matchContext.matchTutorials is { } tutorials)
            TutorialRequests.TryRequestTutorialToShow(tutorials, _components);
    }

    public void ApplyMatchStateResult(MatchStateResult stateResult)
    {
        // FallReason.None is passed as null. The second value is the negated current turn while
        // the match goes on, and null once there is a winner.
        _components.fallReasonToShow.Set(
            stateResult.fallReason == FallReason.None ? null : stateResult.fallReason, stateResult.winner == null ? !isPlayerTurn : null);
        if (stateResult.winner is { } winner)
        {
            _components.controlState.SetState(State.Disabled);
            // Reasons are cast by number, so both enums must give a reason the same value; an
            // undefined one throws, with the controls already disabled. The opponent counts as
            // gone if there was no foul and the 8-ball is still on the table, because then neither
            // explains the win.
            _components.winnerToShow.Set(new WinnerContext
            {
                isWinner = winner.winnerIndex == _components.localPlayer.index,
                reason = Enum.IsDefined(winner.reason)
                    ? (WinnerContext.Reason)winner.reason
                    : throw new ArgumentOutOfRangeException(nameof(stateResult), winner.reason, null),
                hasOpponentLeft = stateResult.fallReason == FallReason.None
                    && _components.balls.GetUnPocketedBallsByTargetType(PlayerBallsTargets.Ball8).Length > 0,
            });
        }
        else if (isPlayerTurn && stateResult.streaksCount >= ShortestShownStreak)
        {
            _components.streakToShow.Set(stateResult.streaksCount);
        }
    }

    /// <summary>
    /// The control state comes last, because its listeners, such as Controls, read the controlling
    /// participant at that moment and would otherwise judge by the old turn.
    /// </summary>
    private void PassControls(MatchState state, bool hasBegun)
    {
        var isLocalTurn = state.controllingParticipantIndex == _components.localPlayer.index;
        _components.triangleCollided.Set(state.triangleCollided);
        context.externalCommandsTimer.SetLag(!isLocalTurn);
        _components.controllingParticipant.Set(state.controllingParticipantIndex, state.timeoutUtc);
        if (state.calledPocket is { } pocketId)
            _components.calledPocket.Set(pocketId);
        else
            _components.calledPocket.Reset();
        _components.inputLocker.EnableHandlers(isLocalTurn);
        if (hasBegun)
            _components.controlState.SetState(state.needCallingPocket ? State.CallingPocket : State.Controlling);
    }

    private void SetTargets(MatchState state)
    {
        var target = state.playersBallsTargets[_components.localPlayer.index];
        // Needs the old target, so it stands before the loop that overwrites it. A change from
        // None to Solids raises a message; Solids to Solids does not, nor does Solids to Ball8.
        if (target != _components.localPlayer.ballsTarget.targets && target is PlayerBallsTargets.Solids or PlayerBallsTargets.Stripes)
            _components.ballTargetsToShow.Set(target == PlayerBallsTargets.Solids ? MessageBallsTargets.Solids : MessageBallsTargets.Stripes);
        foreach (var participant in _components.participants)
            participant.ballsTarget.Set(state.playersBallsTargets[participant.index]);
    }

    private void SetCue(MatchState state)
    {
        var cue = _components.cueDeck;
        // The deck goes first, since the pull takes maxForce and maxRawForce from it. With
        // forceNorm 0.5 it gets half of each.
        cue.ChangeCueDeck(GenerateControllerCuesDeckContext(state));
        _components.cuePull.Set((float)state.cuePullValue, state.forceNorm, cue.maxForce * state.forceNorm, cue.maxRawForce * state.forceNorm);
        _components.cueAngle.SetAngle(state.cueAngleDegrees);
        _components.autoChangeCueAngle.StopAngleAutoChanging();
        _components.spinPosition.Set(state.spinPosition);
        _components.cueBall.ball!.drag = state.cueBallDrag;
        _components.draggingBall.StopDragBall();
        _components.ballDragHighlightingToShow.SetDirty();
        PvpLogger.Log($"newMatchState.cueBallDrag: {state.cueBallDrag}");
    }

    private DeckContext GenerateControllerCuesDeckContext(MatchState state)
    {
        // The cue's figures come from the server's state, its looks and control scale from the
        // shooter's config. The prediction config depends on the turn, so PassControls must have
        // run: on the opponent's turn the locked one is used.
        var config = context.GetCueConfig(_components.shooter);
        return new DeckContext
        {
            cue = new DeckContext.Cue
            {
                cueRawForce = (float)state.cueRawForce,
                cueLevelSpecification = new()
                {
                    force = (float)state.cueForce,
                    spin = (float)state.cueSpin,
                    accuracy = (float)state.accuracy,
                    bounce = (float)state.bounce,
                },
                predict = new()
                {
                    accuracyPredictCoefficient = (float)state.accuracyPredictCoefficient,
                    bouncePredictCoefficient = (float)state.bouncePredictCoefficient,
                },
                forceControlScale = config.forceControlScale,
                predictConfig = isPlayerTurn ? config.predictConfig : context.cuesConfig.lockedPredictConfig,
                cuePrefab = config.viewConfig.cueCorePrefab,
                cuePreviewPrefab = config.viewConfig.cuePreviewPrefab,
            },
        };
    }

    private void RefreshCueCharge(MatchState state)
    {
        // A refill is both announced and applied to the local charge; without one the charge is
        // left alone, and only whether it is empty is passed on.
        if (state.isCueAutoRefilled)
        {
            _components.cueChargeUpToShow.Set(true);
            _components.cueCharge.ChargeUp();
        }
        else
        {
            _components.cueOutOfChargeToShow.SetOutOfCharge(!_components.cueCharge.hasCharge);
        }
    }

    private void PlaceBalls(MatchState state)
    {
        if (state.ballPositionOverrides == null)
            return;
        foreach (var (ballId, position) in state.ballPositionOverrides)
        {
            var ball = _components.balls.balls[ballId];
            if (ball.pocketed)
                context.simulator.PlacePocketedBallOnTable(ball, position);
            else
                context.simulator.TryMoveBall(ball, position);
            // A ball put back may still be listed as falling, so its entry goes whichever way it
            // was placed.
            _components.fallingBalls.TryRemove(ballId);
        }
    }

    private void CheckPhysics(MatchState state)
    {
        // With equal hashes the local simulation stands. Otherwise the mismatch is logged and
        // reported, and the server's physics state is loaded over the local one.
        if (context.simulator.GetPhysicsHash() == state.physicsHash)
            return;
        PvpLogger.Error("Invalid  physics hash. Forced state load");
        context.externalAnalytics.SendAction(new InvalidPhysicsHashAction());
        context.simulator.LoadState(state.physicsState);
    }

    private void UpdateForbiddenFoFirstHitBalls(MatchState state)
    {
        // Goes by the player whose turn it is, not the local one. With None just the 8-ball is
        // forbidden; with Solids, stripes and the 8-ball are; with Ball8, solids and stripes are.
        var target = state.playersBallsTargets[state.controllingParticipantIndex];
        foreach (var ball in _components.balls.balls.Values)
            ball.forbiddenForFirstHit = target == PlayerBallsTargets.None ? ball.targetType == PlayerBallsTargets.Ball8 : ball.targetType != target;
    }
}
