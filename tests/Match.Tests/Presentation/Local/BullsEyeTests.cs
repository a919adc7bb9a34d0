using Client.Core;
using Client.Core.BullsEye;
using Client.Core.Examples;
using Client.Core.Modes;
using Common.Core.Configuration;
using Common.Core.Processes;
using Match.Tests.EightBall;
using QuarnMobile.AsyncOperation;
using QuarnMobile.SoundManager;

namespace Match.Tests.Presentation.Local;

public class BullsEyeTests
{
    /// <summary>A straight roll into the target; twice, as the balls stay on the table.</summary>
    [Fact]
    public void AttemptsAreWonWithTheMouse()
    {
        using var test = new TestTable(_ => ExampleTables.CreateBullsEye());
        var (game, mouse) = (BullsEyePve.instance!, new Mouse(test));
        Assert.Throws<InvalidOperationException>(game.StartMatch);
        var table = BullsEyePve.TableContext.Of(CoreConfigurationStaticContainer.instance.bullsEyePveConfig.bullsEyeTableConfigs[0], isFree: true, _ => false);
        foreach (var rewards in (int[][])[[0, 2], [1]])
        {
            table.availableRewardIndexes = rewards;
            Wait(game.PrepareTable(table, ["0", "1", "2"]));
            var target = test.table.tableTransform.sceneObject.GetComponentInChildren<BilliardBullsEyeTargetDrawer>()!;
            Assert.Equal(rewards.Length, target.GetComponentsInChildren<BilliardBullsEyeCircleDrawer>().Length);

            game.StartMatch();
            mouse.Shoot(105);
            test.StepUntil(() => game.hasResult);
            Assert.Equal(new BullsEyePve.SuccessResult(rewards[^1]), game.result);

            var win = game.PlayWinAnimation(rewards[^1]);
            Assert.Throws<InvalidOperationException>(() => game.ClearTable());
            Wait(win);
            var sounds = ((TestSoundManager)SoundManagerStaticContainer.instance!).sounds;
            Assert.DoesNotContain(sounds, sound => sound is { isLooped: true, isValid: true });
            game.DropResult();
            Wait(game.ClearTable());
            Assert.Empty(test.table.ballsModel.balls);
            Assert.Empty(target.GetComponentsInChildren<BilliardBullsEyeCircleDrawer>());
        }

        void Wait(IAsyncOperation operation) => test.StepUntil(() => operation.isFinished);
    }

    [Fact]
    public void TheCueTurnsAsFastAsWasChosenBeforeAndAtTheTable()
    {
        IMatchControlPreferences preferences = null!;
        using var test = new TestTable(_ =>
        {
            var parameters = ExampleTables.CreateBullsEye();
            preferences = parameters.matchControlPreferences;
            preferences.SetTableControlSensitivityKey("fast");
            return parameters;
        });
        var (game, mouse) = (BullsEyePve.instance!, new Mouse(test));
        var config = CoreConfigurationStaticContainer.instance;
        var table = BullsEyePve.TableContext.Of(config.bullsEyePveConfig.bullsEyeTableConfigs[0], isFree: true, _ => false);
        var preparing = game.PrepareTable(table, config.soundsConfig.bullsEyeCircleSoundNames);
        test.StepUntil(() => preparing.isFinished);
        game.StartMatch();

        var fast = Turn(40);
        preferences.SetTableControlSensitivityKey("slow");
        Assert.InRange(Turn(-40) / fast, -.5f, -.3f);

        float Turn(float way)
        {
            var start = (float)test.table.cueAngleModel.angle;
            mouse.Drag(new(900, 360), new(900, 360 + way));
            mouse.Rest();
            return (float)test.table.cueAngleModel.angle - start;
        }
    }
}
