/*
 * Blends the configured difficulty points into the settings for one bot. The constructor finds the
 * two points around the bot's difficulty and the share between them, and Blend applies that share
 * to each setting. Quickness is the exception, as it follows the difficulty itself. The weights of
 * the placing areas come from their sizes and do not depend on the difficulty.
 */
using System.Numerics;
using Common.Matchmaking.Configs.AiConfig;
using Orvex;
using QuarnMobile.MathHelpers;

namespace Client.Core.Ai;

/// <summary>A bot's settings for one shot, between the two difficulties next to its own.</summary>
public sealed class DifficultyDataModel
{
    private readonly AiDifficultyConfig _lower;
    private readonly AiDifficultyConfig _upper;
    /// <summary>
    /// The place between the two points, 0 at the lower and 1 at the upper.
    /// </summary>
    private readonly float _share;

    public DifficultyDataModel(BilliardAiConfig config, float botDifficulty)
    {
        billiardAiConfig = config;
        this.botDifficulty = botDifficulty;

        var points = config.difficulties;
        // Takes the last point strictly below the difficulty, so the points must be sorted upwards
        // and there must be at least one. With points 0, 0.5 and 1, a difficulty of 0.5 gives
        // index 0. A difficulty of 0 finds nothing, and Max turns the -1 into 0.
        var index = Math.Max(0, Array.FindLastIndex(points, point => point.botDifficulty < botDifficulty));
        // Above the last point both ends are the same point, so the blend stays at its settings.
        var (lower, upper) = (points[index], points[Math.Min(index + 1, points.Length - 1)]);
        (_lower, _upper) = (lower.difficultyConfig, upper.difficultyConfig);
        // Between points 0.2 and 0.6, a difficulty of 0.3 gives a share of 0.25, so settings of 4
        // and 8 blend to 5.
        _share = Ranges.InverseLerp(lower.botDifficulty, upper.botDifficulty, botDifficulty);

        var (easy, hard) = (config.aiHumanizerConfig.minQuicknessRange, config.aiHumanizerConfig.maxQuicknessRange);
        // Uses the difficulty and not _share, so it counts on a scale from 0 to 1. With ranges 1
        // to 2 for easy and 3 to 6 for hard, a difficulty of 0.5 gives 2 to 4.
        minQuickness = Ranges.Lerp(easy.min, hard.min, botDifficulty);
        maxQuickness = Ranges.Lerp(easy.max, hard.max, botDifficulty);
        // Blend reads _share, so this has to come after the share is set.
        successHitSelectionWeights = Blend(_lower.successHitSelectionWeights, _upper.successHitSelectionWeights);
        failedHitSelectionWeights = Blend(_lower.failedHitSelectionWeights, _upper.failedHitSelectionWeights);
        weightedBallPlacingAreas = GetWeightedAreas(config.ballPlacingAreaConfig);
    }

    public BilliardAiConfig billiardAiConfig { get; }
    public float botDifficulty { get; }
    public float minQuickness { get; }
    public float maxQuickness { get; }
    public int[] successHitSelectionWeights { get; }
    public int[] failedHitSelectionWeights { get; }

    /// <summary>By size; the smallest weighs 100.</summary>
    public IReadOnlyDictionary<IBallPlacingArea, int> weightedBallPlacingAreas { get; }

    /// <summary>
    /// This and the settings below are worked out at each read from fields that never change, so
    /// repeated reads agree.
    /// </summary>
    public float botRandomValue => Blend(_lower.botRandomValue, _upper.botRandomValue);
    public float forceComplexityPow => Blend(_lower.forceComplexityPow, _upper.forceComplexityPow);
    public float angleComplexityPow => Blend(_lower.angleComplexityPow, _upper.angleComplexityPow);
    public float forceComplexityWeight => Blend(_lower.forceComplexityWeight, _upper.forceComplexityWeight);
    public float forceComplexityNormalizationMult =>
        Blend(_lower.forceComplexityNormalizationMult, _upper.forceComplexityNormalizationMult);
    public float successResultObviousnessThreshold =>
        Blend(_lower.successResultObviousnessThreshold, _upper.successResultObviousnessThreshold);
    public float successHitSelectionObviousnessThreshold =>
        Blend(_lower.successHitSelectionObviousnessThreshold, _upper.successHitSelectionObviousnessThreshold);
    public float successProbability => Blend(_lower.successProbability, _upper.successProbability);
    public float failAngleCorrectionMult => Blend(_lower.failAngleCorrectionMult, _upper.failAngleCorrectionMult);
    public float wallForceMult => Blend(_lower.wallForceMult, _upper.wallForceMult);
    public float invalidHitProbability => Blend(_lower.invalidHitProbability, _upper.invalidHitProbability);
    public float moveCueBallOnBreakTriangleProbability =>
        Blend(_lower.moveCueBallOnBreakTriangleProbability, _upper.moveCueBallOnBreakTriangleProbability);
    public float failByAngleOnlyProbability => Blend(_lower.failByAngleOnlyProbability, _upper.failByAngleOnlyProbability);
    public float failByForceOnlyProbability => Blend(_lower.failByForceOnlyProbability, _upper.failByForceOnlyProbability);
    public float pullDeviationPlus => Blend(_lower.pullDeviationPlus, _upper.pullDeviationPlus);
    public float pullDeviationMinus => Blend(_lower.pullDeviationMinus, _upper.pullDeviationMinus);
    public float maxFailRelativeAngleDeviation => Blend(_lower.maxFailRelativeAngleDeviation, _upper.maxFailRelativeAngleDeviation);
    public float maxSuccessRelativeAngleDeviation =>
        Blend(_lower.maxSuccessRelativeAngleDeviation, _upper.maxSuccessRelativeAngleDeviation);

    private static Dictionary<IBallPlacingArea, int> GetWeightedAreas(BallPlacingAreaConfig config)
    {
        (IBallPlacingArea area, float size)[] areas =
        [
            .. config.rectangleAreas.Select(area => ((IBallPlacingArea)new RectangleArea(area.rect), area.rect.width * area.rect.height)),
            .. config.circleAreas.Select(area => (new CircleArea(area.position, area.radius), MathF.PI * area.radius * area.radius)),
        ];
        // Scales by the smallest area, so sizes must be above zero. A rectangle of 2 by 1 and a
        // circle of radius 1 get 100 and 157. The areas are keyed by reference, so two equal
        // shapes do not clash, and without areas the result is empty.
        return areas.ToDictionary(entry => entry.area, entry => (int)MathF.Round(100 / areas.Min(other => other.size) * entry.size));
    }

    private float Blend(float lower, float upper) => Ranges.Lerp(lower, upper, _share);

    /// <summary>
    /// Pairs the weights by index, so the upper list must be at least as long as the lower one;
    /// further entries are ignored. With a share of 0.25, [100, 50] and [60, 90] give [90, 60].
    /// </summary>
    private int[] Blend(int[] lower, int[] upper) => [.. lower.Select((weight, i) => (int)MathF.Round(Blend(weight, upper[i])))];

    /// <summary>
    /// Has no members, so a user of the areas must tell the shapes apart by type.
    /// </summary>
    public interface IBallPlacingArea;

    public sealed class RectangleArea(Rect rect) : IBallPlacingArea
    {
        public Rect rect { get; } = rect;
    }

    public sealed class CircleArea(Vector2 position, float radius) : IBallPlacingArea
    {
        public Vector2 position { get; } = position;
        public float radius { get; } = radius;
    }
}
