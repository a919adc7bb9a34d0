/*
 * Builds a ball for tests around a fresh scene object that serves as its view, with the given id
 * as its physics id.
 */
using System.Numerics;
using Common.Core.Helpers;
using Common.DataTypes;
using Orvex;

namespace Common.Core;

internal static class TestBall
{
    /// <summary>Needs a running engine, as its view is an object of the scene.</summary>
    public static BilliardBall.BilliardBall Create(int id, float x = 0, float y = 0,
        PlayerBallsTargets target = PlayerBallsTargets.Solids, BallDrags drag = BallDrags.NoDragging)
    {
        var view = new SceneObject($"ball {id}").transform;
        // x and y are table coordinates, so they are converted before the view takes them.
        view.position = new Vector2(x, y).ToOrvexPos();
        return new BilliardBall.BilliardBall
        {
            physBallId = id, viewTransform = view, radius = BilliardHelpers.BallRadius, targetType = target, drag = drag,
        };
    }
}
