using System.Numerics;

namespace Core.Configs.BallsDrag;

public class BallsDragConfig
{
    /// <summary>How near the finger must come to grab the cue ball.</summary>
    public float dragControlRadius;

    /// <summary>Keeps the ball visible beside the finger.</summary>
    public Vector2 dragOffset;
}
