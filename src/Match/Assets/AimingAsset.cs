using Common.Core.Configuration.AimWheel;
using Common.Core.Configuration.TableControl;
using Orvex;
using static Common.Core.Configuration.BallAimHintsConfig;

namespace Common.Core.Configuration.Assets;

/// <summary>How the cue follows the finger.</summary>
internal static class AimingAsset
{
    private const float TopSpeed = 480;

    // both in ball radii; the second reaches across the widest window
    private const float SafeZone = 3;
    private const float WholeTable = 250;

    public static TableControlConfig CreateTableControl() => new()
    {
        tableControlAimAngleConfigs =
        [
            CreatePreset("slow", "Slow", 0.6f),
            CreatePreset(TableControlConfig.DefaultPresetKey, "Normal", 1),
            CreatePreset("fast", "Fast", 1.6f),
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

    /// <param name="key">The player's choice.</param>
    /// <param name="name">Of its text.</param>
    /// <param name="turn">Of the cue, for the finger's turn around the cue ball.</param>
    private static TableControlConfig.TableControlAimAnglePreset CreatePreset(string key, string name, float turn) => new()
    {
        presetKey = key,
        presetLocalizationKey = $"TableControlSensitivity{name}",
        tableControlAimAngleConfig = new TableControlAimAngleConfig
        {
            targetBallAimMultiplier = 0.6f,
            targetBallAimCurve = Curve.Constant(1),
            maxAngleSpeed = TopSpeed * turn,
            angleAcceleration = 10 * TopSpeed * turn,
            cueBallSafeZoneDistance = WholeTable,
            cueBallSafeZoneCurve = CreateZoneCurve(turn),
            decelerationPredictTime = 0.05f,
        },
    };

    /// <summary>Less than the wanted turn only close to the cue ball.</summary>
    private static Curve CreateZoneCurve(float turn)
    {
        var (edge, slope) = (SafeZone / WholeTable, turn * WholeTable / SafeZone);
        return new Curve(new CurveKey(0, 0, outTangent: slope), new CurveKey(edge, turn, inTangent: slope), new CurveKey(1, turn));
    }
}
