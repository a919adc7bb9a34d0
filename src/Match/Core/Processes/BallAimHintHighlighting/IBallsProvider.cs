/*
 * Contract for choosing the balls that the hint lights up.
 */
namespace Common.Core.Processes.BallAimHintHighlighting;

using BilliardBall = BilliardBall.BilliardBall;

public interface IBallsProvider
{
    List<BilliardBall> GetBallsToHighlight();
}
