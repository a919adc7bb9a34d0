/*
 * Covers where a tooltip is placed around its origin and how the manager tracks the tooltips it is
 * asked to show. Placement is a pure calculation on rectangles, while the manager test follows the
 * states of two successive requests.
 */
using System.Numerics;
using Client.Scenarios.Flows.ToolTips;
using Client.Ui.ToolTips;
using Client.Ui.ToolTips.Content;
using Orvex;

namespace Flows.Tests.ToolTips;

public class ToolTipsTests
{
    private static readonly Rect _zone = new(0, 0, 1000, 600);
    private static readonly Vector2 _size = new(200, 100);

    /// <summary>
    /// Expected values are the tooltip's centre, then the arrow's offset from it. In the first row
    /// 300 + 20 + 10 + 50 gives 380; from 560 that would be 640, outside the zone, so the side
    /// flips to 480. At x 30 the centre is held at 100 and the arrow moves by -70.
    /// </summary>
    [Theory]
    [InlineData(500, 300, Direction.Up, 500, 380, 0, 0, Direction.Up)]
    [InlineData(500, 560, Direction.Up, 500, 480, 0, 0, Direction.Down)]
    [InlineData(30, 300, Direction.Up, 100, 380, -70, 0, Direction.Up)]
    [InlineData(950, 20, Direction.Right, 820, 50, 0, -30, Direction.Left)]
    [InlineData(500, -200, Direction.Up, 500, 60, 0, 0, Direction.Up)]
    public void AToolTipStaysInsideWithItsArrowOnTheOrigin(
        float originX, float originY, Direction preferred, float x, float y, float arrowX, float arrowY, Direction side)
    {
        var origin = new Rect(originX - 20, originY - 20, 40, 40);

        Assert.Equal(new(new(x, y), new(arrowX, arrowY), side), ToolTipPlacement.Find(origin, preferred, _size, 10, _zone));
    }

    [Fact]
    public void AReplacedToolTipIsHiddenThoughItWasNeverShown()
    {
        var manager = new ToolTipsManager();
        var replaced = manager.Show<UntitledToolTipContext>(null!, Direction.Up, null!, new("first"));
        var current = manager.Show<UntitledToolTipContext>(null!, Direction.Up, null!, new("second"));

        Assert.Equal((ToolTipState.Hidden, ToolTipState.Scheduled), (replaced.state, current.state));
        // HideIfShown accepts a tooltip that is already hidden, whereas a second Hide throws.
        manager.HideIfShown(replaced);
        manager.Hide(current);
        Assert.Equal("Hide is already requested", Assert.Throws<Exception>(() => manager.Hide(current)).Message);
    }
}
