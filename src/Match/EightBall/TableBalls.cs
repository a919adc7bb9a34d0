/*
 * Extension methods that add balls to a table's simulation and reposition them. MoveBall chooses
 * the path by the ball's state: a pocketed one goes through PutBackOnTable, while any other is
 * moved by the simulator directly.
 */
using System.Numerics;
using Common.Core.BilliardBall;
using Common.Core.Configuration;
using Quelnum;

namespace Client.Core;

internal static class TableBalls
{
    public static BilliardBall AddBall(this Billiard billiard, string viewId, Vector2 position, float radius, Quaternion rotation)
    {
        var config = CoreConfigurationStaticContainer.instance.balls;
        // The view id has to be among the configured ball views, since First throws when none
        // matches.
        return billiard.simulator.AddBall(
            position, radius, rotation, viewId, config.ballViews.First(view => view.id == viewId), config.viewPrefab);
    }

    /// <summary>Takes a pocketed ball out of the gutter.</summary>
    public static void PutBackOnTable(this Billiard billiard, BilliardBall ball, Vector2 position)
    {
        // Leaving the gutter comes first: a ball that isn't in it throws before the simulator is
        // touched.
        if (!billiard.table.gutter.TryRemoveBall(ball))
            throw new InvalidOperationException($"Unable to remove ball {ball.viewId} from gutter");
        billiard.simulator.PlacePocketedBallOnTable(ball, (QVector2)position);
    }

    /// <summary>Puts a ball where it is wanted, wherever it is now.</summary>
    public static void MoveBall(this Billiard billiard, BilliardBall ball, Vector2 position)
    {
        // Done ahead of both paths, so the ball is switched on whether it was pocketed or not.
        ball.viewTransform.sceneObject.SetActive(true);
        if (ball.pocketed)
            billiard.PutBackOnTable(ball, position);
        else
            billiard.simulator.TryMoveBall(ball, (QVector2)position);
    }
}
