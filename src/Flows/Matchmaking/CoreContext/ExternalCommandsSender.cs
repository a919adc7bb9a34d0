/*
 * Routes the match's commands to the controllers of the server connection. Gestures such as
 * pulling, rotating, dragging and spinning take an index from a holder of their own, which lets
 * their numbering advance independently; single actions such as a hit go without one. Requests
 * that need an answer go through SendCommandAsync or Forfeit. Every public method first checks the
 * connection, and once it is lost turns into a no-op or, for Forfeit, an immediate refusal.
 */
using System.Collections;
using Client.PvpClubMatch;
using Common.Core.Pool8.Api;
using Common.Matchmaking.Protocols.CueCharge;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Exceptions;

namespace Client.Scenarios.Matchmaking.CoreContext;

/// <summary>Sends the local player's commands to the match server, each gesture with its numbers.</summary>
public sealed class ExternalCommandsSender(Match match) : IExternalCommandsSender
{
    /// <summary>
    /// Read anew at each use, since the connection can drop while a request is under way.
    /// </summary>
    private bool isConnected => !match.connectionMonitorModel.isDisconnected;

    /// <summary>
    /// The final flag matters only for cue pulls and rotations, whose last value has the same
    /// command type as the samples before it. Drags and spin moves are closed by an end command of
    /// their own.
    /// </summary>
    public void SendCommand(BaseCommand command, bool final)
    {
        // Leaving before the switch means that a dropped command takes no index from its holder.
        if (!isConnected)
            return;
        var input = match.coreInput;
        var (pulls, drags) = (match.cuePullInputIndexHolderController, match.ballDragInputIndexHolderController);
        var (rotations, spins) = (match.rotateCueInputIndexHolderController, match.spinPositionInputIndexHolderController);
        switch (command)
        {
            case StartCuePullValueCommand start:
                input.StartCuePull(start.cuePull, start.forceNorm, pulls.NextInitial());
                break;
            // A pull that starts, sends two samples and is then released calls NextInitial, Next,
            // Next, NextInitial. Rotations follow the same pattern.
            case SetCuePullValueCommand pull:
                input.SetCuePullValue(
                    pull.cuePull, pull.forceNorm, pull.elapsedTimeSinceStartCuePull, final ? pulls.NextInitial() : pulls.Next(), final);
                break;
            case DragBallStartCommand start:
                input.BallDragStart(start.ballId, start.startPosition, drags.NextInitial());
                break;
            case DragBallCommand drag:
                input.BallDragShiftPosition(drag.ballId, drag.newPosition, drag.elapsedTimeSinceStartDrag, drags.Next());
                break;
            // The end takes NextInitial, as the start does, and so matches what the final flag
            // selects for pulls and rotations.
            case DragBallEndCommand end:
                input.BallDragEnd(end.ballId, end.newPosition, end.elapsedTimeSinceStartDrag, drags.NextInitial());
                break;
            case StartRotateCueCommand start:
                input.StartCueRotation(start.angle, rotations.NextInitial());
                break;
            case RotateCueCommand turn:
                input.SetCueRotation(turn.angle, turn.elapsedTimeSinceStartRotate, final ? rotations.NextInitial() : rotations.Next(), final);
                break;
            case StartMoveSpinPositionCommand start:
                input.StartMoveSpinPosition(start.position, spins.NextInitial());
                break;
            case MoveSpinPositionCommand move:
                input.MoveSpinPosition(move.position, move.elapsedTimeSinceStartMove, spins.Next());
                break;
            case EndMoveSpinPositionCommand end:
                input.EndMoveSpinPosition(end.position, end.elapsedTimeSinceStartMove, spins.NextInitial());
                break;
            case CallPocketCommand call:
                input.CallPocket(call.pocketId);
                break;
            case HitCommand:
                input.Hit();
                break;
            case BallAimClickCommand click:
                input.BallAimClick(click.ballId);
                break;
            case ShowReactionCommand reaction:
                match.reactions.ShowReaction(reaction.participantIndex, reaction.reactionKey);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(command), command, null);
        }
    }

    /// <summary>
    /// This is an iterator, so nothing is sent until the caller begins to enumerate it, and an
    /// unsupported command throws then and not at the call.
    /// </summary>
    public IEnumerator SendCommandAsync(BaseCommand command)
    {
        if (!isConnected)
            yield break;
        var request = command switch
        {
            RechargeCueCommand => match.cueCharge.Refill(),
            SetAutoChargeEnabledCommand autoCharge => match.cueCharge.SetAutoChargeEnabled(autoCharge.value),
            _ => throw new ArgumentOutOfRangeException(nameof(command), command, null),
        };
        // The wait itself does not throw on failure, so the outcome is examined afterwards. Two
        // failures are swallowed because what was asked for already holds: the cue is full, or
        // auto recharge is already set as wanted. Others are rethrown while the connection lasts.
        yield return request.WaitFinishedProcess();
        // a request that the end of the match has cut off is no failure either
        if (request.isFailed && isConnected
            && request.exception is not (CueChargeAlreadyFullSoftProtocolException or AutoRechargeAlreadyInTargetStateSoftProtocolException))
            request.exception!.Rethrow();
    }

    /// <summary>
    /// The caller gets an operation in either case and can wait on it without checking the
    /// connection first.
    /// </summary>
    public IAsyncOperation<bool> Forfeit()
    {
        if (isConnected)
            return match.forfeit.Forfeit();
        // Completed before it is returned, so a wait on it ends with false and not with an
        // exception.
        var refused = new AsyncOperation<bool>();
        refused.SetResult(false);
        return refused;
    }

    /// <summary>
    /// The state id tells the server side which attempt ran out of time; without a connection the
    /// notice is dropped.
    /// </summary>
    public void SetTimeoutReached(int stateId)
    {
        if (isConnected)
            match.attemptEnding.SetTimeoutReached(stateId);
    }

    public void SetAttemptWatched(int stateId)
    {
        if (isConnected)
            match.attemptEnding.SetAttemptWatched(stateId);
    }
}
