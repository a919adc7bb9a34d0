using System.Numerics;

namespace Common.Core.Components.FallingBalls;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>A ball on its way into a pocket, in the scene. All times count from the drop, so each phase ends later than the one before.</summary>
public class FallingBallInfo
{
    public BilliardBall ball = null!;
    public int pocketId;
    public Vector3 angularVelocity;
    public float spentTime;
    public LinearMovementInfo toWallMovementInfo = null!;
    public RotationMovementInfo rotationMovementInfo = null!;
    public LinearMovementInfo underTableMovementInfo = null!;

    public class LinearMovementInfo
    {
        public Vector3 startPosition;
        public Vector3 endPosition;
        public float time;
    }

    public class RotationMovementInfo
    {
        public Vector3 pocketPosition;
        public Vector3 startBallPosition;

        /// <summary>In degrees, signed.</summary>
        public float angle;

        /// <summary>How far outside the pocket's rim the swing begins.</summary>
        public float additionalMagnitude;
        public float time;
    }
}
