/*
 * Checks how a ScrollView moves its content by position, drag, fling and wheel, and how soft ends
 * follow from that. The constructor builds a view 400 wide around content 1000 wide, which leaves
 * 600 to scroll, sideways only. The content is centered, so its x runs from 300 at the start to
 * -300 at the end. Drag and Settle play pointer input and let frames pass until the movement has
 * died down.
 */
using System.Numerics;

namespace Orvex;

public class ScrollViewTests
{
    private readonly Engine _engine = new();
    private readonly ScrollView _view;

    public ScrollViewTests()
    {
        var canvas = new SceneObject("canvas");
        canvas.AddComponent<Canvas>();
        var area = new SceneObject("view", canvas);
        area.rect.sizeDelta = new Vector2(400, 300);
        area.AddComponent<TouchArea>();
        _view = area.AddComponent<ScrollView>();
        _view.content = new SceneObject("content", area).rect;
        _view.content.sizeDelta = new Vector2(1000, 300);
        _view.vertical = false;
    }

    [Theory]
    [InlineData(0, 300)]
    [InlineData(1, -300)]
    [InlineData(.25f, 150)]
    public void TheNormalizedPositionPutsTheContent(float value, float x)
    {
        _view.horizontalNormalizedPosition = value;
        Assert.Equal(x, _view.content!.anchoredPosition.X, .01f);
        Assert.Equal(value, _view.normalizedPosition.X, .001f);
    }

    [Theory]
    [InlineData(ScrollMovement.Elastic, true)]
    [InlineData(ScrollMovement.Clamped, false)]
    public void APullBeyondTheEndComesBack(ScrollMovement movement, bool goesBeyond)
    {
        _view.movement = movement;
        _view.horizontalNormalizedPosition = 0;
        var values = new List<Vector2>();
        // Subscribed after the position is set, so the list holds what the pull and the return
        // report.
        _view.onValueChanged += values.Add;
        Drag(new Vector2(150, 80));
        Assert.Equal(goesBeyond, _view.content!.anchoredPosition.X > 300);
        // The pull also goes 80 upward, which has no effect because vertical is off.
        Assert.Equal(0, _view.content.anchoredPosition.Y);
        Settle();
        Assert.Equal(300, _view.content.anchoredPosition.X, .5f);
        Assert.Equal(goesBeyond, values.Exists(value => value.X < 0));
    }

    [Fact]
    public void AFlingRunsOnAndAPressStopsIt()
    {
        _view.horizontalNormalizedPosition = 0;
        Drag(new Vector2(-60, 0));
        var atRelease = _view.content!.anchoredPosition.X;
        _engine.Step();
        _engine.Step();
        Assert.True(_view.content.anchoredPosition.X < atRelease);
        _engine.pointer.Press(0, new Vector2(960, 540));
        _engine.Step();
        // Read one step after the press; the pointer is still down, so the next step must leave
        // the content where it is.
        var stopped = _view.content.anchoredPosition.X;
        _engine.Step();
        Assert.Equal(stopped, _view.content.anchoredPosition.X);
    }

    [Fact]
    public void ANotchOfTheWheelMovesByOneEntryAndStopsAtTheEnd()
    {
        _view.horizontalNormalizedPosition = 0;
        var row = _view.content!.sceneObject.AddComponent<RowLayout>();
        row.spacing = 20;
        for (var i = 0; i < 7; i++)
            new SceneObject("entry", row.sceneObject).AddComponent<LayoutElement>().preferredWidth = 120;
        _engine.Step();

        Turn(-1);
        // One entry is its width of 120 plus the spacing of 20, so a notch moves by 140.
        Assert.Equal(300 - 140, _view.content.anchoredPosition.X, .5f);
        Turn(-2);
        Assert.Equal(300 - 3 * 140, _view.content.anchoredPosition.X, .5f);
        Turn(-9);
        // Nine more notches would lead far past the end, so the content stops at -300.
        Assert.Equal(-300, _view.content.anchoredPosition.X, .5f);

        void Turn(int notches)
        {
            // Notches go out one by one with no step between them, so they have to add up before
            // the movement settles.
            for (var notch = 0; notch < Math.Abs(notches); notch++)
                _engine.pointer.Wheel(new Vector2(960, 540), new Vector2(0, Math.Sign(notches)));
            Settle();
        }
    }

    [Theory]
    [InlineData(0, 0, 40)]
    [InlineData(.5f, 40, 40)]
    [InlineData(.95f, 40, 30)]
    [InlineData(1, 40, 0)]
    public void TheEndsBeyondWhichThereIsMoreAreSoft(float value, float left, float right)
    {
        var mask = _view.sceneObject.AddComponent<Mask>();
        _view.sceneObject.AddComponent<SoftEnds>();
        _view.horizontalNormalizedPosition = value;
        _engine.Step();
        // A soft end is as wide as what is hidden there, up to 40: at .95 the right side hides 600
        // * .05 = 30.
        Assert.Equal(new SoftEdges(new Padding(left, right, 0, 0)), mask.soft);
    }

    private void Drag(Vector2 way)
    {
        var from = new Vector2(960, 540);
        _engine.pointer.Press(0, from);
        // Moves in five parts with a frame after each, so that the view sees a speed. A way of 60
        // makes parts of 12, enough to begin a drag with the first.
        for (var step = 1; step <= 5; step++)
        {
            _engine.pointer.Move(0, from + way * step / 5);
            _engine.Step();
        }
        _engine.pointer.Release(0, from + way);
        _engine.Step();
    }

    private void Settle()
    {
        for (var i = 0; i < 120; i++)
            _engine.Step();
    }
}
