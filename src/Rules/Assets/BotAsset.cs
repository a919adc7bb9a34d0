/*
 * Holds the tuning of the computer player: how it picks and misses shots at six levels of
 * difficulty, and how human its timing and cue movement look. Create puts the whole config
 * together, taking each level through CreateDifficulty, which adds the shared values, and the
 * timing from CreateHumanizer. The humanizer describes a slow and a quick player, whose movements
 * come from the same small builders and differ only in the numbers passed in. CreatePresets wraps
 * the result for use by key.
 */
using Client.Core.Ai;
using Common.Matchmaking.Configs.AiConfig;
using Orvex;
using QuarnMobile.MathHelpers;

namespace Common.Core.Configuration.Assets;

/// <summary>
/// Each call builds new config objects, but the curves are shared by all of them, so a curve must
/// not be changed through one config.
/// </summary>
public static class BotAsset
{
    /// <summary>
    /// A straight line from 0 to 1. It goes with the ranges of looking times and favours no part of
    /// them.
    /// </summary>
    private static readonly Curve _even = Curve.Linear(0, 0, 1, 1);
    /// <summary>
    /// Starts and ends slowly and is fastest in the middle, as a hand moves. It is the move pattern
    /// for aiming, dragging and pulling alike.
    /// </summary>
    private static readonly Curve _smooth = Curve.EaseInOut(0, 0, 1, 1);

    // a hand shakes on its way and is still at the end
    private static readonly Curve _shaking = new((0, 0), (0.3f, 0.12f), (0.8f, 0.05f), (1, 0));

    /// <summary>
    /// The humanizer config carries the same three numbers as its own copy. A change here doesn't
    /// reach it, so both places have to be edited to stay equal.
    /// </summary>
    public static EmojisConfig CreateEmojis() =>
        new() { botUsingProbability = 0.25f, botUsingMinCooldownSeconds = 8, botUsingMaxCooldownSeconds = 25 };

    /// <param name="useHardHits">The bot thinks of combinations and cushions even while a ball lies free.</param>
    public static BilliardAiConfig Create(bool useHardHits = false) => new()
    {
        debugOn = false,
        useHardHits = useHardHits,
        closeToPocketComplexity = 0.05f,
        ballWallPocketComplexity = 0.75f,
        toContactComplexity = 0.9f,
        randomHitTryLimit = 40,
        randomHitForceMult = 0.35f,
        randomHitObstacleRadiusMult = 1.1f,
        ballPlacingConeAngle = 40,
        ballPlacingDistanceRangeMin = 0.12f,
        ballPlacingDistanceRangeMax = 0.35f,
        ballPlacingAreaConfig = new() { rectangleAreas = [new() { rect = new Rect(-0.95f, -0.35f, 0.28f, 0.70f) }] },
        aiHumanizerConfig = CreateHumanizer(),
        difficulties =
        [
            CreateDifficulty(0, new()
            {
                botRandomValue = 0.05f,
                successProbability = 0,
                successResultObviousnessThreshold = 0.8f,
                successHitSelectionObviousnessThreshold = 0.6f,
                successHitSelectionWeights = [4, 4, 3, 3],
                failedHitSelectionWeights = [4, 4, 4],
                failAngleCorrectionMult = 2,
                maxFailRelativeAngleDeviation = 3.7f,
                maxSuccessRelativeAngleDeviation = 1.15f,
                pullDeviationPlus = 0.15f,
                pullDeviationMinus = 0.10f,
            }),
            CreateDifficulty(0.1f, new()
            {
                botRandomValue = 0.22f,
                successProbability = 0.20f,
                successResultObviousnessThreshold = 0.8f,
                successHitSelectionObviousnessThreshold = 0.6f,
                successHitSelectionWeights = [4, 4, 3, 3],
                failedHitSelectionWeights = [4, 4, 4],
                failAngleCorrectionMult = 2,
                maxFailRelativeAngleDeviation = 4,
                maxSuccessRelativeAngleDeviation = 1.15f,
                pullDeviationPlus = 0.15f,
                pullDeviationMinus = 0.10f,
            }),
            CreateDifficulty(0.25f, new()
            {
                botRandomValue = 0.32f,
                successProbability = 0.40f,
                successResultObviousnessThreshold = 0.6f,
                successHitSelectionObviousnessThreshold = 0.45f,
                successHitSelectionWeights = [6, 4, 3, 2],
                failedHitSelectionWeights = [5, 4, 3],
                failAngleCorrectionMult = 1.8f,
                maxFailRelativeAngleDeviation = 3.2f,
                maxSuccessRelativeAngleDeviation = 1,
                pullDeviationPlus = 0.12f,
                pullDeviationMinus = 0.09f,
            }),
            CreateDifficulty(0.5f, new()
            {
                botRandomValue = 0.45f,
                successProbability = 0.62f,
                successResultObviousnessThreshold = 0.4f,
                successHitSelectionObviousnessThreshold = 0.3f,
                successHitSelectionWeights = [8, 4, 2, 1],
                failedHitSelectionWeights = [6, 3, 2],
                failAngleCorrectionMult = 1.6f,
                maxFailRelativeAngleDeviation = 2.6f,
                maxSuccessRelativeAngleDeviation = 0.8f,
                pullDeviationPlus = 0.08f,
                pullDeviationMinus = 0.08f,
            }),
            CreateDifficulty(0.75f, new()
            {
                botRandomValue = 0.62f,
                successProbability = 0.82f,
                successResultObviousnessThreshold = 0.25f,
                successHitSelectionObviousnessThreshold = 0.2f,
                successHitSelectionWeights = [10, 3, 1, 1],
                failedHitSelectionWeights = [8, 3, 1],
                failAngleCorrectionMult = 1.4f,
                maxFailRelativeAngleDeviation = 2.2f,
                maxSuccessRelativeAngleDeviation = 0.6f,
                pullDeviationPlus = 0.05f,
                pullDeviationMinus = 0.07f,
            }),
            CreateDifficulty(1, new()
            {
                botRandomValue = 0.95f,
                successProbability = 0.97f,
                successResultObviousnessThreshold = 0.12f,
                successHitSelectionObviousnessThreshold = 0.08f,
                successHitSelectionWeights = [16, 2, 1, 1],
                failedHitSelectionWeights = [10, 2, 1],
                failAngleCorrectionMult = 1.1f,
                maxFailRelativeAngleDeviation = 1.6f,
                maxSuccessRelativeAngleDeviation = 0.3f,
                pullDeviationPlus = 0.03f,
                pullDeviationMinus = 0.06f,
            }),
        ],
    };

    /// <summary>
    /// Offers a single preset, built without hard hits because Create is called with its default.
    /// </summary>
    public static AiPresetsConfig CreatePresets()
    {
        // One object serves both as the preset and as the dummy's config, so a change made to
        // either at run time shows in the other.
        var bot = Create();
        return new AiPresetsConfig { presets = [new() { presetKey = "default", aiConfig = bot }], dummyAiConfig = bot };
    }

    /// <summary>What is the same for every difficulty comes in here.</summary>
    private static AiConfig.Difficulty CreateDifficulty(float botDifficulty, AiDifficultyConfig config)
    {
        // Values set from here on replace whatever the caller put into the config. A value that is
        // to differ by difficulty has to be taken out here and written into each of the calls in
        // Create. A power of 1 leaves the complexity as it is; a higher one would make values
        // below 1 count for less.
        config.forceComplexityPow = 1;
        config.angleComplexityPow = 1;
        // Force takes 0.4 of the complexity and the angle the remaining 0.6. A force complexity of
        // 0.5 with an angle complexity of 0.25 gives 0.2 + 0.15 = 0.35. It has to stay between 0
        // and 1, or one of the two parts would count negatively.
        config.forceComplexityWeight = 0.4f;
        // Turns the length of the balls' way into a complexity: a length of 2 gives 0.9. The
        // result isn't capped, so a length of 3 gives 1.35, while the angle's part stays within 0
        // and 1.
        config.forceComplexityNormalizationMult = 0.45f;
        config.wallForceMult = 0.45f;
        config.invalidHitProbability = 0.15f;
        config.moveCueBallOnBreakTriangleProbability = 0.5f;
        config.failByAngleOnlyProbability = 0.7f;
        config.failByForceOnlyProbability = 0.8f;
        // The config passed in is kept and not copied, so each level needs an object of its own.
        // The levels run from 0 to 1 in rising order, and the probability of success rises with
        // them from 0 to 0.97.
        return new AiConfig.Difficulty { botDifficulty = botDifficulty, difficultyConfig = config };
    }

    // even the slowest shot, with a second thought and the ball in hand, takes less than a turn
    private static AiHumanizerConfig CreateHumanizer() => new()
    {
        minQuicknessRange = new() { min = 0, max = 0.5f },
        maxQuicknessRange = new() { min = 0.4f, max = 1 },
        botUsingProbability = 0.25f,
        botUsingMinCooldownSeconds = 8,
        botUsingMaxCooldownSeconds = 25,
        targetSkippedAngleByTapOnBall = 15,
        minQuicknessConfig = new()
        {
            triangleBreakLookingTimeByRandom = new(new(1.2f, 2.2f), _even),
            commonHitLookingTimeByRandom = new(new(1.2f, 2.5f), _even),
            overWallHitLookingTimeByRandom = new(new(2, 3.5f), _even),
            longPathHitLookingTimeByRandom = new(new(1.8f, 3.2f), _even),
            toContactHitLookingTimeByRandom = new(new(1.5f, 3), _even),
            callingPocketPartOfHitLookingTime = 0.6f,
            timeBetweenActions = new(0.2f, 0.4f),
            delayAfterAimByTap = 0.4f,
            aimByTapOnBallWithLowAngleProbability = 0.05f,
            aimByTapOnBallWithHighAngleProbability = 0.35f,
            ballDragging = CreateDragging(new(0.8f, 1.3f)),
            cueAiming = CreateAiming(6, 1.2f, new(0, 3), new(0.6f, 1), new(0.3f, 0.5f), new(0.15f, 0.35f)),
            hardCueAiming = CreateAiming(6, 1.2f, new(1, 3), new(0.8f, 1.3f), new(0.35f, 0.6f), new(0.2f, 0.4f)),
            fastCueAiming = CreateAiming(6, 1.2f, new(0, 2), new(0.5f, 0.8f), new(0.25f, 0.4f), new(0.1f, 0.25f)),
            cuePulling = CreatePulling(new(0.6f, 1)),
        },
        maxQuicknessConfig = new()
        {
            triangleBreakLookingTimeByRandom = new(new(0.5f, 0.9f), _even),
            commonHitLookingTimeByRandom = new(new(0.5f, 1), _even),
            overWallHitLookingTimeByRandom = new(new(0.8f, 1.5f), _even),
            longPathHitLookingTimeByRandom = new(new(0.7f, 1.3f), _even),
            toContactHitLookingTimeByRandom = new(new(0.6f, 1.2f), _even),
            callingPocketPartOfHitLookingTime = 0.6f,
            timeBetweenActions = new(0.1f, 0.2f),
            delayAfterAimByTap = 0.2f,
            aimByTapOnBallWithLowAngleProbability = 0.05f,
            aimByTapOnBallWithHighAngleProbability = 0.35f,
            ballDragging = CreateDragging(new(0.4f, 0.7f)),
            cueAiming = CreateAiming(3, 0.6f, new(0, 2), new(0.3f, 0.5f), new(0.15f, 0.3f), new(0.05f, 0.15f)),
            hardCueAiming = CreateAiming(3, 0.6f, new(1, 2), new(0.4f, 0.7f), new(0.2f, 0.35f), new(0.1f, 0.2f)),
            fastCueAiming = CreateAiming(3, 0.6f, new(0, 2), new(0.25f, 0.4f), new(0.1f, 0.2f), new(0.05f, 0.1f)),
            cuePulling = CreatePulling(new(0.35f, 0.6f)),
        },
    };

    /// <summary>
    /// The last three parameters have the same type, so swapped arguments would compile unnoticed;
    /// their order is crude time, fine time, delay. The crude angle is five times the fine one for
    /// both players, 6 to 1.2 and 3 to 0.6. Hard aiming differs from the common kind by a minimum
    /// of one fine attempt instead of none, and by longer times.
    /// </summary>
    private static AiHumanizerQuicknessConfig.CueAiming CreateAiming(float crudeAngle, float fineAngle, Range<int> fineAttemptsCount,
        Range<float> crudeAimingTime, Range<float> fineAimingTime, Range<float> delayBetweenTries) => new()
    {
        crudeAngle = crudeAngle,
        fineAngle = fineAngle,
        fineAttemptsCount = fineAttemptsCount,
        crudeAimingTime = crudeAimingTime,
        fineAimingTime = fineAimingTime,
        delayBetweenTries = delayBetweenTries,
        movePattern = _smooth,
        noisePowerByMovePercent = _shaking,
        noiseFrequency = 2,
    };

    /// <summary>
    /// The only movement here with a noise amplitude of its own; aiming and pulling leave it unset.
    /// Its noise is also slower, at 1.5 against 2.
    /// </summary>
    private static AiHumanizerQuicknessConfig.CueBallDragging CreateDragging(Range<float> draggingTime) => new()
    {
        draggingTime = draggingTime,
        movePattern = _smooth,
        noisePowerByMovePercent = _shaking,
        noiseAmplitude = 0.15f,
        noiseFrequency = 1.5f,
    };

    /// <summary>
    /// Only the time differs between the players: 0.6 to 1 for the slow one and 0.35 to 0.6 for the
    /// quick one. Because the shaking curve ends at 0, the noise has died away when the pull is
    /// complete.
    /// </summary>
    private static AiHumanizerQuicknessConfig.CuePulling CreatePulling(Range<float> moveTime) => new()
    {
        moveTime = moveTime,
        movePattern = _smooth,
        noisePowerByMovePercent = _shaking,
        noiseFrequency = 2,
    };
}
