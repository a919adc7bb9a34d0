using Orvex;

namespace Common.Core.Configuration.AimWheel;

public class WheelControlAimAngleConfig
{
    public float dragSpeedSmoothTime { get; init; }
    public float dragSpeedToMultiplierCurveCoefficient { get; init; }
    public Curve stepMultiplier { get; init; } = null!;

    /// <summary>Degrees for a drag over the whole height of the screen.</summary>
    public float step { get; init; }

    /// <summary>With its curve, how much slower the cue turns while it aims at a target ball.</summary>
    public float targetBallAimMultiplier { get; init; }
    public Curve targetBallAimCurve { get; init; } = null!;
}
