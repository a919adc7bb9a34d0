using System.Numerics;
using Common.Core.Helpers;
using Orvex;

namespace Common.Core.Configuration.TableControl;

/// <summary>The sensitivities that the player can choose from for turning the cue by dragging on the table.</summary>
public class TableControlConfig
{
    public const string DefaultPresetKey = "normal";

    public TableControlAimAnglePreset[] tableControlAimAngleConfigs = [];

    public TableControlAimAnglePreset? GetTableControlAimAngleConfigPreset(string presetKey) =>
        Array.Find(tableControlAimAngleConfigs, preset => preset.presetKey == presetKey);

    public class TableControlAimAnglePreset
    {
        public string presetKey = null!;
        public TableControlAimAngleConfig tableControlAimAngleConfig = null!;
        public string presetLocalizationKey = null!;
    }
}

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

    /// <summary>
    /// How far a drag turns the cue: as much as the finger went around the cue ball, but less where a small way would turn it a lot.
    /// </summary>
    /// <param name="fromBall">From the cue ball to the finger, in screen pixels like the finger's way and the ball's radius.</param>
    /// <param name="delta">The finger's way.</param>
    /// <param name="ballRadius">The cue ball's.</param>
    /// <param name="aimToTarget">How well the cue aims at a target ball, if it does.</param>
    public float GetAngleDiff(Vector2 fromBall, Vector2 delta, float ballRadius, float? aimToTarget)
    {
        var angleDiff = VectorUtilities.SignedAngle(fromBall, fromBall - delta);
        if (aimToTarget != null)
            angleDiff *= targetBallAimMultiplier * targetBallAimCurve.Evaluate(aimToTarget.Value);
        var safeZone = ballRadius * cueBallSafeZoneDistance;
        var distance = fromBall.Length();
        return distance < safeZone ? angleDiff * cueBallSafeZoneCurve.Evaluate(distance / safeZone) : angleDiff;
    }

    /// <summary>Of the cue, in degrees a second, on its way through what is left of the turn.</summary>
    public float GetNextSpeed(float speed, float angleDiff, float deltaTime)
    {
        var mustBrake = MathF.Sign(speed) == MathF.Sign(angleDiff) && MathF.Abs(speed * decelerationPredictTime) > MathF.Abs(angleDiff);
        if (!mustBrake)
            return Math.Clamp(speed + angleAcceleration * MathF.Sign(angleDiff) * deltaTime, -maxAngleSpeed, maxAngleSpeed);
        var braked = MathF.Abs(speed) * (1 - deltaTime / decelerationPredictTime);
        return MathF.Sign(speed) * Math.Clamp(braked, 0, maxAngleSpeed);
    }
}
