/*
 * Follows one shot from the start of the turn until the balls have come to rest. StartShot resets
 * the records, the control and simulation callbacks move the shot along, and each simulation
 * result goes into the shot log. When a ball drops it is sorted as right or wrong with the help of
 * the referee, which picks the effect and may raise the streak. FinishShot and AddAttempt read
 * these records afterwards, and RefreshTriangle decides whether the rack counts as broken.
 */
using System.Numerics;
using Billiard.Physics.Results;
using Client.Core.Analytics;
using Client.Core.Shots;
using Common.Core.BilliardBall;
using Common.Core.Components.ControlState;
using Common.Core.Helpers;
using Common.Core.Visualizers.Effects;
using Common.DataTypes;

namespace Client.Core;

// what happens on the table during a shot, and what it means
partial class Billiard8Pool
{
    /// <summary>
    /// Replaced at each StartShot and null before the first one.
    /// </summary>
    private ShotLog _shot = null!;
    private ParticipantMove.PocketedBalls _pocketedBallsOnHit = null!;
    private List<TrickShot> _trickShots = null!;
    private int _localPlayerPottedRightBalls;
    private int _ballsLeftAtTurnStart;

    /// <summary>How many of a participant's balls are still on the table.</summary>
    public int GetPlayerBallsLeftCount(int participantIndex) => _referee.GetBallsLeftCount(participantIndex);

    /// <summary>A participant has potted all balls before the other one had a turn.</summary>
    private bool IsClearTable(int participantIndex) => _moveOrder == 0 && GetPlayerBallsLeftCount(participantIndex) == 0;

    private void StartShot()
    {
        _shot = new ShotLog(cueBall.billiardBall.physBallId);
        _pocketedBallsOnHit = new ParticipantMove.PocketedBalls();
        _trickShots = [];
        _localPlayerPottedRightBalls = 0;
        _ballsLeftAtTurnStart = GetPlayerBallsLeftCount(currentPlayerIndex);
        // A player on Solids with 3 balls left has 4 to go, the 8-ball included. With any other
        // target nothing is added.
        _previousBallCount = _ballsLeftAtTurnStart + (currentTarget is PlayerBallsTargets.Solids or PlayerBallsTargets.Stripes ? 1 : 0);
        // Read now because FinishShot switches dragging off as soon as the balls roll.
        _wasAbleToDragCueBall = cueBall.billiardBall.drag != BallDrags.NoDragging;
        _billiard.calledPocketController.Reset();
        // Marked anew each turn, because the player and their target may have changed.
        foreach (var ball in balls)
            ball.billiardBall.forbiddenForFirstHit = !IsPlayerTargetBall(ball);
        _controllerDecorator.RefreshCueSpecification();
    }

    private void OnControlStateChanged()
    {
        // The cue strikes when the controls enter Hitting; other changes of state don't concern
        // the shot.
        if (_billiard.controlStateModel.state != State.Hitting)
            return;
        _billiard.analyticsActionList.Add(new ShotMatchAction());
        currentParticipant.hitApplierHitController.Hit();
    }

    private void OnSimulationChanged()
    {
        // FinishShot waits for this step out of Control, which tells it that the cue has reached
        // the ball.
        if (_billiard.simulator.isSimulating && state == Pool8States.Control)
            ChangeState(Pool8States.Simulation);
    }

    private void OnSimulationResult(SimulationResult result)
    {
        // Remembered before the result is added, so the effect plays just once, with the result
        // that brings the first touch.
        var hadTouched = _shot.firstTouchedBallId != null;
        _shot.Add(result);
        if (!hadTouched && _shot.firstTouchedBallId is { } firstTouched && !IsPlayerTargetBall(firstTouched))
            _effects.ApplyEffect(EffectKeys.WrongBallCollision, balls[firstTouched].billiardBall.viewTransform.position);
    }

    private void OnBallDropped(int pocketId, BilliardBall billiardBall)
    {
        var ball = balls[billiardBall.physBallId];
        _effects.ApplyEffect(SortPocketedBall(pocketId, ball), _billiard.table.pockets.GetPocketEffectPosition(pocketId));
        // Plays in addition to the effect from SortPocketedBall.
        if (!isTriangleCollided && ball.type == BallType.Ball8)
            _effects.ApplyPocketEffect(EffectKeys.Ball8OnBreak, pocketId);
    }

    /// <summary>Returns the effect that tells the player what the ball means.</summary>
    private string SortPocketedBall(int pocketId, Pool8Ball ball)
    {
        // The cue ball goes into neither list of potted balls.
        if (ball == cueBall)
            return EffectKeys.CueBallPocket;
        var isBall8 = ball.type == BallType.Ball8;
        if (!IsPlayerTargetBall(ball))
        {
            _pocketedBallsOnHit.wrongPocketedBalls.Add(ball.type);
            return isBall8 && isTriangleCollided ? EffectKeys.DeadWrongPocket : EffectKeys.WrongPocket;
        }

        // Judged from the log as it stands when the ball drops, while the shot may still be
        // running.
        var isLegal = _referee.GetFallReason(_shot, _billiard.calledPocketModel.pocketId) == FallReason.None;
        // The pocket matters just for the 8-ball here. If pocket 2 was called and it falls into 4,
        // it counts as wrongly pocketed; with no call, this check lets any pocket pass.
        var isWrongPocket = isBall8 && _billiard.calledPocketModel.pocketId is { } called && called != pocketId;
        (isWrongPocket ? _pocketedBallsOnHit.wrongPocketedBalls : _pocketedBallsOnHit.rightPocketedBalls).Add(ball.type);
        if (isLocalPlayerTurn)
            PraiseLocalPlayer(pocketId, ball, isLegal && !isWrongPocket);
        if (!isBall8)
            return EffectKeys.RightPocket;
        return isLegal && !isWrongPocket ? EffectKeys.WinPocket : EffectKeys.DeadWrongPocket;
    }

    private void PraiseLocalPlayer(int pocketId, Pool8Ball ball, bool isLegal)
    {
        // The shot that breaks the rack yields no trick shots, because isTriangleBroken is set
        // after the balls have stopped.
        var trickShots = isTriangleBroken
            ? TrickShots.Find(_shot, cueBall.billiardBall.physBallId, ball.billiardBall.physBallId,
                _billiard.pocketAdjacentWallsConfigModel.pocketAdjacentWalls[pocketId]).ToArray()
            : [];
        // The key is built from the enum member's name, so renaming a member also changes the
        // effect that is looked up.
        foreach (var trickShot in trickShots)
            _effects.ApplyPocketEffect($"{trickShot}Effect", pocketId);
        // Recorded even when the pot isn't legal; the streak and the praise for potting require a
        // legal one.
        _trickShots.AddRange(trickShots);
        if (!isLegal)
            return;

        _streak++;
        _localPlayerPottedRightBalls++;
        // one praise is enough for the first ball
        if (trickShots.Length == 0 || _localPlayerPottedRightBalls > 1)
            _effects.ApplyPotEffect(_localPlayerPottedRightBalls, pocketId);
    }

    private void RefreshTriangle()
    {
        if (isTriangleBroken)
            return;
        var check = _config.core.rackBrokenCheck;
        // A ball counts when it is pocketed or lies at least the threshold away from its starting
        // place. ballPositions must have the same order as balls, the cue ball included.
        var movedCount = balls.Where((ball, slot) => ball.billiardBall.pocketed
            || Vector3.Distance(ball.billiardBall.viewTransform.position, parameters.ballPositions[slot].ToOrvexPos())
                >= check.breakRackHitMoveMagnitudeThreshold).Count();
        if (movedCount < check.breakRackHitTargetBallsCount)
            return;
        // Stays true for the rest of the match and opens the way for trick shots, hints and
        // auto-aim.
        isTriangleBroken = true;
        onTriangleBroken?.Invoke();
    }
}
