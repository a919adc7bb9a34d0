/*
 * Lets listeners react to ball clicks; the argument is the ball's id.
 */
namespace Common.Core.Components.ClickRegistrator;

public interface IEvents
{
    event Action<int>? onBallClicked;
}
