using System.Collections;
using Client.Core.Hud;
using Common.Core.Pool8.UI;
using Orvex;
using static Common.Core.Pool8.UI.ITutorialHintsView;
using static Orvex.Nodes;

namespace Client.Core.Tutorials;

/// <summary>Explains one thing on the screen at a time in a player's first matches.</summary>
public sealed class CorePool8TutorialHints : KelvoBehavior
{
    private Billiard8Pool _billiard8Pool = null!;
    private TutorialHints _view;
    private Procedure? _hintShowProcess;

    protected override Node Build() => New(out _view);

    protected override void OnStarted()
    {
        _billiard8Pool = Billiard8Pool.instance;
        _view.Prepare();
        _billiard8Pool.onCoreTutorialHintShow += Show;
    }

    protected override void OnDisabled()
    {
        if (Billiard8Pool.instance == null || _billiard8Pool == null)
            return;
        _billiard8Pool.onCoreTutorialHintShow -= Show;
        Billiard.instance.draggingBallEvents.onDragBall -= HideBallInHandHint;
    }

    private void Show(TutorialHintType type)
    {
        _hintShowProcess?.Stop();
        Billiard.instance.draggingBallEvents.onDragBall -= HideBallInHandHint;
        _view.ShowHint(type switch
        {
            TutorialHintType.Timer => new TimerHintContext(),
            TutorialHintType.BallInHand => new BallInHandHintContext(CueBallOnScreen.position),
            TutorialHintType.TargetBalls => new TargetBallsHintContext(_billiard8Pool.playerBallsTargets[_billiard8Pool.playerParticipantIndex]),
            TutorialHintType.Profile => new ProfileHintContext(),
            TutorialHintType.Prize => new PrizeHintContext(),
            TutorialHintType.MenuButton => new MenuButtonHintContext(),
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
        });
        if (type == TutorialHintType.BallInHand)
            Billiard.instance.draggingBallEvents.onDragBall += HideBallInHandHint;
        _hintShowProcess = StartProcedure(HideLater());
    }

    private IEnumerator HideLater()
    {
        yield return new WaitRealSeconds(_view.hintShowTime);
        _view.HideActiveHint();
    }

    private void HideBallInHandHint()
    {
        Billiard.instance.draggingBallEvents.onDragBall -= HideBallInHandHint;
        _hintShowProcess?.Stop();
        _view.HideActiveHint();
    }
}
