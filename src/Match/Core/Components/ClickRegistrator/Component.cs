/*
 * Turns a ball click into an event at once, without checking or storing the id.
 */
namespace Common.Core.Components.ClickRegistrator;

public sealed class Component : IController, IEvents
{
    public event Action<int>? onBallClicked;

    public void BallClick(int ballId) => onBallClicked?.Invoke(ballId);
}
