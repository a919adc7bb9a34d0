/*
 * Checks that a golden name already shown darkens when the surface beneath it turns to paper,
 * without its text being set again.
 */
using Art.Theme;
using Client.Ui.Base;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Menus.Tests;

public class PlayerNameWidgetTests
{
    [Fact]
    public void AGoldenNameIsDeeperOnPaper()
    {
        _ = new Engine();
        new Node(new SceneObject("canvas").AddComponent<Canvas>().sceneObject).Add(Box(New(out PlayerNameWidget name)).On(new Hollow()).As(out Surface ground));
        name.SetText("Marlowe", isGolden: true);
        var text = name.GetComponentInChildren<Text>()!;
        var onDark = text.color;

        ground.Change(new Paper(), isPaper: true);

        // Deeper means here that green falls below three quarters of its earlier value.
        Assert.True(text.color.g < .75f * onDark.g, $"{text.color} after {onDark}");
    }
}
