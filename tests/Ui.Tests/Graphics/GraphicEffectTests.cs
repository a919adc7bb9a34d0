/*
 * Renders a small scene into a bitmap and compares single pixels to check gradients, shine, lava,
 * stencil holes, colour modifiers and the circle drawer. The constructor puts a white box of 200
 * by 100 in the middle of a canvas over a blue background, so blue in a picture means that nothing
 * was drawn there. Each test changes the scene and calls See, which steps the engine, draws a full
 * frame and reads one pixel relative to the box. Blended colours are compared through Near, which
 * allows for rounding.
 */
using System.Numerics;
using Common.Ui.Graphics;
using Orvex;
using Quarn;
using QuarnMobile.Ui.GraphicColorModifier;
using QuarnMobile.Ui.StencilHole;
using SkiaSharp;

namespace Ui.Tests.Graphics;

public class GraphicEffectTests
{
    private const int Width = 200;
    private const int Height = 100;

    private readonly Engine _engine = new();
    private readonly SceneObject _canvas = new("canvas");
    private readonly SceneObject _box;

    public GraphicEffectTests()
    {
        _canvas.AddComponent<Canvas>();
        _box = AddBox(Color.White);
        _engine.renderer.background = Color.Hex(0x0000FF);
    }

    [Fact]
    public void AGradientShowsAllItsKeys()
    {
        var gradient = _box.AddComponent<VertexGradient>();
        gradient.SetGradient(new Gradient([new(0, Color.Hex(0xFF0000)), new(.5f, Color.Hex(0x00FF00)), new(1, Color.Hex(0xFF0000))]), true);
        Assert.Equal((255, 0), (See(1, 50).Red, See(1, 50).Green), Near);
        Assert.Equal((0, 255), (See(100, 50).Red, See(100, 50).Green), Near);
        // Pixel 150 lies at .75 of the width, halfway between the green key at .5 and the red one
        // at 1, so both channels are near 127.
        Assert.Equal((127, 127), (See(150, 50).Red, See(150, 50).Green), Near);
        gradient.SetGradient(new Gradient(Color.Black, Color.White), false);
        // The vertical gradient runs from the bottom up: row 99 is black and row 80 is a fifth of
        // the way, .2 * 255 = 51. Column 100 was pure green in the horizontal gradient, so its
        // green channel shows the vertical one undisturbed.
        Assert.Equal((0, 51), (See(100, 99).Green, See(100, 80).Green), Near);
        // Null takes a gradient away; both directions are cleared before the box has to be white
        // again.
        gradient.SetGradient(null, true);
        gradient.SetGradient(null, false);
        Assert.Equal(SKColors.White, See(100, 50));
    }

    [Fact]
    public void AGradientOnNothingLeavesTheColours()
    {
        var gradient = _box.AddComponent<VertexGradient>();
        gradient.SetGradient(new Gradient(Color.Black, Color.Black), true);
        // Without a width there is no distance to spread the keys over, so the vertices must stay
        // white although the gradient is black from end to end.
        _box.rect.SetSize(RectAxis.Horizontal, 0);
        _engine.Step();
        // Added after the gradient so that it records the colours the gradient leaves behind.
        var seen = _box.AddComponent<SeenColours>();
        _ = See(0, 0);
        // Single also fails on an empty list, so this proves that a mesh was really built by the
        // render.
        Assert.Equal(SKColors.White, Assert.Single(seen.colours.Distinct()));
    }

    [Fact]
    public void LightAndLavaStayOnTheirGraphic()
    {
        _box.GetComponent<Image>()!.color = Color.Black;
        var shine = _box.AddComponent<ShineEffect>();
        shine.shineAngle = 0;
        Assert.Equal((140, 0), (See(100, 50).Red, See(20, 50).Red), Near);
        shine.shineOffset = 1;
        Assert.Equal((0, 138), (See(100, 50).Red, See(199, 50).Red), Near);
        // Pixel 210 is ten past the right edge of the box, where the band must not spill over.
        Assert.Equal(SKColors.Blue, See(210, 50));
        // With the shine off, the red measured next can only come from the lava.
        shine.enabled = false;
        _box.AddComponent<LavaEffect>();
        Assert.True(See(100, 50).Red > 80);
        Assert.Equal(SKColors.Blue, See(210, 50));
    }

    [Fact]
    public void LightPassesOverASpriteOnTheTable()
    {
        _box.SetActive(false);
        _engine.renderer.background = Color.Black;
        var camera = new SceneObject("camera").AddComponent<Camera>();
        camera.transform.position = new Vector3(0, 10, 0);
        var sprite = new SceneObject("sprite").AddComponent<Square>();
        var shine = sprite.sceneObject.AddComponent<ShineSprite>();
        shine.shineColor = Color.White;
        shine.shineAngle = 0;
        // The sprite is 108 pixels wide around pixel 100, so it covers 46 to 154: 140 is on the
        // sprite but off the band, 152 is just inside the edge and 156 outside. The sprite itself
        // is blue, so red comes from the shine alone.
        Assert.Equal((255, 0), (See(100, 50).Red, See(140, 50).Red), Near);
        shine.shineOffset = 1;
        Assert.Equal((0, 231), (See(100, 50).Red, See(152, 50).Red), Near);
        Assert.Equal(SKColors.Black, See(156, 50));
    }

    [Fact]
    public void AHoleLetsSeeWhatLiesBelowTheCurtain()
    {
        var curtain = new SceneObject("curtain", _canvas);
        curtain.AddComponent<CanvasGroup>().isLayer = true;
        AddBox(Color.Black, curtain);
        var hole = AddBox(Color.White, curtain);
        // The hole spans 80 to 120 across and 30 to 70 down, so (100, 50) falls into it and (50,
        // 50) on the black curtain.
        hole.rect.sizeDelta = new Vector2(40);
        hole.AddComponent<GraphicStencilController>();
        Assert.Equal((SKColors.White, SKColors.Black), (See(100, 50), See(50, 50)));
    }

    [Fact]
    public void AModifierTintsAllBelowIt()
    {
        AddBox(Color.Hex(0xFF00FF), _box).rect.sizeDelta = new Vector2(40);
        var modifier = _box.AddComponent<GraphicColorModifier>();
        modifier.ChangeColors(new Gradient(Color.White, Color.Hex(0x808080)));
        Assert.Equal((SKColors.White, SKColors.Magenta), (See(50, 50), See(100, 50)));
        // At 0 the gradient is white and changes nothing; at 1 it is 0x808080, which multiplies
        // the colours: 255 becomes 128, and the missing green of magenta stays 0.
        modifier.SetValue(1);
        Assert.Equal((new SKColor(128, 128, 128), new SKColor(128, 0, 128)), (See(50, 50), See(100, 50)));
    }

    [Fact]
    public void ACircleIsDrawnFromTheTopWithTheClock()
    {
        // The white box lies in the same place and would hide the blue that marks the undrawn
        // quarters.
        _box.GetComponent<Image>()!.enabled = false;
        var circle = new SceneObject("circle", _canvas).AddComponent<CircleDrawer>();
        circle.rect.sizeDelta = new Vector2(Width, Height);
        circle.anglesRange = new Vector2(0, 90);
        circle.middleColor = circle.radiusColor = Color.White;
        circle.outlineThickness = 10;
        circle.renderOutline = true;
        circle.outlineColor = Color.Black;
        // A range of 0 to 90 is the upper right quarter, so the points to the upper left and the
        // lower right stay blue.
        Assert.Equal((SKColors.White, SKColors.Blue, SKColors.Blue), (See(110, 40), See(90, 40), See(110, 60)));
        // The radius is 50, half the height: 45 to the right is within the outline of 10, 55 is
        // beyond the circle.
        Assert.Equal((SKColors.Black, SKColors.Blue), (See(145, 48), See(155, 48)));
    }

    /// <summary>
    /// Adds up the differences of both numbers, so (127, 127) and (124, 131) differ by 7 and pass.
    /// </summary>
    private static bool Near((int, int) a, (int, int) b) => Math.Abs(a.Item1 - b.Item1) + Math.Abs(a.Item2 - b.Item2) < 12;

    private SceneObject AddBox(Color color, SceneObject? parent = null)
    {
        var box = new SceneObject("box", parent ?? _canvas);
        box.rect.sizeDelta = new Vector2(Width, Height);
        box.AddComponent<Image>().color = color;
        return box;
    }

    /// Counted from the top left corner of the box.
    private SKColor See(int x, int y)
    {
        // The step lets changes made since the last picture take effect before drawing.
        _engine.Step();
        using var picture = new SKBitmap(1920, 1080);
        using var canvas = new SKCanvas(picture);
        _engine.Render(canvas, 1920, 1080);
        // The box is centred in the frame, so (0, 0) reads pixel (860, 490); larger values than
        // the box size reach the background beside it.
        return picture.GetPixel(960 - Width / 2 + x, 540 - Height / 2 + y);
    }

    private sealed class SeenColours : Component, IMeshEffect
    {
        public SKColor[] colours { get; private set; } = [];

        public void ModifyMesh(Mesh mesh) => colours = [.. mesh.vertices.Select(static vertex => vertex.color)];
    }

    /// One unit is 108 pixels.
    private sealed class Square : SceneGraphic
    {
        protected override void Draw(SKCanvas canvas)
        {
            using var paint = new SKPaint { Color = SKColors.Blue };
            canvas.DrawRect(-.5f, -.5f, 1, 1, paint);
        }
    }
}
