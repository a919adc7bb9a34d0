using System.Collections;
using System.Numerics;
using Common.CancellationToken;
using Common.Core.Components.TutorialsToShow;
using Common.Core.Pool8.UI;
using Common.DataTypes;
using static Common.Core.Pool8.UI.ITutorialHintsView;

namespace Common.Core.Pool8.Scenarios;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>A hint for a beginner. Those about the coming shot stay until they are followed or too late, the others for a while.</summary>
internal sealed class TutorialHintMessagesScenario(ITutorialHintsView view, CoreScenarioContext context)
{
    private readonly ComponentsContainer _components = context.components;

    private BilliardBall cueBall => _components.cueBall.ball!;
    private bool isPlayerAiming => _components.controllingParticipant.isPlayerTurn && _components.isAiming;

    public IEnumerator Process(TutorialHintType hint, ICancellationToken cancellationToken)
    {
        _components.tutorialsToShow.SetTutorialHintToShow(null);
        if (CreateContext(hint) is not { } hintContext)
            yield break;
        view.ShowHint(hintContext);
        if (hint is TutorialHintType.BallInHand or TutorialHintType.HitBall)
        {
            while (isPlayerAiming && !cancellationToken.IsCancellationRequested()
                && !(hint == TutorialHintType.BallInHand && _components.draggingBall.dragging))
                yield return null;
        }
        else
        {
            yield return context.externalTimer.Delay(view.hintShowTime);
        }
        view.HideActiveHint();
    }

    /// <summary>None when the match has gone on while the hint waited behind other messages.</summary>
    private BaseHintContext? CreateContext(TutorialHintType hint) => hint switch
    {
        TutorialHintType.Timer => new TimerHintContext(),
        TutorialHintType.Profile => new ProfileHintContext(),
        TutorialHintType.Prize => new PrizeHintContext(),
        TutorialHintType.MenuButton => new MenuButtonHintContext(),
        TutorialHintType.BallInHand => isPlayerAiming ? new BallInHandHintContext(OnScreen(cueBall)) : null,
        TutorialHintType.HitBall => isPlayerAiming ? new HitBallHintContext(OnScreen(GetTargetBall())) : null,
        TutorialHintType.TargetBalls => _components.localPlayer.ballsTarget.targets is var targets and (PlayerBallsTargets.Solids or PlayerBallsTargets.Stripes)
            ? new TargetBallsHintContext(targets)
            : null,
        _ => throw new ArgumentOutOfRangeException(nameof(hint), hint, null),
    };

    /// <summary>The closest one, but the hint stands above it, and must not cover the cue ball.</summary>
    private BilliardBall GetTargetBall() => _components.balls.balls.Values
        .Where(ball => !ball.pocketed && _components.localPlayer.ballsTarget.IsPlayerTargetBall(ball.targetType))
        .Select(ball => (ball, way: ball.viewTransform.position - cueBall.viewTransform.position))
        .OrderBy(place => place.way.Z < 0).ThenBy(place => place.way.Length())
        .Select(place => place.ball).FirstOrDefault(cueBall);

    private Vector2 OnScreen(BilliardBall ball) => context.stage.billiardCamera.GetScreenPosition(ball.viewTransform.position);
}
