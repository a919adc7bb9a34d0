/*
 * Checks that the plate's alpha falls to 0 when the countdown reaches zero and returns to 1 with a
 * new time.
 */
using Art.Theme;
using Client.Ui;
using Orvex;
using static Orvex.Nodes;

namespace Menus.Tests;

public sealed class TimerWidgetTests : EnglishTest
{
    [Fact]
    public void ThePlateOfACountdownGoesWithItAndComesBackWithTheNext()
    {
        _ = new Engine();
        var plate = new Node(new SceneObject("plate")).Add(New(static () => new TimerWidget(TextStyle.rowNumber, withRow: true), out var timer));
        // The sequence is lazy, so each alpha is read right after its own time is set.
        Assert.Equal([1, 0, 1], new[] { 1, 0, 5 }.Select(seconds =>
        {
            timer.SetTimeLeft(TimeSpan.FromSeconds(seconds));
            return plate.sceneObject.GetComponent<CanvasGroup>()!.alpha;
        }));
    }
}
