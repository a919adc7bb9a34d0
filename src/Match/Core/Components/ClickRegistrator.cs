/*
 * Relays a ball click to whoever subscribed, passing the ball id straight through; nothing is
 * stored, so late subscribers miss earlier clicks.
 */
namespace Common.Core.Components.ClickRegistrator;

public interface IController
{
    void BallClick(int ballId);
}

public interface IEvents
{
    event Action<int>? onBallClicked;
}

public sealed class Component : IController, IEvents
{
    public event Action<int>? onBallClicked;

    public void BallClick(int ballId) => onBallClicked?.Invoke(ballId);
}
