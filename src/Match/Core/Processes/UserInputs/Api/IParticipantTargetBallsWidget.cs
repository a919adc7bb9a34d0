using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Common.Core.Processes.UserInputs.Api;

/// <summary>The row of balls that a participant still has to pot.</summary>
public interface IParticipantTargetBallsWidget
{
    /// <summary>In the order of the row.</summary>
    IReadOnlyList<SimpleAnimationController> GetIndicatorHideAnimationControllers();
    void UpdateBallsIndicator(IReadOnlyList<Sprite> ballIcons);
}
