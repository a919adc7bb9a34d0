using System.Numerics;
using Orvex;

namespace Common.Matchmaking.Configs.AiConfig;

public class AiConfig
{
    public AiHumanizerConfig aiHumanizerConfig = null!;
    public float ballPlacingConeAngle;
    public float ballPlacingDistanceRangeMin;
    public float ballPlacingDistanceRangeMax;
    public BallPlacingAreaConfig ballPlacingAreaConfig = null!;
    public bool useHardHits = true;
    public float ballWallPocketComplexity;
    public float toContactComplexity;
    public float closeToPocketComplexity;
    public int randomHitTryLimit;
    public float randomHitForceMult;
    public float randomHitObstacleRadiusMult;
    public Difficulty[] difficulties = [];

    public class Difficulty
    {
        public float botDifficulty;
        public AiDifficultyConfig difficultyConfig = null!;
    }
}

/// <summary>How a bot of one difficulty chooses its shots and how well it plays them.</summary>
public class AiDifficultyConfig
{
    /// <summary>The bot's skill: shots up to this complexity are easy for it.</summary>
    public float botRandomValue;
    public float forceComplexityPow;
    public float angleComplexityPow;

    /// <summary>The rest is the weight of the angle.</summary>
    public float forceComplexityWeight;
    public float forceComplexityNormalizationMult;

    // of the cue's pull, which goes from 0 to 1
    public float pullDeviationPlus;
    public float pullDeviationMinus;

    // in half widths of the cone in which the shot succeeds
    public float maxFailRelativeAngleDeviation;
    public float maxSuccessRelativeAngleDeviation;

    // from the easiest shot on; as many shots are considered
    public int[] successHitSelectionWeights = [];
    public int[] failedHitSelectionWeights = [];

    public float failAngleCorrectionMult;

    /// <summary>How much harder the next shot must be for success to be certain.</summary>
    public float successResultObviousnessThreshold;

    /// <summary>How much easier than the others the easiest shot must be to be the only choice.</summary>
    public float successHitSelectionObviousnessThreshold;

    /// <summary>A part of the cue's force, for shots over a cushion.</summary>
    public float wallForceMult;

    // both are compared with the same draw
    public float failByAngleOnlyProbability;
    public float failByForceOnlyProbability;

    public float moveCueBallOnBreakTriangleProbability;
    public float successProbability;

    /// <summary>How often the bot aims at another shot first.</summary>
    public float invalidHitProbability;
}

/// <summary>Where a bot puts the cue ball before the break.</summary>
public class BallPlacingAreaConfig
{
    public RectangleArea[] rectangleAreas = [];
    public CircleArea[] circleAreas = [];

    public class RectangleArea
    {
        public Rect rect;
    }

    public class CircleArea
    {
        public Vector2 position;
        public float radius;
    }
}

/// <summary>The bots that matchmaking can choose from.</summary>
public class AiPresetsConfig
{
    public Preset[] presets = [];
    public AiConfig dummyAiConfig = null!;
    public int dummyAiThresholdValue;
    public int secondMatchForfeitAttemptsThreshold;

    public AiConfig GetAiConfig(string presetKey) => presets.First(preset => preset.presetKey == presetKey).aiConfig;

    public class Preset
    {
        public string presetKey = null!;
        public AiConfig aiConfig = null!;
    }
}
