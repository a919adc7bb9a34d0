/*
 * Builds the ball and the two hand pictures, opened and closed, and fills the fields through which
 * BallMovingHand switches them.
 */
using System.Numerics;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.BilliardBall;

using Visualizers;

public sealed partial class BallMovingHand
{
    protected override Node Build() =>
        Box(
            New(out _ballView),
            new Node("Opened hand").With<HandPicture>().As(out _openedHand),
            new Node("Closed hand").With<HandPicture>(hand => hand.transform.localScale = new Vector3(0.88f)).As(out _closedHand));
}
