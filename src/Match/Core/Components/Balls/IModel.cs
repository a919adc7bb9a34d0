using System.Numerics;
using Common.DataTypes;

namespace Common.Core.Components.Balls;

using BilliardBall = BilliardBall.BilliardBall;

public interface IModel
{
    /// <summary>By their ids in the physics.</summary>
    IReadOnlyDictionary<int, BilliardBall> balls { get; }
    int ballsCount { get; }

    /// <summary>The nearest ball on the table, seen from above.</summary>
    BilliardBall? GetClosestBall(Vector3 pointWorldPosition, out float distance);
    BilliardBall? GetClosestBall(Vector3 pointWorldPosition, out float distance, PlayerBallsTargets targetType);
    BilliardBall[] GetBallsByTargetType(PlayerBallsTargets targetType);
    BilliardBall[] GetUnPocketedBallsByTargetType(PlayerBallsTargets targetType);
}
