using System.Numerics;
using Common.Core.Components.Balls;
using Common.DataTypes;

namespace Common.Core.Processes.UserInputs.BallDrag;

using BilliardBall = BilliardBall.BilliardBall;

public static class BallsModelExtensions
{
    /// <summary>The nearest ball that may be moved, if it is near enough to be grabbed.</summary>
    public static BilliardBall? GetDraggableBall(this IModel ballsModel, Vector3 point, float dragControlRadius, bool allBallDraggable)
    {
        var nearest = ballsModel.balls.Values
            .Where(ball => !ball.pocketed && (allBallDraggable || ball.drag != BallDrags.NoDragging))
            .MinBy(GetDistance);
        return nearest != null && GetDistance(nearest) < dragControlRadius ? nearest : null;

        float GetDistance(BilliardBall ball) => ((ball.viewTransform.position - point) with { Y = 0 }).Length();
    }
}
