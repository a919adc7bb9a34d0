using Client.Core.Examples;
using Client.Core.Modes;
using Client.Core.SinglePlayer;
using Common.Core.Components.ControlState;
using Match.Tests.EightBall;
using Orvex;

namespace Match.Tests.Presentation.Local;

public class LevelTests
{
    [Fact]
    public void LostLevelCanBePlayedAgain()
    {
        using var test = new TestTable(_ => ExampleTables.CreateLevel("Corners"));
        var (level, mouse) = (BilliardPve.instance!, new Mouse(test));
        for (var shots = 0; shots < 4; shots++)
        {
            test.StepUntil(() => test.table.controlStateModel.state == State.Controlling);
            mouse.Rest();
            Assert.Equal(($"{shots}/4", "0/2"), Read());
            mouse.Shoot(60);
            test.StepUntil(() => test.table.controlStateModel.state == State.Disabled);
        }
        test.StepUntil(() => level.matchResult != null);

        mouse.TapButton("PveRestart");
        test.StepUntil(() => BilliardPve.instance is { } next && next != level && next.state == BilliardPve.PveStates.Control);
        mouse.Rest();
        Assert.Equal(("0/4", "0/2"), Read());

        (string shots, string balls) Read() => (Find<PveShotsUi>(), Find<PveProgressUi>());

        string Find<T>() where T : KelvoBehavior => test.engine.scenes.active.roots
            .Select(root => root.GetComponentInChildren<T>()).Single(counter => counter != null)!.GetComponent<Text>()!.text;
    }
}
