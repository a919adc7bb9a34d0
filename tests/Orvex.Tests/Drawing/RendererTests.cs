using System.Numerics;
using Orvex;
using SkiaSharp;

namespace Tests.Drawing;

public class RendererTests
{
    // large enough to be drawn in bands
    private const int Width = 480;
    private const int Height = 270;

    private readonly Engine _engine = new();
    private readonly Random _random = new(7);
    private readonly List<SceneObject> _objects = [];

    public RendererTests() => _engine.SetScreenSize(new Vector2(Width, Height));

    [Fact]
    public void AnUpdatedSurfaceEqualsOneDrawnAnew()
    {
        using var kept = CreateSurface();
        var canvas = AddCanvas(0);
        AddCanvas(1);
        new SceneObject("Camera").AddComponent<Camera>();
        for (var i = 0; i < 400; i++)
        {
            Change(canvas);
            _engine.Step();
            _engine.renderer.Update(kept);
            ForgetGroups();
            using var anew = CreateSurface();
            _engine.Render(anew.Canvas, Width, Height);
            // soft edges come out slightly different when only a part is drawn
            Assert.True(LargestDifference(kept, anew) < 64, $"They differ after change {i}");
        }
    }

    [Fact]
    public void AStillScreenIsNotDrawnAgain()
    {
        using var surface = CreateSurface();
        var box = AddBox(AddCanvas(0).sceneObject);
        _engine.Step();
        Assert.True(_engine.renderer.Update(surface));
        _engine.Step();
        Assert.False(_engine.renderer.Update(surface));
        box.rect.anchoredPosition += new Vector2(10);
        _engine.Step();
        Assert.True(_engine.renderer.Update(surface));

        var nothing = new SceneObject("Nothing", box).AddComponent<ShapeGraphic>();
        nothing.shape = new Polygon([]);
        Assert.False(_engine.renderer.Update(surface));
        nothing.rect.anchoredPosition += new Vector2(10);
        Assert.False(_engine.renderer.Update(surface));
    }

    [Fact]
    public void AFadeCoversItsObjectsAsOnePicture()
    {
        using var surface = CreateSurface();
        var group = new SceneObject("Group", AddCanvas(0).sceneObject);
        group.rect.Stretch();
        group.AddComponent<CanvasGroup>().alpha = .5f;
        AddBox(group, Color.White);
        AddBox(group, Color.White);
        _engine.Step();
        _engine.renderer.Update(surface);
        using var pixels = surface.PeekPixels();
        Assert.InRange(pixels.GetPixelColor(Width / 2, Height / 2).Red, 126, 129);
    }

    [Fact]
    public void TheLastPictureFadesAwayOverTheNextWhichGoesOnMeanwhile()
    {
        using var surface = CreateSurface();
        var canvas = AddCanvas(0).sceneObject;
        var (gone, moving) = (AddBox(canvas, Color.White), AddBox(canvas));
        moving.rect.anchoredPosition = new Vector2(-700, 0);
        Update();
        _engine.renderer.FadeLastPicture();
        gone.SetActive(false);
        using var pixels = surface.PeekPixels();
        var shades = Enumerable.Range(0, 15).Select(frame =>
        {
            moving.rect.anchoredPosition += new Vector2(0, 10);
            // what opens may take a while
            Update(frame == 1 ? .5f : 1 / 60f);
            return pixels.GetPixelColor(Width / 2, Height / 2).Red;
        }).ToList();
        Assert.Equal(shades.OrderDescending(), shades);
        Assert.True(shades[0] > 240 && shades[5] is > 100 and < 200, string.Join(' ', shades));

        Assert.False(Update());
        using var anew = CreateSurface();
        _engine.Render(anew.Canvas, Width, Height);
        Assert.InRange(LargestDifference(surface, anew), 0, 64);

        bool Update(float seconds = 1 / 60f)
        {
            _engine.Step(seconds);
            return _engine.renderer.Update(surface);
        }
    }

    [Fact]
    public void WhatACanvasCoversIsDrawnOnlyWhenItIsSeenAgain()
    {
        using var surface = CreateSurface();
        var below = AddBox(AddCanvas(0).sceneObject, Color.White).GetComponent<Box>()!;
        var cover = AddCanvas(1);
        _engine.renderer.Update(surface);
        var drawings = below.drawings;
        cover.coversScreen = true;
        below.color = Color.Hex(0xFF0000);
        _engine.renderer.Update(surface);
        Assert.Equal(drawings, below.drawings);
        cover.enabled = false;
        _engine.renderer.Update(surface);
        using var pixels = surface.PeekPixels();
        Assert.Equal(SKColors.Red, pixels.GetPixelColor(Width / 2, Height / 2));
    }

    [Fact]
    public void AGroupThatMovesAndFadesIsNotPaintedAgain()
    {
        using var surface = CreateSurface();
        var group = new SceneObject("Group", AddCanvas(0).sceneObject).AddComponent<CanvasGroup>();
        var masked = AddBox(group.sceneObject);
        masked.AddComponent<Mask>();
        var box = AddBox(masked, Color.White);
        box.rect.localScale = new Vector3(.8f);
        // with the usual density, a quarter, everything is worked out exactly
        _engine.SetScreenSize(new Vector2(Width - 13, Height));
        group.alpha = .5f;
        _engine.renderer.Update(surface);
        var painted = group.picture.trace.version;
        for (var i = 0; i < 10; i++)
        {
            group.alpha += .01f;
            group.rect.anchoredPosition += new Vector2(7.3f);
            box.SetDrawingDirty();
            Assert.True(_engine.renderer.Update(surface));
        }
        Assert.Equal(painted, group.picture.trace.version);
        box.rect.anchoredPosition += new Vector2(100);
        _engine.renderer.Update(surface);
        Assert.NotEqual(painted, group.picture.trace.version);
    }

    [Fact]
    public void WhatStandsEnlargedIsRecordedWithThePixelsOfItsSize()
    {
        using var surface = CreateSurface();
        var group = new SceneObject("Group", AddCanvas(0).sceneObject).AddComponent<CanvasGroup>();
        var box = AddBox(group.sceneObject).GetComponent<Box>()!;
        Show(1);
        var usual = box.drawnDensity;

        for (var scale = 1.1f; scale < 2; scale += .1f)
            Show(scale);
        // it overshoots
        Show(2.1f);
        Show(2.1f);
        Assert.Equal(1, box.drawings);
        for (var i = 0; i < 5; i++)
            Show(2);
        Assert.Equal((2, 2 * usual), (box.drawings, box.drawnDensity));

        // neither a breath nor a fade changes that
        for (var i = 0; i < 100; i++)
            Show(2 + .02f * (1 - MathF.Cos(i * .06f)));
        Show(2);
        group.alpha = .5f;
        Show(2);
        Assert.Equal(2, box.drawings);

        void Show(float scale)
        {
            group.rect.localScale = new Vector3(scale);
            _engine.Step();
            _engine.renderer.Update(surface);
        }
    }

    private void Change(Canvas canvas)
    {
        var target = _objects.Count > 0 ? _objects[_random.Next(_objects.Count)] : null;
        switch (_random.Next(10))
        {
            case 0 or 1 when _objects.Count < 40:
                AddBox(target ?? canvas.sceneObject);
                break;
            case 2:
                target?.Destroy();
                _objects.RemoveAll(item => item.isDestroyed || !item.rect.root.name.StartsWith("Canvas"));
                break;
            case 3:
                target?.SetActive(!target.activeSelf);
                break;
            case 4:
                target?.transform.SetAsLastSibling();
                break;
            case 5 when target != null:
                target.GetOrAdd<CanvasGroup>().alpha = _random.NextSingle() * 1.2f - .1f;
                break;
            case 6 when target != null:
                var mask = target.GetOrAdd<Mask>();
                (mask.cornerRadius, mask.isHole) = (_random.Next(20), _random.Next(2) == 0);
                mask.soft = new(new Padding(_random.Next(2) * 40));
                break;
            case 7 when target != null:
                target.GetComponent<Box>()!.color = RandomColor();
                break;
            case 8 when target != null:
                target.rect.localEulerAngles = new Vector3(0, 0, _random.Next(90));
                target.rect.sizeDelta = new Vector2(_random.Next(100, 900), _random.Next(100, 900));
                break;
            case 9 when target != null:
                target.rect.anchoredPosition += new Vector2(_random.Next(-200, 200), _random.Next(-200, 200));
                target.rect.localScale = _random.Next(4) == 0 ? Vector3.Zero : Vector3.One;
                break;
        }
    }

    /// What they kept may be just what is wrong.
    private void ForgetGroups()
    {
        foreach (var item in _objects)
        {
            item.group?.picture.Forget();
            item.SetDrawingDirty();
        }
    }

    private Canvas AddCanvas(int order)
    {
        var canvas = new SceneObject($"Canvas {order}").AddComponent<Canvas>();
        canvas.sortOrder = order;
        return canvas;
    }

    private SceneObject AddBox(SceneObject parent, Color? color = null)
    {
        var added = new SceneObject("Box", parent);
        added.rect.sizeDelta = new Vector2(400, 300);
        if (color == null)
            added.rect.anchoredPosition = new Vector2(_random.Next(-600, 600), _random.Next(-300, 300));
        added.AddComponent<Box>().color = color ?? RandomColor();
        _objects.Add(added);
        return added;
    }

    private Color RandomColor() => new(_random.NextSingle(), _random.NextSingle(), _random.NextSingle(), .8f);

    private static SKSurface CreateSurface() => SKSurface.Create(new SKImageInfo(Width, Height));

    private static int LargestDifference(SKSurface a, SKSurface b)
    {
        using var x = a.PeekPixels();
        using var y = b.PeekPixels();
        var left = x.GetPixelSpan();
        var right = y.GetPixelSpan();
        var largest = 0;
        for (var i = 0; i < left.Length; i++)
            largest = Math.Max(largest, Math.Abs(left[i] - right[i]));
        return largest;
    }

    /// With a shadow that reaches out of its rect.
    private sealed class Box : Graphic
    {
        public int drawings { get; private set; }
        public float drawnDensity { get; private set; }

        protected override void Draw(SKCanvas canvas, Vector2 size)
        {
            using var shadow = new SKPaint { MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 20) };
            using var paint = new SKPaint { ColorF = color, IsAntialias = true };
            (drawings, drawnDensity) = (drawings + 1, engine.renderer.density);
            canvas.DrawRect(0, 20, size.X, size.Y, shadow);
            canvas.DrawRect(0, 0, size.X, size.Y, paint);
        }
    }
}
