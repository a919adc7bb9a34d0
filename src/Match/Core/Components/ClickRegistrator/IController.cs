/*
 * Entry point for reporting that the ball with this id was clicked.
 */
namespace Common.Core.Components.ClickRegistrator;

public interface IController
{
    void BallClick(int ballId);
}
