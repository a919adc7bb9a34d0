using System.Numerics;
using Common.DataTypes;
using Orvex;
using static Common.Core.Pool8.UI.ITutorialHintsView;

namespace Common.Core.Pool8.UI;

public sealed partial class TutorialHints : KelvoBehavior, ITutorialHintsView
{
    private SceneObject _timerHint;
    private SceneObject _ballInHandHint;
    private SceneObject _ballHitHint;
    private SceneObject _solidGroupSelectedHint;
    private SceneObject _stripesGroupSelectedHint;
    private SceneObject _profileHint;
    private SceneObject _prizeHint;
    private SceneObject _menuButtonHint;
    private SceneObject? _activeHint;

    public float hintShowTime => 4;

    public void Prepare()
    {
        _activeHint = null;
        foreach (var hint in transform.children)
            hint.sceneObject.SetActive(false);
    }

    public void ShowHint(BaseHintContext context)
    {
        HideActiveHint();
        _activeHint = context switch
        {
            TimerHintContext => _timerHint,
            HitBallHintContext hitBall => Place(_ballHitHint, hitBall.targetScreenPosition),
            BallInHandHintContext ballInHand => Place(_ballInHandHint, ballInHand.targetScreenPosition),
            TargetBallsHintContext { targets: PlayerBallsTargets.Solids } => _solidGroupSelectedHint,
            TargetBallsHintContext { targets: PlayerBallsTargets.Stripes } => _stripesGroupSelectedHint,
            ProfileHintContext => _profileHint,
            PrizeHintContext => _prizeHint,
            MenuButtonHintContext => _menuButtonHint,
            _ => throw new ArgumentOutOfRangeException(nameof(context), context, null),
        };
        _activeHint.SetActive(true);
    }

    public void HideActiveHint()
    {
        _activeHint?.SetActive(false);
        _activeHint = null;
    }

    private static SceneObject Place(SceneObject hint, Vector2 screenPosition)
    {
        hint.transform.position = new Vector3(screenPosition, 0);
        return hint;
    }
}
