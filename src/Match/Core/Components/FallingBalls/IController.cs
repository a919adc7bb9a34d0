/*
 * Adds, announces and removes falling balls, addressed by list index or by physics ball id.
 */
using System.Numerics;
using Quelnum;

namespace Common.Core.Components.FallingBalls;

using BilliardBall = BilliardBall.BilliardBall;

public interface IController
{
    void AddFallingBall(BilliardBall billiardBall, int pocketId, Vector3 pocketPhysicsPosition, float pocketPhysicsRadius,
        QVector2 ballPosition, QVector2 ballLinearVelocity, QVector3 ballAngularVelocity);
    void Clear();
    /// <summary>
    /// Shifts the indexes of later entries down by one.
    /// </summary>
    void RemoveAt(int index);

    /// <summary>Announces the drop; the entry stays.</summary>
    void BallDrop(int index);
    /// <summary>
    /// Does nothing when no such ball is falling.
    /// </summary>
    void TryRemove(int ballId);
}
