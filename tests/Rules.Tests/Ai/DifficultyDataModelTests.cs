/*
 * Checks how a difficulty number is turned into bot settings from a small configuration. Values
 * are interpolated between the configured points around the number, and areas for placing the ball
 * are weighted by their size.
 */
using Client.Core.Ai;
using Common.Matchmaking.Configs.AiConfig;
using Orvex;

namespace Rules.Tests.Ai;

public class DifficultyDataModelTests
{
    /// <summary>
    /// Points at 0, 0.5 and 1 make the expected values easy to work out by hand.
    /// </summary>
    private static readonly BilliardAiConfig _config = new()
    {
        aiHumanizerConfig = new() { minQuicknessRange = new() { min = 0, max = 0.5f }, maxQuicknessRange = new() { min = 0.4f, max = 1 } },
        ballPlacingAreaConfig = new()
        {
            rectangleAreas = [new() { rect = new Rect(0, 0, 0.2f, 0.5f) }],
            circleAreas = [new() { radius = 0.1f }],
        },
        difficulties = [CreatePoint(0, 0.2f, 10, 3), CreatePoint(0.5f, 0.4f, 20, 4), CreatePoint(1, 0.9f, 30, 5)],
    };

    /// <summary>
    /// Difficulties outside the points take the nearest end: -1 counts as 0 and 1.2 as 1. At 0.25,
    /// halfway to the second point, the weights are 15 and 3.5, rounded to 4. Quickness runs from 0
    /// to 0.4 between the two range minimums, which gives 0.1 there.
    /// </summary>
    [Theory]
    [InlineData(-1, 0.2f, 10, 3, 0)]
    [InlineData(0.25f, 0.3f, 15, 4, 0.1f)] // halves go to the even number
    [InlineData(0.5f, 0.4f, 20, 4, 0.2f)]
    [InlineData(1.2f, 0.9f, 30, 5, 0.4f)]
    public void ValuesLieBetweenTheNextPoints(float difficulty, float skill, int firstWeight, int secondWeight, float quickness)
    {
        var model = new DifficultyDataModel(_config, difficulty);
        Assert.Equal(skill, model.botRandomValue, 0.0001f);
        Assert.Equal([firstWeight, secondWeight], model.successHitSelectionWeights);
        Assert.Equal(quickness, model.minQuickness, 0.0001f);
    }

    /// <summary>
    /// The rectangle covers 0.2 * 0.5 = 0.1 and the circle pi * 0.1 * 0.1 = 0.0314. With the circle
    /// at 100 the rectangle gets 318.
    /// </summary>
    [Fact]
    public void PlacingAreasWeighByTheirSize() =>
        Assert.Equal([318, 100], new DifficultyDataModel(_config, 0).weightedBallPlacingAreas.Values);

    private static AiConfig.Difficulty CreatePoint(float botDifficulty, float skill, params int[] weights) => new()
    {
        botDifficulty = botDifficulty,
        difficultyConfig = new() { botRandomValue = skill, successHitSelectionWeights = weights },
    };
}
