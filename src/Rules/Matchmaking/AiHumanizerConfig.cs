using System.Numerics;
using Orvex;
using QuarnMobile.MathHelpers;

namespace Common.Matchmaking.Configs.AiConfig;

/// <summary>
/// Makes a bot move like a person. All that it gives lies between the slowest and the quickest bot, by a quickness from
/// 0 to 1; times out of a range are drawn anew each time.
/// </summary>
public class AiHumanizerConfig
{
    // of the bots of difficulty 0 and 1
    public RangeRaw<float> minQuicknessRange = null!;
    public RangeRaw<float> maxQuicknessRange = null!;
    public AiHumanizerQuicknessConfig minQuicknessConfig = null!;
    public AiHumanizerQuicknessConfig maxQuicknessConfig = null!;

    // of reactions
    public float botUsingProbability;
    public float botUsingMinCooldownSeconds;
    public float botUsingMaxCooldownSeconds;

    /// <summary>In degrees. A cue that points past the ball by more is turned by a tap on the ball more often.</summary>
    public float targetSkippedAngleByTapOnBall;

    public float GetTriangleBreakLookingTime(float quickness, RandomNumbers random) =>
        Draw(random, quickness, static config => config.triangleBreakLookingTimeByRandom);

    public float GetCommonHitLookingTime(float quickness, RandomNumbers random) =>
        Draw(random, quickness, static config => config.commonHitLookingTimeByRandom);

    public float GetOverWallHitLookingTime(float quickness, RandomNumbers random) =>
        Draw(random, quickness, static config => config.overWallHitLookingTimeByRandom);

    public float GetLongPathHitLookingTime(float quickness, RandomNumbers random) =>
        Draw(random, quickness, static config => config.longPathHitLookingTimeByRandom);

    public float GetToContactHitLookingTime(float quickness, RandomNumbers random) =>
        Draw(random, quickness, static config => config.toContactHitLookingTimeByRandom);

    public float GetCallingPocketPartOfHitLookingTime(float quickness) =>
        Blend(quickness, static config => config.callingPocketPartOfHitLookingTime);

    public float GetTimeBetweenActions(float quickness, RandomNumbers random) =>
        Draw(random, quickness, static config => config.timeBetweenActions);

    /// <summary>By the angle in degrees between the cue and the ball.</summary>
    public float GetAimByTapOnBallProbability(float quickness, float angle) => angle <= targetSkippedAngleByTapOnBall
        ? Blend(quickness, static config => config.aimByTapOnBallWithLowAngleProbability)
        : Blend(quickness, static config => config.aimByTapOnBallWithHighAngleProbability);

    public float GetDelayAfterAimByTap(float quickness) => Blend(quickness, static config => config.delayAfterAimByTap);

    public float GetBallDraggingTime(float quickness, RandomNumbers random) =>
        Draw(random, quickness, static config => config.ballDragging.draggingTime);

    public float GetBallDraggingInterpolationTime(float quickness, float progress) =>
        Move(minQuicknessConfig.ballDragging, maxQuicknessConfig.ballDragging, quickness, progress);

    public Vector2 GetBallDraggingNoise(float quickness, Vector2 seeds, float timeLeft, float progress)
    {
        var (slow, quick) = (minQuicknessConfig.ballDragging, maxQuicknessConfig.ballDragging);
        return Ranges.Lerp(slow.noiseAmplitude, quick.noiseAmplitude, quickness) * new Vector2(
            Shake(slow, quick, quickness, seeds.X, timeLeft, progress), Shake(slow, quick, quickness, seeds.Y, timeLeft, progress));
    }

    public float GetCrudeAimingTime(float quickness, AimingType type, RandomNumbers random) =>
        Draw(random, quickness, GetAiming(minQuicknessConfig, type).crudeAimingTime, GetAiming(maxQuicknessConfig, type).crudeAimingTime);

    public float GetCrudeAngle(float quickness, AimingType type) =>
        Ranges.Lerp(GetAiming(minQuicknessConfig, type).crudeAngle, GetAiming(maxQuicknessConfig, type).crudeAngle, quickness);

    public float GetFineAimingTime(float quickness, AimingType type, RandomNumbers random) =>
        Draw(random, quickness, GetAiming(minQuicknessConfig, type).fineAimingTime, GetAiming(maxQuicknessConfig, type).fineAimingTime);

    public float GetFineAngle(float quickness, AimingType type) =>
        Ranges.Lerp(GetAiming(minQuicknessConfig, type).fineAngle, GetAiming(maxQuicknessConfig, type).fineAngle, quickness);

    public int GetFineAttemptsCount(float quickness, AimingType type, RandomNumbers random)
    {
        var slow = GetAiming(minQuicknessConfig, type).fineAttemptsCount;
        var quick = GetAiming(maxQuicknessConfig, type).fineAttemptsCount;
        return random.Range(
            (int)MathF.Round(Ranges.Lerp((float)slow.min, quick.min, quickness)),
            (int)MathF.Round(Ranges.Lerp((float)slow.max, quick.max, quickness)));
    }

    public float GetDelayBetweenTries(float quickness, AimingType type, RandomNumbers random) =>
        Draw(random, quickness, GetAiming(minQuicknessConfig, type).delayBetweenTries, GetAiming(maxQuicknessConfig, type).delayBetweenTries);

    public float GetAimingInterpolationTime(float quickness, AimingType type, float progress) =>
        Move(GetAiming(minQuicknessConfig, type), GetAiming(maxQuicknessConfig, type), quickness, progress);

    public float GetAimingNoise(float quickness, AimingType type, float seed, float timeLeft, float progress) =>
        Shake(GetAiming(minQuicknessConfig, type), GetAiming(maxQuicknessConfig, type), quickness, seed, timeLeft, progress);

    public float GetCuePullingTime(float quickness, RandomNumbers random) =>
        Draw(random, quickness, static config => config.cuePulling.moveTime);

    public float GetCuePullInterpolationTime(float quickness, float progress) =>
        Move(minQuicknessConfig.cuePulling, maxQuicknessConfig.cuePulling, quickness, progress);

    public float GetCuePullingNoise(float quickness, float seed, float timeLeft, float progress) =>
        Shake(minQuicknessConfig.cuePulling, maxQuicknessConfig.cuePulling, quickness, seed, timeLeft, progress);

    private static AiHumanizerQuicknessConfig.CueAiming GetAiming(AiHumanizerQuicknessConfig config, AimingType type) => type switch
    {
        AimingType.Fast => config.fastCueAiming,
        AimingType.Hard => config.hardCueAiming,
        _ => config.cueAiming,
    };

    private static float Draw(RandomNumbers random, float quickness, Range<float> slow, Range<float> quick) =>
        random.Range(Ranges.Lerp(slow.min, quick.min, quickness), Ranges.Lerp(slow.max, quick.max, quickness));

    private static float Move(
        AiHumanizerQuicknessConfig.Motion slow, AiHumanizerQuicknessConfig.Motion quick, float quickness, float progress) =>
        Ranges.Lerp(slow.movePattern.Evaluate(progress), quick.movePattern.Evaluate(progress), quickness);

    private static float Shake(AiHumanizerQuicknessConfig.Motion slow, AiHumanizerQuicknessConfig.Motion quick, float quickness,
        float seed, float timeLeft, float progress) =>
        Noise.Perlin(seed, Ranges.Lerp(slow.noiseFrequency, quick.noiseFrequency, quickness) * timeLeft)
        * Ranges.Lerp(slow.noisePowerByMovePercent.Evaluate(progress), quick.noisePowerByMovePercent.Evaluate(progress), quickness);

    private float Blend(float quickness, Func<AiHumanizerQuicknessConfig, float> get) =>
        Ranges.Lerp(get(minQuicknessConfig), get(maxQuicknessConfig), quickness);

    private float Draw(RandomNumbers random, float quickness, Func<AiHumanizerQuicknessConfig, Range<float>> get) =>
        Draw(random, quickness, get(minQuicknessConfig), get(maxQuicknessConfig));

    private float Draw(RandomNumbers random, float quickness, Func<AiHumanizerQuicknessConfig, AiHumanizerQuicknessConfig.ValueRange> get)
    {
        var luck = random.value;
        return Ranges.Lerp(get(minQuicknessConfig).Evaluate(luck), get(maxQuicknessConfig).Evaluate(luck), quickness);
    }

    public enum AimingType
    {
        Common = 0,
        Hard = 1,
        Fast = 2,
    }
}
