/*
 * Checks that the counter's text widens gradually when the plus button goes away and returns to
 * exactly its former width when the button comes back. Widths are read after stepping the engine,
 * because the change takes several frames.
 */
using Client.Ui.LobbyTopMenu;
using Orvex;
using static Orvex.Nodes;

namespace Menus.Tests;

public class CounterSlotWidgetTests
{
    private readonly Engine _engine = new();

    [Fact]
    public void ThePlusLeavesAsItCame()
    {
        new Node(new SceneObject("canvas").AddComponent<Canvas>().sceneObject).Add(New(() => new CurrencySlotWidget("coin", 244), out var slot));
        var number = slot.GetComponentInChildren<Text>()!;
        slot.Prepare(new(500, isButtonActive: true));
        var besideThePlus = Step(1);

        slot.Fill(new(500, isButtonActive: false));
        var onTheWay = Step(6);
        var alone = Step(30);
        Assert.InRange(onTheWay, besideThePlus + 1, alone - 1);
        slot.Fill(new(500, isButtonActive: true));
        Step(6);
        Assert.Equal(besideThePlus, Step(30));

        // Time adds up across calls: `alone` is read 36 frames after the button went.
        float Step(int frames)
        {
            for (var i = 0; i < frames; i++)
                _engine.Step();
            return number.rect.size.X;
        }
    }
}
