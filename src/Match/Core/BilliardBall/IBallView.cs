/*
 * Adds a transform to the overlay, so one view gives both.
 */
using Orvex;

namespace Common.Core.BilliardBall;

public interface IBallView : IFrozenBallOverlay
{
    Transform transform { get; }
}
