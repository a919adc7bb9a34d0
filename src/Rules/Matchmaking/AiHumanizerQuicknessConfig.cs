using Orvex;
using QuarnMobile.MathHelpers;

namespace Common.Matchmaking.Configs.AiConfig;

/// <summary>How a bot of one quickness moves. Times are in seconds, angles in degrees; patterns run from 0 to 1.</summary>
public class AiHumanizerQuicknessConfig
{
    // how long it looks at the table first
    public ValueRange triangleBreakLookingTimeByRandom = null!;
    public ValueRange commonHitLookingTimeByRandom = null!;
    public ValueRange overWallHitLookingTimeByRandom = null!;
    public ValueRange longPathHitLookingTimeByRandom = null!;
    public ValueRange toContactHitLookingTimeByRandom = null!;

    /// <summary>The part of the looking that comes before the pocket is called.</summary>
    public float callingPocketPartOfHitLookingTime;
    public CueBallDragging ballDragging = null!;
    public float delayAfterAimByTap;
    public CueAiming cueAiming = null!;
    public CueAiming hardCueAiming = null!;
    public CueAiming fastCueAiming = null!;
    public CuePulling cuePulling = null!;
    public float aimByTapOnBallWithLowAngleProbability;
    public float aimByTapOnBallWithHighAngleProbability;

    public required Range<float> timeBetweenActions { get; init; }

    public class ValueRange(Range<float> range, Curve distribution)
    {
        public float Evaluate(float t) => Ranges.Lerp(range.min, range.max, distribution.Evaluate(t));
    }

    public abstract class Motion
    {
        /// <summary>From the time's progress to the motion's.</summary>
        public Curve movePattern = null!;
        public Curve noisePowerByMovePercent = null!;
        public float noiseFrequency;
    }

    public class CueAiming : Motion
    {
        public float crudeAngle;
        public float fineAngle;

        /// <summary>The upper end is never drawn, unless it is the lower one too.</summary>
        public required Range<int> fineAttemptsCount { get; init; }
        public required Range<float> crudeAimingTime { get; init; }
        public required Range<float> fineAimingTime { get; init; }
        public required Range<float> delayBetweenTries { get; init; }
    }

    public class CueBallDragging : Motion
    {
        public float noiseAmplitude;

        public required Range<float> draggingTime { get; init; }
    }

    public class CuePulling : Motion
    {
        public required Range<float> moveTime { get; init; }
    }
}
