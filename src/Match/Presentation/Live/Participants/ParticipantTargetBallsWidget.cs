using Common.Core.Hud;
using Common.Core.Processes.UserInputs.Api;
using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Common.Core.Pool8.UI;

public sealed class ParticipantTargetBallsWidget(bool isMirrored) : KelvoBehavior, IParticipantTargetBallsWidget
{
    private BallIndicator[] _ballIndicators;

    public void UpdateBallsIndicator(IReadOnlyList<Sprite> ballIcons)
    {
        for (var i = 0; i < _ballIndicators.Length; i++)
        {
            if (i < ballIcons.Count)
                _ballIndicators[i].Show(ballIcons[i]);
            else
                _ballIndicators[i].sceneObject.SetActive(false);
        }
    }

    public IReadOnlyList<SimpleAnimationController> GetIndicatorHideAnimationControllers()
        => Array.ConvertAll(_ballIndicators, static indicator => indicator.hideAnimation);

    protected override Node Build() => HudParts.Tray(isMirrored, out _ballIndicators);
}
