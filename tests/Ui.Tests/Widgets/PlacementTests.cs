/*
 * Checks where things end up on the screen: shared areas of rects, a cover for the whole screen, a
 * follower, a turned picture and links within text. Each test hangs its objects under one canvas,
 * steps the engine so that layout and input take effect, and then reads world rects, widget flags
 * or rendered pixels. Find and Click turn a letter's index into a pointer position, while Look
 * renders a frame and samples one pixel in each half of an image.
 */
using System.Numerics;
using Orvex;
using QuarnMobile.Ui.FullScreenRect;
using QuarnMobile.Ui.MeshUv;
using QuarnMobile.Ui.RectTransformUtilities;
using QuarnMobile.Ui.Widgets.HyperlinkWidget;
using QuarnMobile.Ui.Widgets.SelfPositionActualize;
using SkiaSharp;

namespace Ui.Tests.Widgets;

public class PlacementTests
{
    /// <summary>
    /// Field initialisers run from top to bottom, so the engine exists before the first scene
    /// object is made.
    /// </summary>
    private readonly Engine _engine = new();
    private readonly SceneObject _canvas = new("canvas");

    public PlacementTests() => _canvas.AddComponent<Canvas>();

    /// <summary>
    /// The fixed rect spans 0 to 10 both ways. The first case begins at x = 10 and only touches it,
    /// which must give a rect of zeros and not a strip without width. The last spans x from -5 to
    /// 25 and y from 2 to 5, which leaves x 0 to 10 and y 2 to 5.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 5, 5, 0, 0, 0, 0)]
    [InlineData(5, 5, 10, 10, 5, 5, 5, 5)]
    [InlineData(-5, 2, 30, 3, 0, 2, 10, 3)]
    public void TheIntersectionOfRectsThatOnlyTouchIsEmpty(
        float x, float y, float width, float height, float sharedX, float sharedY, float sharedWidth, float sharedHeight)
        => Assert.Equal(
            new Rect(sharedX, sharedY, sharedWidth, sharedHeight),
            new Rect(0, 0, 10, 10).GetIntersection(new Rect(x, y, width, height)));

    [Fact]
    public void AFullScreenRectCoversTheScreenFromAnywhere()
    {
        _engine.SetScreenSize(new Vector2(1280, 720));
        var corner = new SceneObject("corner", _canvas);
        corner.rect.pivot = Vector2.Zero;
        corner.rect.sizeDelta = new Vector2(300, 200);
        // The parent is moved off and has a size of its own, so the cover has to make up for both.
        corner.rect.anchoredPosition = new Vector2(70, -130);
        var cover = new SceneObject("cover", corner).AddComponent<FullScreenRect>();
        _engine.Step();
        _engine.Step();
        var place = cover.rect.worldRect;
        // The distances of both corners are added up, which leaves less than 2 units for rounding.
        Assert.True(Vector2.Distance(place.min, Vector2.Zero) + Vector2.Distance(place.max, _engine.screenSize) < 2, $"{place}");
    }

    [Fact]
    public void AFollowerStaysOverItsTargetUntilThatIsTakenAway()
    {
        var grown = new SceneObject("grown dialog", _canvas);
        // The target is scaled and has its pivot in a corner, while the follower hangs on the
        // plain canvas. Copying local values would fail: 80 × 60 is 120 × 90 in the world.
        grown.transform.localScale = new Vector3(1.5f, 1.5f, 1);
        var target = new SceneObject("target", grown).rect;
        target.pivot = Vector2.One;
        target.sizeDelta = new Vector2(80, 60);
        var follower = new SceneObject("follower", _canvas).AddComponent<SizedFollower>();
        var provider = new DynamicRectTransformProvider(target.ToRectTransformProvider());
        follower.Prepare(provider);
        // No frame has run since Prepare, so the first placing must happen at once.
        Assert.Equal(target.worldRect, follower.rect.worldRect);
        target.anchoredPosition = new Vector2(200, 100);
        _engine.Step();
        Assert.Equal(target.worldRect, follower.rect.worldRect);
        // With the target taken away the follower has to stay behind when the rect moves on.
        provider.ResetTarget();
        target.anchoredPosition = Vector2.Zero;
        _engine.Step();
        Assert.NotEqual(target.worldRect, follower.rect.worldRect);
    }

    [Fact]
    public void APictureTurnsWithinItsImage()
    {
        var image = new SceneObject("image", _canvas);
        image.rect.sizeDelta = new Vector2(10);
        image.AddComponent<Image>().sprite = Paint(SKColors.Red, SKColors.Blue);
        Assert.Equal((SKColors.Red, SKColors.Blue), Look(image));
        // Half a turn swaps the colours, while Look still samples the same two places of the
        // image.
        image.AddComponent<MeshUvModifier>().angleZ = 180;
        Assert.Equal((SKColors.Blue, SKColors.Red), Look(image));
    }

    [Fact]
    public void ALinkIsRememberedUntilReset()
    {
        var text = new SceneObject("text", _canvas).AddComponent<Text>();
        // Letters are counted without tags in "Terms and nothing": 2 is in the first link, 7 in
        // the plain "and", and 12 in the link with an empty name, which must not count as clicked.
        text.text = "<link=terms>Terms</link> and <link=>nothing</link>";
        text.rect.sizeDelta = text.preferredSize;
        var links = text.sceneObject.AddComponent<HyperlinkWidget>();
        links.HighlightViewedLinks(Color.Black);
        Click(text, 2);
        Assert.Equal((true, "terms"), (links.hasLinkClicked, links.linkClicked));
        links.ResetClicked();
        Click(text, 7);
        Click(text, 12);
        Assert.Equal((false, ""), (links.hasLinkClicked, links.linkClicked));
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(7, false)]
    public void TheMouseShowsWhereALinkIs(int letter, bool isLink)
    {
        var text = new SceneObject("text", _canvas).AddComponent<Text>();
        text.text = "<link=terms>Terms</link> and rules";
        text.rect.sizeDelta = text.preferredSize;
        text.sceneObject.AddComponent<HyperlinkWidget>();
        _engine.pointer.Move(-1, Find(text, letter));
        _engine.Step();
        Assert.Equal(isLink, _engine.pointer.isOverGrip);
    }

    private static Vector2 Find(Text text, int letter)
    {
        // Takes the middle between this letter's place and the next, so the pointer lands on the
        // letter and not on its edge, then turns it from local to world space.
        var point = text.transform.TransformPoint(new Vector3((text.PlaceOf(letter) + text.PlaceOf(letter + 1)) / 2, 0));
        return new Vector2(point.X, point.Y);
    }

    private void Click(Text text, int letter)
    {
        var point = Find(text, letter);
        _engine.pointer.Press(0, point);
        _engine.pointer.Release(0, point);
        _engine.Step();
    }

    /// Left and right half.
    private static Sprite Paint(SKColor left, SKColor right) => new(new Vector2(10), (canvas, rect, _) =>
    {
        // The left colour fills the whole rect first; the right one then covers it from the middle
        // on.
        using var paint = new SKPaint { Color = left };
        canvas.DrawRect(rect, paint);
        paint.Color = right;
        canvas.DrawRect(new SKRect(rect.MidX, rect.Top, rect.Right, rect.Bottom), paint);
    });

    private (SKColor left, SKColor right) Look(SceneObject image)
    {
        _engine.Step();
        using var picture = new SKBitmap(1920, 1080);
        using var canvas = new SKCanvas(picture);
        _engine.Render(canvas, 1920, 1080);
        var place = image.rect.worldRect;
        // World Y grows upwards and bitmap rows count downwards, hence 1080 - y. The further 5
        // leads to the middle of an image 10 high: with its lower edge at 535, row 540 is read.
        // The steps of 2 and 3 keep the samples clear of the sides.
        return (picture.GetPixel((int)place.x + 2, 1080 - (int)place.y - 5), picture.GetPixel((int)place.xMax - 3, 1080 - (int)place.y - 5));
    }

    private sealed class SizedFollower : PreparableSelfPositionActualizeWidget
    {
        /// <summary>
        /// Set in the constructor so that the mode holds before Prepare; the test expects the
        /// follower to take on the target's size as well as its place.
        /// </summary>
        public SizedFollower() => mode = Mode.RectTransform;
    }
}
