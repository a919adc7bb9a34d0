/*
 * Reports single drops with their details, and the clearing of the list without any.
 */
namespace Common.Core.Components.FallingBalls;

using BilliardBall = BilliardBall.BilliardBall;

public interface IEvents
{
    /// <summary>Pocket id and ball.</summary>
    event Action<int, BilliardBall>? onBallDropped;
    event Action? onBallsClear;
}
