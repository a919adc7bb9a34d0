using Orvex;

namespace Common.Core.Visualizers.Table;

/// <summary>How balls fall into pockets. Angles are in degrees.</summary>
public class PocketsConfig
{
    public float minFallingVelocityMagnitude;

    /// <summary>From the part of the way into the pocket to how much of the distance from its centre is left.</summary>
    public Curve fallingToCenterMovementCurve = null!;
    public Curve rotationFallingAngleByEntryAngleCurve = null!;
    public float minEntryAngle;
    public float maxEntryAngle;
    public float minFallingAngle;
    public float maxFallingAngle;
}
