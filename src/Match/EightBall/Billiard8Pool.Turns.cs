/*
 * Runs the match as a chain of coroutines. PlayMatch waits for permission and starts PlayTurns,
 * which repeats PlayTurn until there is a result. A turn prepares the shot, waits while the player
 * aims, and then ends as a timeout or as a shot that the referee judges. ChangeCurrentPlayer hands
 * the turn over when the verdict asks for it; otherwise the same player begins another turn. The
 * control state is changed through ChangeState, so the input and the match state stay in step.
 */
using System.Collections;
using Client.Core.Messages;
using Client.Core.Rules;
using Client.Core.Turn;
using Common.Core.Common.Ui;
using Common.Core.Components.ControlState;
using Common.DataTypes;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.SoundManager;
using Quelnum;

namespace Client.Core;

// the turns, one after another until someone has won
partial class Billiard8Pool
{
    /// <summary>
    /// Measured in real time from the end of the opening message.
    /// </summary>
    private const float LongestMatchSeconds = 60 * 60;
    private const float TimedOutTurnDelay = 0.5f;
    private const int ShownStreak = 2;

    // who learns of the balls they have to pot when their next turn begins
    private readonly bool[] _needShowPlayerBallsTypeMessage = new bool[2];

    /// <summary>
    /// Null until the start is allowed, which is why Forfeit has no effect before that.
    /// </summary>
    private Procedure? _matchCycle;
    private float _startTime;
    /// <summary>
    /// A moment on the frame clock, not a duration. PlayTurn sets it, and controlTimeLeftNorm
    /// counts down to it.
    /// </summary>
    private float _controlTimeout;
    private bool _timelessTurnByCheat;

    /// <summary>Right balls that the local player has potted since the turn came to them.</summary>
    private int _streak;
    /// <summary>
    /// How often the turn has changed hands. IsClearTable relies on its being 0 during the first
    /// player's run.
    /// </summary>
    private int _moveOrder;

    public void EnableTimelessTurnsByCheat(bool enabled) => _timelessTurnByCheat = enabled;

    /// <summary>
    /// Hitting isn't among these, so releasing the cue ends the aiming and stops the timeout from
    /// applying.
    /// </summary>
    private bool isAiming => _billiard.controlStateModel.state is State.Controlling or State.CallingPocket;

    private IEnumerator PlayMatch()
    {
        state = Pool8States.WaitAllowedStartMatchCycle;
        // AllowStartMatchCycle sets this state from outside.
        while (state != Pool8States.StartMatchCycleAllowed)
            yield return null;

        // A procedure of its own, so FinishMatch can stop the turns while this one goes on to end
        // the music.
        _matchCycle = StartProcedure(PlayTurns());
        while (matchResult == null)
            yield return null;
        SoundManagerStaticContainer.instance!.StopMusic();
    }

    private IEnumerator PlayTurns()
    {
        cueBall.billiardBall.drag = _referee.cueBallDrag;
        ChangeState(Pool8States.Changing);
        onChangePlayer?.Invoke(FallReason.None);
        // FinishMatch removes this handler again.
        participants[parameters.playerIndex].reactionToShowEvents.onReactionAdded += _usedReactionIdsSelf.Add;
        AddMove();
        yield return AwaitTurn(FireTurnChanged());

        _startTime = frame.realtimeSinceStartup;
        while (matchResult == null)
        {
            // Checked between turns, so a running turn is never cut short by it. The opponent is
            // then the winner.
            if (frame.realtimeSinceStartup - _startTime > LongestMatchSeconds)
                FinishMatch(parameters.opponentIndex, MatchFinishReason.Default, false);
            else
                yield return PlayTurn();
        }
    }

    private IEnumerator PlayTurn()
    {
        // Comes first, as the listeners, the hints and the judging below use the records of the
        // new shot.
        StartShot();
        var listeners = new TurnListeners(_controllerDecorator, currentParticipant, _billiard, !isLocalPlayerTurn);
        var isTimedOut = false;
        try
        {
            TryAutoChargeUp();
            // Raised before use, so the first attempt has the id 1.
            _billiard.inputAttemptActivationController.ActivateNewAttempt(++startedAttemptId, _billiard.simulator.GetPhysicsHash());
            ChangeState(Pool8States.Control);
            _controlTimeout = frame.time + controlMaxTimeSeconds[currentPlayerIndex];
            _billiard.inputCueAngleController.SetCueAngle((quelnum)180f, true);
            // Applies just after the break and when the cue ball can't be moved. Without an
            // auto-aim the comparison with true gives false.
            _isAutoAimApplied = isTriangleBroken && cueBall.billiardBall.drag == BallDrags.NoDragging
                && _autoAim?.TryApplyAutoAim(currentTarget) == true;
            _fpsMeter.StartMeasuring(frame.targetFrameRate, controlMaxTimeSeconds[currentPlayerIndex]);
            if (isTriangleBroken)
                TryApplyTutorialHint();

            while (isAiming && !isTimedOut)
            {
                yield return null;
                // The cheat moves the deadline ahead on each frame, so it isn't reached.
                if (_timelessTurnByCheat)
                    _controlTimeout = frame.time + controlMaxTimeSeconds[currentPlayerIndex];
                // a shot that was released in time counts, even while the cue is still on its way
                isTimedOut = isAiming && frame.time >= _controlTimeout;
            }
        }
        finally
        {
            // Being in a finally, this also runs when the turn throws or its iterator is disposed
            // halfway, so no listener outlives the turn.
            _fpsMeter.StopMeasuring();
            _billiard.ballsHighlighter.StopHighlightAnimated();
            listeners.Finish();
        }

        // Has to come before the next turn sets a new _controlTimeout, from which the time left is
        // taken.
        RememberAim();
        yield return isTimedOut ? FinishTimedOutTurn() : FinishShot();
    }

    private IEnumerator FinishTimedOutTurn()
    {
        // The referee judges before the cue ball's drag is read, so that the drag fits the
        // verdict.
        var fall = _referee.JudgeTimeOut().fall;
        AddAttempt(fall, MatchFinishReason.None, 0);
        cueBall.billiardBall.drag = _referee.cueBallDrag;
        yield return ChangeCurrentPlayer(fall);
        yield return new WaitSeconds(TimedOutTurnDelay);
    }

    private IEnumerator FinishShot()
    {
        // the cue is on its way to the ball
        while (state == Pool8States.Control)
            yield return null;
        // From here on the cue ball rolls and mustn't be moved by hand; the referee's new rule is
        // set further down.
        cueBall.billiardBall.drag = BallDrags.NoDragging;
        while (_billiard.simulator.isSimulating)
            yield return null;

        // The shooter's own balls that went down: 5 at the start of the turn and 3 now make 2.
        var pottedBallsCount = _ballsLeftAtTurnStart - GetPlayerBallsLeftCount(currentPlayerIndex);
        // Counted before Judge and again below; a higher number means that a human player has come
        // to the 8-ball, and the listeners are told.
        var peopleOnBall8 = CountPeopleOnBall8();
        var verdict = _referee.Judge(_shot, _billiard.calledPocketModel.pocketId);
        if (verdict.group != PlayerBallsTargets.None)
            AnnounceGroups(verdict.group);
        if (verdict.ball8 == Ball8Outcome.PutBack)
            _billiard.PutBackOnTable(balls.First(ball => ball.type == BallType.Ball8).billiardBall, _billiard.tableConfig.resetPoint);
        else if (verdict.ball8 == Ball8Outcome.Loss)
            yield return ShowMessage(new BilliardCoreFallReasonMessage(verdict.announcedFall));

        // Recorded before the match can finish, because FinishMatch copies the moves into the
        // result.
        AddAttempt(verdict.fall, verdict.finishReason, pottedBallsCount);
        // Ends here, since a decided match needs neither the cue ball back nor another turn.
        if (_referee.winnerIndex is { } winner)
        {
            FinishMatch(winner, verdict.finishReason, IsClearTable(winner));
            yield break;
        }

        if (cueBall.billiardBall.pocketed)
            _billiard.PutBackOnTable(cueBall.billiardBall, _billiard.tableConfig.resetPoint);
        cueBall.billiardBall.drag = _referee.cueBallDrag;
        if (CountPeopleOnBall8() > peopleOnBall8)
            onTargetBallsChanged?.Invoke();
        // Comes after a potted cue ball is back on the table, so its place there is what gets
        // compared.
        RefreshTriangle();
        onHitResult?.Invoke();
        while (_effects.IsPlaying())
            yield return null;

        // Keeping the turn costs the player no change of state; a streak of 2 or more is announced
        // before they go on.
        if (verdict.passesTurn)
            yield return ChangeCurrentPlayer(verdict.fall);
        else if (_streak >= ShownStreak)
            yield return AwaitTurn(_billiard.coreMessages.FireMessage(new StreakCoreWarning(_streak)));
    }

    private IEnumerator ChangeCurrentPlayer(FallReason fallReason)
    {
        _streak = 0;
        _moveOrder++;
        // Everything below reads the current player, so the turn must pass first. The move order
        // is raised before AddMove for the same reason.
        _referee.PassTurn();
        _billiard.inputLockerController.EnableHandlers(isLocalPlayerTurn);
        AddMove();
        _controllerDecorator.SetCurrentParticipant(currentParticipant, playerMatchCoreParametersBooster[currentPlayerIndex]);
        var colors = _config.core.pocketsHighlight;
        _billiard.table.pockets.SetPocketHighlightsColorIndex(isLocalPlayerTurn ? colors.localPlayerColor : colors.opponentColor);

        ChangeState(Pool8States.Changing);
        onChangePlayer?.Invoke(fallReason);
        if (fallReason != FallReason.None)
            _billiard.coreMessages.FireMessage(new BilliardCoreFallReasonMessage(fallReason, isLocalPlayerTurn));
        // The latest message fired is the one to wait for, so the one about the ball type takes
        // its place when it is due.
        var lastMessage = FireTurnChanged();
        if (_needShowPlayerBallsTypeMessage[currentPlayerIndex])
        {
            _needShowPlayerBallsTypeMessage[currentPlayerIndex] = false;
            lastMessage = _billiard.coreMessages.FireMessage(new Pool8BallsTypeDefinedCoreMessage(currentTarget));
        }
        yield return AwaitTurn(lastMessage);
    }

    /// <summary>
    /// Until all has been said. A player who already pulls or aims isn't kept waiting: the gesture counts, and the words go meanwhile.
    /// What was held before belongs to the last shot, and a mere click only sends the words off.
    /// </summary>
    private IEnumerator AwaitTurn(IAsyncOperation lastMessage)
    {
        var pointer = engine.pointer;
        // Copied, because it is compared with the presses of later frames.
        var heldBefore = pointer.pressed.ToArray();
        while (!lastMessage.isFinished && !(isLocalPlayerTurn && pointer.pressed.Except(heldBefore).Any(press => !pointer.HasStayed(press))))
            yield return null;
        // Lets the press that began during the message act as a new one once the controls are on.
        if (isLocalPlayerTurn && pointer.pressed.Except(heldBefore).Any())
            pointer.PressAgain();
    }

    private void ChangeState(Pool8States state)
    {
        this.state = state;
        var controls = _billiard.controlStateController;
        // Each state but Control disables the input. Entering Control picks a mode just when the
        // input is disabled, so one that is already active isn't overwritten.
        if (state != Pool8States.Control)
            controls.SetState(State.Disabled);
        else if (_billiard.controlStateModel.state == State.Disabled)
            controls.SetState(EightBallRules.NeedCallPocket(parameters.callingPocketType, currentTarget) ? State.CallingPocket : State.Controlling);
        // Raised last, so listeners find both the match state and the controls up to date.
        onStateChanged?.Invoke();
    }

    private void TryAutoChargeUp()
    {
        var charges = currentParticipant.cueChargesModel;
        // Done before the controls open, and just for a consumable cue that may recharge itself.
        if (charges.IsConsumableCharge() && charges.CanAutoChargeUp())
            currentParticipant.cueChargesChargeUpController.ChargeUp(false);
    }

    private void AnnounceGroups(PlayerBallsTargets group)
    {
        onTargetBallsChanged?.Invoke();
        if (isLocalPlayerTurn)
            _billiard.coreMessages.FireMessage(new Pool8BallsTypeDefinedCoreMessage(group));
        // The other side hears of its balls when its turn comes, in ChangeCurrentPlayer; a bot is
        // left out.
        _needShowPlayerBallsTypeMessage[_referee.otherPlayerIndex] = !aiPlayers.Contains(_referee.otherPlayerIndex);
    }

    /// <summary>
    /// Bots are left out, so their reaching the 8-ball raises no event in FinishShot.
    /// </summary>
    private int CountPeopleOnBall8() =>
        playerBallsTargets.Where((target, index) => target == PlayerBallsTargets.Ball8 && !aiPlayers.Contains(index)).Count();

    private IAsyncOperation FireTurnChanged() => _billiard.coreMessages.FireMessage(
        new BilliardTurnChangedCoreMessage(!isLocalPlayerTurn, CreateCurrentPlayerCoreParametersBoosterInfoWidgetContext()));

    private IEnumerator ShowMessage(BilliardCoreMessage message) => _billiard.coreMessages.FireMessage(message).WaitFinishedProcess();

    private CoreParametersBoosterInfoWidget.Context? CreateCurrentPlayerCoreParametersBoosterInfoWidgetContext()
    {
        // Without a booster the turn message carries no widget context.
        if (!currentParticipant.coreParametersBooster.hasBooster)
            return null;
        var booster = currentParticipant.coreParametersBooster.booster;
        return new CoreParametersBoosterInfoWidget.Context
        {
            boosterIcon = booster.icon,
            buffsContexts =
            [
                .. booster.buffs.Select(buff => new CoreParametersBuffInfoWidget.Context
                {
                    buffIcon = buff.buffIcon,
                    backgroundGradient = buff.backgroundGradient,
                    level = buff.levelIndex,
                }),
            ],
        };
    }
}
