/*
 * Checks where rows, columns, grids and scrolled content put their parts. A test builds a tree of
 * nodes and passes it to Show, which hangs it on a new canvas and steps the engine, since sizes
 * and places are read after a frame has arranged them. Changes made later need a further Step.
 * AssertPlace compares a part with its parent through Place, where x and y are the lower left
 * corner measured from the parent's position.
 */
using System.Numerics;
using static Orvex.Nodes;

namespace Orvex;

public class LayoutTests
{
    private readonly Engine _engine = new();

    [Fact]
    public void ARowSharesTheRoomThatFixedPartsLeave()
    {
        Show(Row(Box().Size(100, 50).As(out var first), Spacer().As(out var middle), Box().Size(60, 400).As(out var last))
            .Padding(10, 20).Spacing(5).Size(500, 200));
        // The padding leaves 480 by 160. Two gaps of 5 and the fixed 100 and 60 take 170 of the
        // width, so the spacer gets 310. The last box keeps its height of 400 and sticks out
        // evenly above and below.
        AssertPlace(first, -240, -25, 100, 50);
        AssertPlace(middle, -135, -80, 310, 160);
        AssertPlace(last, 180, -200, 60, 400);
    }

    [Fact]
    public void AFittedColumnFollowsItsContent()
    {
        Show(Column(Row(Box().Size(100, 50), Box().Size(60, 80).As(out var part)), Box().Size(30, 20).As(out var low))
            .Padding(7).Spacing(3).Fit().As(out var column));
        // Width is 100 + 60 + 2 * 7 = 174, height 80 + 3 + 20 + 2 * 7 = 117. A part that is
        // switched off or destroyed takes its gap with it.
        Assert.Equal(new Vector2(174, 117), column.rect.size);
        part.Active(false);
        _engine.Step();
        Assert.Equal(new Vector2(114, 87), column.rect.size);
        low.sceneObject.Destroy();
        _engine.Step();
        Assert.Equal(new Vector2(114, 64), column.rect.size);
    }

    [Fact]
    public void WhatIsTooLongShrinksTowardItsLeastSize()
    {
        Show(Row(
            Box().With<LayoutElement>(element => (element.minWidth, element.preferredWidth) = (50, 150)).As(out var soft),
            Box().Size(200, 10).As(out var hard)).Size(300, 100));
        // The hard box leaves 100 of the 300, which lies between the least width of 50 and the
        // preferred 150.
        Assert.Equal(100, soft.rect.size.X);
        Assert.Equal(200, hard.rect.size.X);
    }

    /// <summary>
    /// With 0 columns the width decides: 320 holds three cells (3 * 100 + 2 * 5 = 310), so x starts
    /// at -155 and the fourth cell opens a second row.
    /// </summary>
    [Theory]
    [InlineData(0, 320, -155, -52.5f)]
    [InlineData(0, 215, -102.5f, -52.5f)]
    [InlineData(4, 500, -207.5f, -25)]
    public void AGridWraps(int columns, float width, float firstX, float fourthY)
    {
        var cells = Enumerable.Range(0, 4).Select(_ => Box()).ToArray();
        Show(Grid(100, 50, columns, cells).Spacing(5).Size(width, 200).Align(Anchor.Center).As(out var grid));
        Assert.Equal(firstX, Place(cells[0], grid).x);
        Assert.Equal(fourthY, Place(cells[3], grid).y);
    }

    [Fact]
    public void AScrolledColumnGrowsWithItsContentAndKeepsTheWidth()
    {
        Show(Scroll(RectAxis.Vertical, Column(Many(6, out Line[] lines)).Stretch(), out var view).Size(300, 200));
        Assert.Equal(new Vector2(300, 480), view.content!.size);
        Assert.Equal(300, lines[0].rect.size.X);
        Assert.Equal(1, view.verticalNormalizedPosition);
        // Position 1 is the top: the content's upper edge meets the view's at 100, so its lower
        // edge lies at 100 - 480 = -380.
        AssertPlace(new Node(view.content.sceneObject), -150, -380, 300, 480);
    }

    [Fact]
    public void WhatFillsAColumnBecomesNarrowerWithIt()
    {
        Show(Column(Box().Height(20).As(out var bar)).Stretch().Size(300, 50).As(out var column));
        column.Size(200, 50);
        _engine.Step();
        AssertPlace(bar, -100, -10, 200, 20);
    }

    [Fact]
    public void AStillFrameArrangesNothing()
    {
        Show(Row(Box().Size(100, 50)).Size(500, 200).As(out var row));
        // Lowered by hand, so that the next step shows whether it raises the flag again.
        _engine.canvases[0].isDirty = false;
        _engine.Step();
        Assert.False(_engine.canvases[0].isDirty);
        row.Size(400, 200);
        _engine.Step();
        Assert.True(_engine.canvases[0].isDirty);
    }

    private void Show(Node node)
    {
        var canvas = new SceneObject("canvas");
        canvas.AddComponent<Canvas>();
        new Node(canvas).Add(node);
        _engine.Step();
    }

    private static Rect Place(Node part, Node within)
    {
        // The corner is in world units but the size in the rect's own, so the two fit together
        // while nothing above is scaled.
        var corner = part.rect.TransformPoint(new Vector3(part.rect.rect.min, 0)) - within.rect.position;
        return new Rect(new Vector2(corner.X, corner.Y), part.rect.size);
    }

    private static void AssertPlace(Node part, float x, float y, float width, float height)
        => Assert.Equal(new Rect(x, y, width, height), Place(part, new Node(part.sceneObject.parent!)));

    private sealed class Line : KelvoBehavior
    {
        protected override Node Build() => Box().Height(80);
    }
}
