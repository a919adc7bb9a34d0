/*
 * Covers the modes beside the match of two: practice, levels and the bull's eye. Practice and
 * levels run on a real table, where a test waits for control, shoots and waits again; the judging
 * of the bull's eye is a plain function and needs no table.
 */
using System.Numerics;
using Client.Core.Examples;
using Client.Core.Modes;
using Common.Core.Configuration;
using Common.Core.Helpers;
using Common.DataTypes;

namespace Match.Tests.EightBall;

public class ModesTests
{
    [Fact]
    public void PracticeBeginsInTheKitchenAndGivesBallInHandAfterwards()
    {
        using var test = new TestTable(_ => ExampleTables.CreatePractice());
        test.StepUntil(() => IsControlling(test));
        var practice = BilliardPractice.instance!;
        Assert.Equal((16, BallDrags.Kitchen), (practice.balls.Count, practice.balls[0].drag));

        test.Shoot(180);
        // Lets the shot get under way first. Right after the hit the state may still be
        // Controlling, and the wait would end at once.
        test.Step(0.3f);
        test.StepUntil(() => IsControlling(test));
        Assert.Equal(BallDrags.FullTable, practice.balls[0].drag);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 2)]
    public void LevelIsWonWhenAllBallsAreDownInTime(bool isWin, int expectedShots)
    {
        using var test = new TestTable(_ =>
        {
            // The level must be in the configuration before CreateLevel asks for it by name.
            CoreConfigurationStaticContainer.instance.pveConfig.pveMatchesConfigs =
            [
                new()
                {
                    // Both balls have x = 0, so a shot along y sends the second one on and a shot
                    // along x misses it. The win thus takes one shot and the loss uses up both.
                    name = "Level", maxShotsCount = 2, ballsRadius = BilliardHelpers.BallRadius,
                    balls = [new() { viewId = "0", position = new(0, -0.4f) }, new() { viewId = "1", position = new(0, 0.5f) }],
                },
            ];
            return ExampleTables.CreateLevel("Level");
        });
        var pve = BilliardPve.instance!;
        while (pve.matchResult == null)
        {
            test.StepUntil(() => IsControlling(test));
            test.Shoot(CueAngles.FromDirection(isWin ? Vector2.UnitY : Vector2.UnitX), 0.6f);
            test.Step(0.3f);
            // The result ends the wait as well, since control need not return after the last shot.
            test.StepUntil(() => IsControlling(test) || pve.matchResult != null);
        }
        Assert.Equal((isWin, expectedShots), (pve.matchResult.isWin, pve.shotCount));
    }

    /// <summary>
    /// The radiuses are 0.3, 0.2 and 0.1 for the indexes 0 to 2, and the edge belongs to the
    /// circle. At 0.05 without index 2 the next larger circle counts, which is 1; at 0.25 without
    /// index 0 none reaches that far.
    /// </summary>
    [Theory]
    [InlineData(0, new[] { 0, 1, 2 }, 2)]
    [InlineData(0.1f, new[] { 0, 1, 2 }, 2)]
    [InlineData(0.15f, new[] { 0, 1, 2 }, 1)]
    [InlineData(0.05f, new[] { 0, 1 }, 1)]
    [InlineData(0.25f, new[] { 1, 2 }, null)]
    [InlineData(0.35f, new[] { 0, 1, 2 }, null)]
    public void SmallestCircleThatIsLeftCounts(float distance, int[] availableRewards, int? expected)
    {
        var table = new BullsEyePve.TableContext { availableRewardIndexes = availableRewards, targetAreaRadiuses = [0.3f, 0.2f, 0.1f] };
        // The cast yields null for any other result, so a null in the row stands for a failure.
        Assert.Equal(expected, (BullsEyePve.Judge(table, false, new(distance, 0)) as BullsEyePve.SuccessResult)?.knockedOutIndex);
        // With the second argument true even a distance of 0 fails.
        Assert.IsType<BullsEyePve.FailedResult>(BullsEyePve.Judge(table, true, new(distance, 0)));
    }

    private static bool IsControlling(TestTable test) =>
        test.table.controlStateModel.state == Common.Core.Components.ControlState.State.Controlling;
}
