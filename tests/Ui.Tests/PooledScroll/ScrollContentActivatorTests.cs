/*
 * Tests a scroll list that gives widgets only to the rows in view. Each row is a Proxy with a
 * placeholder in the content, and it borrows a Row widget from a shared WidgetPool while it can be
 * seen. The constructor builds the canvas, scroll view, pool root and template; Fill then adds the
 * rows and the activator. After that ScrollBy moves the content and steps the engine, and Seen
 * tells which proxies hold a widget.
 */
using System.Numerics;
using Orvex;
using QuarnMobile.Ui.PooledScroll;
using static Orvex.Nodes;

namespace Ui.Tests.PooledScroll;

public class ScrollContentActivatorTests
{
    private const int RowHeight = 100;
    /// <summary>
    /// Gives a viewport 500 high, so exactly five rows fit when the content stands at a multiple of
    /// RowHeight.
    /// </summary>
    private const int SeenRows = 5;

    private readonly Engine _engine = new();
    private readonly RectTransform _poolRoot;
    private readonly ScrollView _scroll;
    private readonly ContentRoot _content;
    private readonly Row _template;

    public ScrollContentActivatorTests()
    {
        var canvas = new SceneObject("canvas").AddComponent<Canvas>();
        new Node(canvas.sceneObject).Add(Scroll(RectAxis.Vertical, Column().Stretch().As(out _content), out _scroll)
            .Add(Box().Fill().As(out _poolRoot)).Size(400, SeenRows * RowHeight));
        Original(out _template);
    }

    [Fact]
    public void OnlySeenRowsHaveWidgetsAndThoseWander()
    {
        var (rows, list) = Fill(1000);
        _engine.Step();
        Assert.Equal([0, 1, 2, 3, 4], Seen(rows));
        var wanderer = rows[0].widget;
        // Row 0 leaves at the top as row 5 enters at the bottom, and the freed widget is handed on
        // instead of a new one being made.
        ScrollBy(RowHeight);
        Assert.Equal([1, 2, 3, 4, 5], Seen(rows));
        Assert.Same(wanderer, rows[5].widget);
        Assert.Equal("5", rows[5].widget!.label.text);
        Assert.Equal(rows[5].placeholder.rect.worldRect, rows[5].widget!.rect.worldRect);
        // The offset is now 150 and the viewport covers 150 to 650, so rows 1 and 6 are each half
        // in view and six widgets are needed.
        ScrollBy(RowHeight / 2);
        Assert.Equal([1, 2, 3, 4, 5, 6], Seen(rows));

        list.Dispose();
        Assert.Empty(Seen(rows));
        // After Dispose the widgets are back in the pool, and further scrolling must not bring
        // them out again.
        ScrollBy(RowHeight * 9);
        Assert.Empty(Seen(rows));
    }

    [Fact]
    public void ContentThatComesBackIsFilledAnew()
    {
        var (rows, list) = Fill(20);
        _content.sceneObject.SetActive(false);
        // A rebuild asked for while the content is off throws; switching the content on and
        // stepping is enough to fill it.
        Assert.Equal("Trying to rebuild disabled scroll content", Assert.Throws<Exception>(list.ForceRebuild).Message);
        _content.sceneObject.SetActive(true);
        _engine.Step();
        Assert.Equal([0, 1, 2, 3, 4], Seen(rows));
    }

    [Fact]
    public void RowsFollowAListThatGetsWider()
    {
        var (rows, _) = Fill(20);
        _engine.Step();
        _scroll.rect.SetSize(RectAxis.Horizontal, 600);
        _engine.Step();
        Assert.Equal(600, rows[0].placeholder.rect.size.X);
        // The widget lives under the pool root, not under its placeholder, so its rectangle has to
        // be carried over whenever the placeholder changes.
        Assert.Equal(rows[0].placeholder.rect.worldRect, rows[0].widget!.rect.worldRect);
    }

    [Fact]
    public void AWidgetIsShownAndHiddenInTurn()
    {
        // This proxy belongs to no list and so never gets a placeholder, which is why
        // RefreshPosition fails even while the widget is shown.
        var row = new Proxy(CreatePool(new ActivationWidgetPoolFactory()), "");
        Assert.Equal("No widget to hide", Assert.Throws<Exception>(row.Hide).Message);
        row.Show();
        Assert.Equal("Widget is already shown", Assert.Throws<Exception>(row.Show).Message);
        Assert.Equal("Widget placeholder is not set", Assert.Throws<Exception>(row.RefreshPosition).Message);
    }

    [Fact]
    public void FreeWidgetsAreOffOrAboveTheScreen()
    {
        var switched = CreatePool(new ActivationWidgetPoolFactory());
        var widget = switched.Get();
        switched.Release(widget);
        Assert.False(widget.sceneObject.activeSelf);
        Assert.Same(widget, switched.Get());
        Assert.True(widget.sceneObject.activeSelf);

        var parked = CreatePool(new OutOfBoundsWidgetPoolFactory());
        widget = parked.Get();
        parked.Release(widget);
        Assert.True(widget.sceneObject.activeSelf);
        // The parked widget stays active with its lower edge one and a half screen heights up:
        // 1620 for a height of 1080. After the resize it is taken and released again, and then
        // sits at 3240.
        Assert.Equal(1080 * 1.5f, widget.rect.worldRect.yMin);
        _engine.SetScreenSize(new(3840, 2160));
        _engine.Step();
        parked.Release(parked.Get());
        Assert.Equal(2160 * 1.5f, widget.rect.worldRect.yMin);
    }

    [Fact]
    public void AThousandRowsScrollWithoutAllocation()
    {
        Fill(1000);
        // twice the same way: the first time makes the widgets and warms up what the runtime keeps
        ScrollFar();
        ScrollFar();
        // The counter covers the current thread only, which is the one that steps the engine here.
        var before = GC.GetAllocatedBytesForCurrentThread();
        ScrollFar();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void ScrollFar()
        {
            // Position 1 is the top. From there 60 steps of 37 cover 2220, so about 22 rows pass
            // through the viewport in each run.
            _scroll.verticalNormalizedPosition = 1;
            for (var i = 0; i < 60; i++)
                ScrollBy(37);
        }
    }

    private (Proxy[] rows, ScrollContentActivator list) Fill(int count)
    {
        var pool = CreatePool(new ActivationWidgetPoolFactory());
        // The rows share one pool, which is what lets a widget wander between them; the label text
        // is the row's index.
        var rows = Enumerable.Range(0, count).Select(i => new Proxy(pool, $"{i}")).ToArray();
        return (rows, new ScrollContentActivator(_scroll, _content, null, _content.rect, rows));
    }

    private WidgetPool<Row> CreatePool(IWidgetPoolFactory factory) => new(_poolRoot, _template, factory);

    private void ScrollBy(float way)
    {
        // A positive way moves the content up and brings later rows into view; the step lets the
        // list respond.
        _content.rect.anchoredPosition += new Vector2(0, way);
        _engine.Step();
    }

    private static int[] Seen(Proxy[] rows) => Enumerable.Range(0, rows.Length).Where(i => rows[i].hasWidget).ToArray();

    private sealed class Row : KelvoBehavior
    {
        private Text _label = null!;

        public Text label => _label;

        protected override Node Build() => Row(Text("").As(out _label)).Size(400, RowHeight);
    }

    private sealed class Proxy(WidgetPool<Row> pool, string text) : BaseStaticSizeWidgetProxy<Row>(pool)
    {
        protected override void FillInternal(Row widget) => widget.label.text = text;

        /// <summary>
        /// Nothing to clear, since the label is the only thing filled in and the next FillInternal
        /// overwrites it.
        /// </summary>
        protected override void ClearInternal(Row widget) { }
    }
}
