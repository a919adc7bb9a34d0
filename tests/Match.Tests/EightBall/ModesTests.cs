using System.Numerics;
using Client.Core.Analytics;
using Client.Core.Menus;
using Client.Core.Modes;
using Client.Core.Offline;
using Common.Core;
using Common.Core.Configuration;
using Common.Core.Helpers;
using Common.DataTypes;
using Xunit;

namespace Match.Tests.EightBall;

public class ModesTests
{
    private static CoreConfiguration config => CoreConfigurationStaticContainer.instance;
    private static string tablePath => config.tablePresets.items[0].tablePreset.tableTemplatePath;

    [Fact]
    public void PracticeBeginsInTheKitchenAndGivesBallInHandAfterwards()
    {
        using var test = new TestTable(_ => new PracticeParameters
        {
            tableVisualizationTemplatePath = tablePath,
            tableConfig = config.tablesConfig.clubTable,
            context = new() { cue = SetUp(new Common.Core.Practice.Context.Cue()) },
        });
        test.StepUntil(() => IsControlling(test));
        var practice = BilliardPractice.instance!;
        Assert.Equal((16, BallDrags.Kitchen), (practice.balls.Count, practice.balls[0].drag));

        test.Shoot(180);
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
            config.pveConfig.pveMatchesConfigs =
            [
                new()
                {
                    name = "Level", maxShotsCount = 2, ballsRadius = BilliardHelpers.BallRadius,
                    balls = [new() { viewId = "0", position = new(0, -0.4f) }, new() { viewId = "1", position = new(0, 0.5f) }],
                },
            ];
            return new PveParameters
            {
                tableVisualizationTemplatePath = tablePath,
                tableConfig = config.tablesConfig.clubTable,
                pveName = "Level",
                context = new() { cue = SetUp(new Common.Core.Pve.Context.Cue()) },
            };
        });
        var pve = BilliardPve.instance!;
        while (pve.matchResult == null)
        {
            test.StepUntil(() => IsControlling(test));
            test.Shoot(CueAngles.FromDirection(isWin ? Vector2.UnitY : Vector2.UnitX), 0.6f);
            test.Step(0.3f);
            test.StepUntil(() => IsControlling(test) || pve.matchResult != null);
        }
        Assert.Equal((isWin, expectedShots), (pve.matchResult.isWin, pve.shotCount));
    }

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
        Assert.Equal(expected, (BullsEyePve.Judge(table, false, new(distance, 0)) as BullsEyePve.SuccessResult)?.knockedOutIndex);
        Assert.IsType<BullsEyePve.FailedResult>(BullsEyePve.Judge(table, true, new(distance, 0)));
    }

    [Fact]
    public void TargetGamePointsAtTheBallAndJudgesTheShot()
    {
        using var test = new TestTable(_ => new BullsEyeParameters
        {
            tableVisualizationTemplatePath = config.bullsEyePveConfig.tableVisualizationTemplatePath,
            tableConfig = config.tablesConfig.bullsEyeTable,
            context = new() { cue = SetUp(new Common.Core.BullsEye.Context.Cue()) },
            matchControlPreferences = new LocalMatchControlPreferences(config.tableControlConfig),
        });
        var game = BullsEyePve.instance!;
        Assert.Throws<InvalidOperationException>(game.StartMatch);
        var round = config.bullsEyePveConfig.bullsEyeTableConfigs[0];
        for (var attempt = 0; attempt < 2; attempt++)
        {
            var preparation = game.PrepareTable(new()
            {
                wallsSprite = round.freeWallsSprite,
                availableRewardIndexes = [0],
                ballsPositions = round.ballsPositions,
                ballRadius = round.ballRadius,
                cueBallId = round.cueBallId,
                objectBallId = round.objectBallId,
                targetPosition = round.targetPosition,
                // holds the whole table
                targetAreaRadiuses = [9],
            }, [""]);
            Assert.Throws<InvalidOperationException>(() => game.ClearTable());
            test.StepUntil(() => preparation.isFinished);

            game.StartMatch();
            test.Shoot((float)test.table.cueAngleModel.angle, 0.4f);
            test.StepUntil(() => game.hasResult);
            Assert.Equal(new BullsEyePve.SuccessResult(0), game.result);
            game.DropResult();
        }
        var clearing = game.ClearTable();
        test.StepUntil(() => clearing.isFinished);
        Assert.Empty(test.table.ballsModel.balls);
    }

    [Theory]
    [InlineData(0.01f)]
    [InlineData(0.5f)]
    [InlineData(0.99f)]
    public void LessonEndsWhenThePlayerHasPottedTheBall(float aim)
    {
        using var test = new TestTable(_ => new TutorialParameters
        {
            tableVisualizationTemplatePath = tablePath,
            tableConfig = config.tablesConfig.tutorialTable,
            tableDifficulty = config.tableDifficultiesConfig.difficulties[0],
            context = new() { cue = SetUp(new Common.Core.Tutorial.Context.Cue()) },
        });
        var (lesson, menus) = (BilliardTutorial.instance!, CoreMenuMangerStaticContainer.instance!);
        CloseDialog("CoreTutorialWelcomeDialog");
        var screen = menus.GetScreenComponent<TestScreen>("CoreTutorialScreen");
        test.StepUntil(() => screen.text == "TutorialTurnCue");
        test.Step();
        test.engine.pointer.Press(0, new(900, 500));
        test.Step();
        test.engine.pointer.Release(0, new(900, 500));

        // first too softly, then well
        var range = lesson.practiceHitTapAimAngleRange;
        foreach (var pull in (float[])[0.05f, 0.7f])
        {
            test.StepUntil(() => screen.text == "TutorialAim");
            test.Step();
            test.table.inputCueAngleController.SetCueAngle((Quelnum.quelnum)float.Lerp(range.min, range.max, aim), true);
            test.StepUntil(() => screen.text == "TutorialPullCue");
            test.Step();
            test.Pull(pull);
            screen.hit!();
            test.Step(0.3f);
        }
        CloseDialog("CoreTutorialCongratsDialog");
        test.StepUntil(() => lesson.isFinished);

        var events = new List<IAnalyticEvent>();
        while (lesson.hasAnalyticEvents)
            events.Add(lesson.ConsumeStepAnalytics());
        Assert.Equal([("welcome_window", true), ("practice_hit", false), ("practice_hit", true), ("congratulations_window", true)],
            events.OfType<TutorialStepAnalytics>().Select(step => (step.name, step.succeed)));

        void CloseDialog(string name)
        {
            test.StepUntil(() => menus.IsDialogActive(name) && !menus.IsInTransition());
            menus.HideDialog(name);
        }
    }

    private static bool IsControlling(TestTable test) =>
        test.table.controlStateModel.state == Common.Core.Components.ControlState.State.Controlling;

    private static T SetUp<T>(T cue) where T : TableCue
    {
        cue.cueKey = "HouseCue";
        cue.cueLevelSpecification = new CueLevelSpecification { force = 5, accuracy = 5, bounce = 5, spin = 5 };
        return cue;
    }
}
