using Common.Core.Configuration.AimWheel;
using Common.Core.Configuration.TableControl;
using Orvex;
using static Common.Core.Configuration.BallAimHintsConfig;

namespace Common.Core.Configuration.Assets;

/// <summary>How the cue follows the finger.</summary>
internal static class AimingAsset
{
    public static TableControlConfig CreateTableControl() => new()
    {
        tableControlAimAngleConfigs = 
        [
            CreatePreset("slow", "Slow", 240),
            CreatePreset(TableControlConfig.DefaultPresetKey, "Normal", 480),
            CreatePreset("fast", "Fast", 900),
        ],
    };

    public static WheelControlAimAngleConfig CreateWheelControl() => new()
    {
        dragSpeedSmoothTime = 0.08f,
        dragSpeedToMultiplierCurveCoefficient = 1,
        // a slow roll for the last hair, a quick one to come near
        stepMultiplier = new Curve((0, 0.15f), (0.5f, 0.5f), (2, 1.5f)),
        step = 24,
        targetBallAimMultiplier = 0.6f,
        targetBallAimCurve = Curve.Constant(1),
    };

    public static BallAimHintsConfig CreateHints() => new()
    {
        clubBallAimHints =
        [
            .. Enumerable.Range(0, BilliardAsset.ClubsCount).Select(club => new ClubBallAimHints
            {
                conditions = club switch
                {
                    < 2 => ClubBallAimHints.Condition.Idling | ClubBallAimHints.Condition.NoTargetAim
                        | ClubBallAimHints.Condition.TargetChange,
                    < 5 => ClubBallAimHints.Condition.TargetChange,
                    _ => ClubBallAimHints.Condition.Nothing,
                },
            }),
        ],
        showingTime = 2.5f,
        aimGainTime = 0.3f,
        aimLoseTime = 0.5f,
        idlingTime = 7,
        noAimingTime = 10,
    };

    private static TableControlConfig.TableControlAimAnglePreset CreatePreset(string key, string name, float maxAngleSpeed) => new()
    {
        presetKey = key,
        presetLocalizationKey = $"TableControlSensitivity{name}",
        tableControlAimAngleConfig = new TableControlAimAngleConfig
        {
            targetBallAimMultiplier = 0.6f,
            targetBallAimCurve = Curve.Constant(1),
            maxAngleSpeed = maxAngleSpeed,
            angleAcceleration = 10 * maxAngleSpeed,
            cueBallSafeZoneDistance = 3,
            cueBallSafeZoneCurve = Curve.Linear(0, 0, 1, 1),
            decelerationPredictTime = 0.05f,
        },
    };
}
