/*
 * Shows hints at the start of a turn, according to the tutorial that the match parameters carry.
 * PlayTurn calls TryApplyTutorialHint once the rack is broken; it raises an event for the hint and
 * then tells the tutorial that it was shown. ShowSoftHint picks at most one hint a turn.
 */
using Client.Core.ClubMatchTutorials;
using Common.Core.Components.ControlState;
using Common.DataTypes;

namespace Client.Core;

// hints in a player's first matches
partial class Billiard8Pool
{
    /// <summary>
    /// Shown in this order over several opponent turns. The tutorial holds the next index, and at 3
    /// the list is used up.
    /// </summary>
    private static readonly TutorialHintType[] _opponentTurnHints =
        [TutorialHintType.Timer, TutorialHintType.Profile, TutorialHintType.MenuButton];

    private void TryApplyTutorialHint()
    {
        // Depends on the control state that ChangeState sets on entering Control, so hints have to
        // be tried after that.
        var isCallingPocket = isLocalPlayerTurn && _billiard.controlStateModel.state == State.CallingPocket;
        switch (parameters.clubMatchTutorials)
        {
            case null:
                break;
            case IClubMatchSoftTutorials soft:
                ShowSoftHint(soft);
                break;
            case IClubMatchCalling8BallTutorial calling8Ball:
                if (!isCallingPocket || !calling8Ball.isAvailable)
                    break;
                onCalling8BallPocketTutorialShow?.Invoke();
                calling8Ball.SetHintShown();
                break;
            case IClubMatchCallingAllBallsTutorial callingAllBalls:
                if (!isCallingPocket || !callingAllBalls.isAvailable)
                    break;
                onCallingAllBallsPocketTutorialShow?.Invoke();
                callingAllBalls.SetHintShown();
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(parameters.clubMatchTutorials), parameters.clubMatchTutorials, null);
        }
    }

    private void ShowSoftHint(IClubMatchSoftTutorials tutorials)
    {
        // The order of the branches is their priority: with the cue ball in hand and the 8-ball as
        // target, BallInHand goes first and Prize waits for a later turn.
        if (!isLocalPlayerTurn)
        {
            if (tutorials.nextOpponentTurnHint < _opponentTurnHints.Length)
                Show(_opponentTurnHints[tutorials.nextOpponentTurnHint], tutorials.SetNextOpponentTurnHintShown);
        }
        else if (_wasAbleToDragCueBall && !tutorials.ballInHandHintShown)
        {
            Show(TutorialHintType.BallInHand, tutorials.SetBallInHandHintShown);
        }
        else if (currentTarget == PlayerBallsTargets.Ball8 && !tutorials.balls8TargetHintShown)
        {
            Show(TutorialHintType.Prize, tutorials.SetBalls8TargetHintShown);
        }
        else if (currentTarget is PlayerBallsTargets.Solids or PlayerBallsTargets.Stripes && !tutorials.targetBallsSelectedHintShown)
        {
            Show(TutorialHintType.TargetBalls, tutorials.SetTargetBallsSelectedHintShown);
        }
    }

    private void Show(TutorialHintType hint, Action setShown)
    {
        onCoreTutorialHintShow?.Invoke(hint);
        setShown();
    }
}
