/*
 * Tests the scroll helpers on a small scene made by Build: equal items in a row or column inside a
 * square viewport. Positions are normalized over the scrollable length, which is content minus
 * viewport; horizontally 0 is the start, vertically 1 is. Most expected numbers follow from the
 * child's centre minus half the viewport, divided by that length. The later tests add components
 * to the same view and drive them with engine steps or a simulated pointer.
 */
using System.Collections;
using System.Numerics;
using Orvex;
using Quarn;
using static Orvex.Nodes;

namespace Ui.Tests.Quarn;

/// A viewport of 400 over items of 200, one after the other.
public class ScrollTests
{
    private const float Tolerance = .001f;

    private readonly Engine _engine = new();

    [Theory]
    [InlineData(RectAxis.Horizontal)]
    [InlineData(RectAxis.Vertical)]
    public void AChildIsBroughtToTheMiddleAsFarAsTheContentReaches(RectAxis axis)
    {
        var (view, items) = Build(axis, 9);
        view.SetScrollToChild(items[4]);
        // Nine items make 1800, so 1400 can be scrolled. The centre of item 4 is at 900, less half
        // the viewport is 700, and 700 / 1400 is .5 on both axes.
        Assert.Equal(.5f, view.GetNormalizedPosition(), Tolerance);
        view.SetScrollToChild(items[0]);
        // Centring item 0 would need an offset of -100, which is held at the start of the content.
        Assert.Equal(axis == RectAxis.Horizontal ? 0 : 1, view.GetNormalizedPosition(), Tolerance);
        view.movement = ScrollMovement.Unrestricted;
        view.SetScrollToChild(items[^1]);
        // Unrestricted movement lets the last item reach the middle: 1700 - 200 is 1500, or 100
        // beyond the end. The vertical axis counts down from 1, hence the negative value.
        Assert.Equal(axis == RectAxis.Horizontal ? 1 + 100 / 1400f : -100 / 1400f, view.GetNormalizedPosition(), Tolerance);
    }

    [Fact]
    public void ShortContentStaysAtItsStart()
    {
        var (view, items) = Build(RectAxis.Horizontal, 1);
        // One item of 200 is shorter than the viewport, so there is nothing to scroll and both
        // results must be 0, not a division by zero.
        Assert.Equal((0, 0), (view.GetChildCenteredOnViewportNormalizedValue(items[0]), view.GetChildIndexFloat(.7f)));
    }

    [Fact]
    public void PositionsReadAsFractionalIndices()
    {
        var (view, items) = Build(RectAxis.Horizontal, 5);
        // Without this the first and last items could not be centred, and their values would not
        // read back as whole indices.
        view.movement = ScrollMovement.Unrestricted;
        for (var i = 0; i < items.Length; i++)
            Assert.Equal(i, view.GetChildIndexFloat(view.GetChildCenteredOnViewportNormalizedValue(items[i])), Tolerance);
    }

    [Fact]
    public void OnlyWhatOverlapsTheViewportIsInView()
    {
        var (view, items) = Build(RectAxis.Horizontal, 5);
        // The viewport covers 0 to 400. Item 2 begins at exactly 400, and touching the edge does
        // not count as being in view.
        Assert.Equal([true, true, false, false, false], items.Select(view.CheckIfObjectInScrollView));
        var padding = new Padding(150, 0, 0, 0);
        // The result is in the item's own coordinates around its centre. The item spans -100 to
        // 100 and the left padding covers the first 150, which leaves 50 to 100.
        Assert.Equal(new Rect(50, -100, 50, 200), view.GetVisibleRectInViewport(items[0], padding));
        Assert.Equal(default, view.GetVisibleRectInViewport(items[2], padding));
    }

    [Fact]
    public void ScrollingEasesToItsTarget()
    {
        var (view, items) = Build(RectAxis.Horizontal, 9);
        var progress = new List<float>();
        Run(view, view.ScrollViewportCenterToChild(items[4], .2f, progress.Add));
        _engine.Step(.1f);
        _engine.Step(.1f);
        // Progress is reported at the start and after each step. Half of the time gives .75, as
        // easing out yields 1 - .5 * .5.
        Assert.Equal([0, .75f, 1], progress.Select(value => MathF.Round(value, 3)));
        Assert.Equal(.5f, view.horizontalNormalizedPosition, Tolerance);

        progress.Clear();
        Run(view, view.ScrollToNormalizedValue(.2f, 0, progress.Add));
        // A duration of 0 jumps to the target at once, without an engine step, and reports only
        // the end.
        Assert.Equal([1], progress);
        Assert.Equal(.2f, view.horizontalNormalizedPosition, Tolerance);
    }

    [Theory]
    [InlineData(0, 10)]
    [InlineData(400, 20)]
    [InlineData(300, 15)]
    public void TheDragThresholdFollowsTheDensity(float density, int threshold)
    {
        _engine.device = new Device { density = density };
        ScrollRectUtilities.AdjustDragThreshold(200);
        // The results fit 10 * density / 200, so 300 gives 15; a density of 0 gives 10 and not 0.
        Assert.Equal(threshold, _engine.pointer.dragThreshold);
    }

    [Theory]
    [InlineData(RectAxis.Horizontal, 70, 0)]
    [InlineData(RectAxis.Horizontal, -190, 1)]
    [InlineData(RectAxis.Horizontal, -290, 2)]
    [InlineData(RectAxis.Horizontal, -2000, 8)]
    [InlineData(RectAxis.Vertical, -70, 0)]
    [InlineData(RectAxis.Vertical, 190, 1)]
    [InlineData(RectAxis.Vertical, 2000, 8)]
    public void ACarouselComesToRestOnTheNearestChild(RectAxis axis, float way, int nearest)
    {
        // Children 1 and 2 are centred at offsets 100 and 300. A drag of -190 leaves the content
        // at 190, nearer to child 1, while -290 brings it nearer to child 2.
        var (view, items) = Build(axis, 9);
        var carousel = view.sceneObject.AddComponent<ScrollRectChildAutoScroller>();
        carousel.speedToEnableSnap = 1e6f;
        view.movement = ScrollMovement.Clamped;
        var place = new Vector2(960, 540);
        _engine.pointer.Press(0, place);
        _engine.Step();
        // the first move only begins the drag
        _engine.pointer.Move(0, place += new Vector2(10));
        _engine.Step();
        _engine.pointer.Move(0, place + (axis == RectAxis.Horizontal ? new Vector2(way, 0) : new Vector2(0, way)));
        _engine.Step();
        // Releasing where the pointer already is adds no movement of its own.
        _engine.pointer.Release(0, _engine.pointer.pressed[0].position);
        // Gives the carousel time to come to rest.
        for (var i = 0; i < 40; i++)
            _engine.Step();
        view.movement = ScrollMovement.Unrestricted;
        var ends = ScrollRectChildScroller.GetNormalizedPosition(view, ScrollRectChildScroller.GetChildCenteredOnViewportNormalizedValue(view, items[nearest]));
        Assert.Equal(axis == RectAxis.Horizontal ? ends.X : ends.Y, view.GetNormalizedPosition(), Tolerance);
    }

    [Fact]
    public void ItemsAreOnNearTheViewportAlone()
    {
        var (view, items) = Build(RectAxis.Horizontal, 9);
        var contents = items.Select(item =>
        {
            var content = new SceneObject("content", item.sceneObject);
            item.sceneObject.SetActive(false);
            // The item is off while the component is added, so SetUp has supplied the content
            // before the item is switched on.
            item.sceneObject.AddComponent<ScrollElement>().SetUp(content);
            return content;
        }).ToArray();
        view.sceneObject.AddComponent<ScrollElementsActivator>();
        foreach (var item in items)
            item.sceneObject.SetActive(true);
        _engine.Step();
        // Items 0 and 1 lie in the viewport, and item 2 borders on it and is on as well. At the
        // far end the same holds for 7, 8 and 6.
        Assert.Equal("111000000", On());
        view.horizontalNormalizedPosition = 1;
        _engine.Step();
        _engine.Step();
        Assert.Equal("000000111", On());

        string On() => string.Concat(contents.Select(content => content.activeSelf ? 1 : 0));
    }

    private static void Run(ScrollView view, IEnumerator procedure) => view.StartProcedure(procedure);

    private (ScrollView view, RectTransform[] items) Build(RectAxis axis, int count)
    {
        // The array fixes the nodes: a lazy query would make new boxes on the second pass, and the
        // returned rects would not belong to the content.
        var items = Enumerable.Range(0, count).Select(_ => Box().Size(200, 200)).ToArray();
        var content = axis == RectAxis.Horizontal ? Row(items) : Column(items);
        var canvas = new SceneObject("canvas").AddComponent<Canvas>();
        new Node(canvas.sceneObject).Add(Scroll(axis, content, out var view).Size(400, 400));
        // Runs the layout once, so sizes and positions can be read as soon as Build returns.
        _engine.Step();
        return (view, items.Select(item => item.rect).ToArray());
    }
}
