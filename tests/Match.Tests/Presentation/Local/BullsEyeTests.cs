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
}
