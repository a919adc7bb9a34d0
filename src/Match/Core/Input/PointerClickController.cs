/*
 * Forwards a click on a ball, given by its id, to the click registrator.
 */
using Common.Core.Components.ClickRegistrator;

namespace Common.Core.Input;

public sealed class PointerClickController(IController clickRegistratorController) : IPointerClickInputController
{
    public void BallAimClick(int ballId) => clickRegistratorController.BallClick(ballId);
}
