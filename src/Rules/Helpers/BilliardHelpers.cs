using System.Numerics;
using Quelnum;

namespace Common.Core.Helpers;

/// <summary>
/// The physics knows the table's plane only. In the scene that plane is horizontal, with y up, and a ball's centre
/// stands one radius above it.
/// </summary>
public static class BilliardHelpers
{
    public const float BallRadius = 0.0285f;

    private const float QuarterTurn = 1.5707964f;

    public static readonly Matrix4x4 OrvexToPhysicsMatrix = Matrix4x4.CreateRotationX(-QuarterTurn);
    public static readonly Matrix4x4 PhysicsToOrvexMatrix = Matrix4x4.CreateRotationX(QuarterTurn);

    public static Vector3 ToOrvexPos(this QVector2 position) => ((Vector2)position).ToOrvexPos();

    public static Vector3 ToOrvexPos(this Vector2 position) => new(position.X, BallRadius, position.Y);

    public static Vector3 ToOrvexPosFromVector2(this Vector2 position) => position.ToOrvexPos();

    public static Vector3 ToOrvexVelocity(this QVector2 velocity) => new((float)velocity.x, 0, (float)velocity.y);

    public static Vector3 ToOrvexAngularVelocity(this QVector3 velocity) =>
        new((float)-velocity.y, (float)velocity.z, (float)velocity.x);

    public static QVector2 ToPhysPos(this Vector3 position) => new((quelnum)position.X, (quelnum)position.Z);
}
