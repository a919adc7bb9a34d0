/*
 * Shows the balls a player still has to pot as a row of indicators. Each update compares the new
 * icons with those shown and animates only the places that change.
 */
using Common.Core.Hud;
using Common.Core.Processes.UserInputs.Api;
using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Common.Core.Pool8.UI;

public sealed class ParticipantTargetBallsWidget(bool isMirrored) : KelvoBehavior, IParticipantTargetBallsWidget
{
    private BallIndicator[] _ballIndicators;

    /// <summary>Balls that were shown before glide to their places, others fade in.</summary>
    public void UpdateBallsIndicator(IReadOnlyList<Sprite> ballIcons)
    {
        // Looked up for all icons before the loop, because Show overwrites the indicators. If A,
        // B, C becomes B, C, the result is 1, 2: both glide one place and the third indicator goes
        // off. A new icon gives -1.
        var lastPlaces = ballIcons.Select(icon => Array.FindIndex(_ballIndicators, indicator => indicator.Shows(icon))).ToArray();
        for (var i = 0; i < _ballIndicators.Length; i++)
        {
            var indicator = _ballIndicators[i];
            indicator.sceneObject.SetActive(i < ballIcons.Count);
            // A ball that keeps its place isn't touched, so it doesn't animate again. Icons beyond
            // the last indicator are ignored.
            if (i >= ballIcons.Count || lastPlaces[i] == i)
                continue;
            indicator.Show(ballIcons[i]);
            if (lastPlaces[i] < 0)
                indicator.Appear();
            else
                indicator.MoveFrom(HudParts.GetTrayPlace(lastPlaces[i], isMirrored) - HudParts.GetTrayPlace(i, isMirrored));
        }
    }

    public IReadOnlyList<SimpleAnimationController> GetIndicatorHideAnimationControllers()
        => Array.ConvertAll(_ballIndicators, static indicator => indicator.hideAnimation);

    protected override Node Build() => HudParts.Tray(isMirrored, out _ballIndicators);
}
