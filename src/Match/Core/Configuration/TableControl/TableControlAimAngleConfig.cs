using Orvex;

namespace Common.Core.Configuration.TableControl;

public class TableControlAimAngleConfig
{
    /// <summary>With its curve, how much slower the cue turns while it aims at a target ball.</summary>
    public float targetBallAimMultiplier { get; init; }
    public Curve targetBallAimCurve { get; init; } = null!;

    /// <summary>Degrees a second.</summary>
    public float maxAngleSpeed { get; init; }
    public float angleAcceleration { get; init; }

    /// <summary>In ball radii around the cue ball, where a small drag would turn the cue a lot.</summary>
    public float cueBallSafeZoneDistance { get; init; }
    public Curve cueBallSafeZoneCurve { get; init; } = null!;

    /// <summary>How many seconds ahead to begin to brake.</summary>
    public float decelerationPredictTime { get; init; }
}
