/*
 * Picks a hint from the components and the kind of tutorials the match has, puts it into
 * tutorialsToShow and marks it as shown. MatchStateApplier calls it at the end of ApplyMatchState,
 * when turn, control state, targets and cue ball drag are already the new ones. The two
 * pocket-calling tutorials are decided in the entry method, the soft ones in a helper with its own
 * order of precedence.
 */
using Common.Core.Components.TutorialsToShow;
using Common.Core.Pool8.Api;
using Common.DataTypes;
using State = Common.Core.Components.ControlState.State;

namespace Common.Core.Pool8.Scenarios;

/// <summary>Chooses what a beginner is told as a turn begins: at most one thing, and nothing before the break.</summary>
internal static class TutorialRequests
{
    public static void TryRequestTutorialToShow(IMatchTutorials matchTutorials, ComponentsContainer components)
    {
        if (!components.triangleCollided.isTriangleCollided)
            return;
        // Both calling tutorials wait for this: the opponent calling a pocket does not set them
        // off.
        var isCallingPocket = components.controllingParticipant.isPlayerTurn && components.controlState.state == State.CallingPocket;
        switch (matchTutorials)
        {
            case IClubMatchSoftTutorials soft:
                TryApplyClubMatchSoftTutorialHint(soft, components);
                break;
            case IClubMatchCalling8BallTutorial calling8Ball:
                if (!isCallingPocket || !calling8Ball.isAvailable)
                    break;
                components.tutorialsToShow.SetCalling8BallTutorialToShow(true);
                calling8Ball.SetHintShown();
                break;
            case IClubMatchCallingAllBallsTutorial callingAllBalls:
                if (!isCallingPocket || !callingAllBalls.isAvailable)
                    break;
                components.tutorialsToShow.SetCallingAllBallsTutorialToShow(true);
                callingAllBalls.SetHintShown();
                break;
            default:
                // A new kind of tutorials needs its own case above, or the first turn after the
                // break throws.
                throw new ArgumentOutOfRangeException(nameof(matchTutorials), matchTutorials, null);
        }
    }

    private static void TryApplyClubMatchSoftTutorialHint(IClubMatchSoftTutorials tutorials, ComponentsContainer components)
    {
        var (toShow, target) = (components.tutorialsToShow, components.shooter.ballsTarget.targets);
        // The first branch that fits wins, so the order is the precedence. If the hit hint has not
        // been shown, a player with ball in hand gets that one first and the drag hint on a later
        // turn.
        if (!components.controllingParticipant.isPlayerTurn)
        {
            // The index runs through hintTypeMap; once it reaches the count, the opponent's turns
            // bring no more hints.
            if (tutorials.nextOpponentTurnHint < toShow.hintTypeMap.Count)
                Ask(toShow.hintTypeMap[tutorials.nextOpponentTurnHint], tutorials.SetNextOpponentTurnHintShown);
        }
        else if (!tutorials.hitBallHintShown)
        {
            Ask(TutorialHintType.HitBall, tutorials.SetHitBallHintHintShown);
        }
        else if (components.cueBall.ball!.drag != BallDrags.NoDragging && !tutorials.ballInHandHintShown)
        {
            Ask(TutorialHintType.BallInHand, tutorials.SetBallInHandHintShown);
        }
        else if (target is PlayerBallsTargets.Solids or PlayerBallsTargets.Stripes && !tutorials.targetBallsSelectedHintShown)
        {
            Ask(TutorialHintType.TargetBalls, tutorials.SetTargetBallsSelectedHintShown);
        }
        else if (target == PlayerBallsTargets.Ball8 && !tutorials.balls8TargetHintShown)
        {
            Ask(TutorialHintType.Prize, tutorials.SetBalls8TargetHintShown);
        }

        void Ask(TutorialHintType hint, Action setShown)
        {
            toShow.SetTutorialHintToShow(hint);
            setShown();
        }
    }
}
