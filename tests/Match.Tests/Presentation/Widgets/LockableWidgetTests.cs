using Common.Core.Common.Ui.Utilities;
using Common.Ui.Graphics;
using Orvex;
using SkiaSharp;

namespace Match.Tests.Presentation.Widgets;

public class LockableWidgetTests
{
    private static readonly SKColor _bright = new(255, 0, 0);

    /// Saturation 0.4 and value 0.65 of the one above.
    private static readonly SKColor _dim = new(166, 99, 99);

    private readonly Engine _engine = new();
    private readonly SceneObject _widget;
    private readonly Image _image;

    public LockableWidgetTests()
    {
        var canvas = new SceneObject("canvas");
        canvas.AddComponent<Canvas>();
        _widget = new SceneObject("widget", canvas);
        _image = Add(_widget);
    }

    [Fact]
    public void ALockedWidgetIsDimOnceAndGetsItsColoursBack()
    {
        var particles = new SceneObject("particles", _widget).AddComponent<ParticleSystem>();
        var shine = _image.sceneObject.AddComponent<ShineEffect>();
        shine.shineColor = Color.Clear;
        var lockable = _widget.AddComponent<LockableWidget>();
        _engine.Step();
        lockable.SetLocked(true);
        Assert.Equal((_dim, false, false), (See(), particles.sceneObject.activeSelf, shine.enabled));
        lockable.SetLocked(false);
        lockable.SetLocked(true);
        Assert.Equal(_dim, See());
        lockable.SetLocked(false);
        Assert.Equal((_bright, true, true), (See(), particles.sceneObject.activeSelf, shine.enabled));
    }

    [Fact]
    public void ADisconnectedPlayerIsDimButForWhatIsExempt()
    {
        var sign = new SceneObject("disconnected", _widget);
        var lockable = _widget.AddComponent<LockableConnectedWidget>();
        lockable.SetUp(sign);
        lockable.Prepare(false, false);
        Assert.Equal((_dim, true), (See(), sign.activeSelf));
        lockable.Prepare(false, true);
        Assert.Equal((_bright, false), (See(), sign.activeSelf));
        lockable.SetUp(sign, _image.transform);
        lockable.SetConnected(false);
        Assert.Equal((_bright, true), (See(), sign.activeSelf));
    }

    private static Image Add(SceneObject parent)
    {
        var image = new SceneObject("image", parent).AddComponent<Image>();
        image.rect.sizeDelta = new(40);
        image.color = Color.Hex(0xFF0000);
        return image;
    }

    private SKColor See()
    {
        _engine.Step();
        using var picture = new SKBitmap(1920, 1080);
        using var canvas = new SKCanvas(picture);
        _engine.Render(canvas, 1920, 1080);
        return picture.GetPixel(960, 540);
    }
}
