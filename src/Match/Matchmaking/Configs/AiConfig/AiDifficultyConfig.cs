namespace Common.Matchmaking.Configs.AiConfig;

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
