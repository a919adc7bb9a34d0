/*
 * Collects what is told about the match: each participant's moves for the results, and a queue of
 * analytics events. AddMove opens a move when a turn begins, RememberAim takes down the aim when
 * it ends, and AddAttempt writes the attempt to both places. CreateResult turns a participant and
 * their moves into the final record when the match finishes.
 */
using Client.Core.Analytics;
using Common.Core.Pool8Match.Participant;
using Common.DataTypes;

namespace Client.Core;

// what is told about the match afterwards
partial class Billiard8Pool
{
    // the shortest spin that counts as one, squared
    private const float LeastSpin = 9.9999994e-11f;

    /// <summary>
    /// By participant index, like participants.
    /// </summary>
    private readonly ParticipantMovesHistory[] _participantsMoves = [new(), new()];
    private readonly Queue<IAnalyticEvent> _analyticEvents = [];
    private readonly List<string> _usedReactionIdsSelf = [];
    private bool _wasAbleToDragCueBall;
    private bool _isAutoAimApplied;

    /// <summary>With the 8-ball, which comes after the shooter's own.</summary>
    private int _previousBallCount;
    private float _forceNorm;
    private bool _hadSpin;
    private float _turnTimeLeft;

    /// <summary>
    /// Must run before the first attempt of a turn, since AddAttempt writes to the last move in the
    /// list. The order is 0 for the opening turn and grows by one with each change of player.
    /// </summary>
    private void AddMove() => _participantsMoves[currentPlayerIndex].moves.Add(new ParticipantMove { order = _moveOrder });

    private void RememberAim()
    {
        _forceNorm = (float)_billiard.cuePullModel.forceNorm;
        var spin = (System.Numerics.Vector2)(_billiard.spinPositionModel.spinPosition * _billiard.cueDeckModel.maxSpin);
        _hadSpin = spin.LengthSquared() >= LeastSpin;
        // Held at 0, so a timed-out turn counts as its full length and no longer. With 30 seconds
        // allowed and 12 left, AddAttempt reports a duration of 18.
        _turnTimeLeft = MathF.Max(_controlTimeout - frame.time, 0);
    }

    private void AddAttempt(FallReason fallReason, MatchFinishReason finishReason, int pottedBallsCount)
    {
        var cue = currentParticipant.cuesDeckModel.context.cue;
        // The history keeps these very objects, so StartShot has to create new ones for the next
        // shot; clearing them would wipe the recorded attempt.
        _participantsMoves[currentPlayerIndex].moves[^1].attempts.Add(new ParticipantMove.Attempt
        {
            cueKey = fallReason == FallReason.TimeOut ? "" : cue.cueKey,
            pocketedBalls = _pocketedBallsOnHit,
            fall = fallReason,
            trickShots = _trickShots,
        });

        var charges = currentParticipant.cueChargesModel;
        var assistant = currentParticipant.assistantModel;
        // Waits in the queue until ConsumeStepAnalytics takes it. The level index counts from 0,
        // so index 4 is reported as level 5.
        _analyticEvents.Enqueue(new MatchAttemptAnalyticsEvent
        {
            localPlayer = isLocalPlayerTurn,
            attemptDurationSeconds = controlMaxTimeSeconds[currentPlayerIndex] - _turnTimeLeft,
            actionList = _billiard.analyticsActionList.Consume(),
            cueKey = cue.cueKey,
            cueLevel = cue.progression.levelIndex + 1,
            isCueChargeConsumable = charges.IsConsumableCharge(),
            cueCharges = charges.IsConsumableCharge() ? charges.GetCurrentChargesCount() : 0,
            wasAbleToDragCueBall = _wasAbleToDragCueBall,
            fallReason = fallReason,
            previousBallCount = _previousBallCount,
            pottedBallsCount = pottedBallsCount,
            controllerForceNorm = _forceNorm,
            hadSpin = _hadSpin,
            assistantKey = assistant is { isAssistantInDeck: true, isEnoughCharge: true } ? assistant.assistantKey : "",
            trickShots = [.. _trickShots],
            matchFinishReason = finishReason,
            usedReactionIdsSelf = string.Join(',', _usedReactionIdsSelf),
            controlPhaseFps = _fpsMeter.statistics,
            autoAimApplied = _isAutoAimApplied,
        });
        // Emptied after each attempt, so an event names just the reactions used since the one
        // before.
        _usedReactionIdsSelf.Clear();
    }

    private Pool8MatchResults.Participant CreateResult(Participant participant, ParticipantMovesHistory history) => new()
    {
        historyTriggerActions = [.. participant.historyActionsRepositoryModel.actions],
        moves = history.moves,
        resultState = new Pool8MatchResults.Participant.ResultState
        {
            softCurrency = new() { amount = participant.softCurrencyModel.amount },
            hardCurrency = new(),
            cueCharge = CreateCueCharge(participant),
        },
    };

    private static Pool8MatchResults.Participant.BaseCueCharge CreateCueCharge(Participant participant)
    {
        var key = participant.cuesDeckModel.context.cue.cueKey;
        var charges = participant.cueChargesModel;
        // Just a consumable cue has a number of charges left to report; otherwise the key is
        // enough.
        return charges.IsConsumableCharge()
            ? new Pool8MatchResults.Participant.ConsumableCueCharge
            {
                key = key,
                isAutoChargeUp = charges.IsAutoChargeUp(),
                leftChargesCount = charges.GetCurrentChargesCount(),
            }
            : new Pool8MatchResults.Participant.UnlimitedCueCharge { key = key };
    }
}
