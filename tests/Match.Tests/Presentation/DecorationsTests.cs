/*
 * Checks decorations and debug drawing: a scrolling picture, a shaker, a bar graph and the gizmos
 * for table and lamps. The first three need just an Engine, created before their scene objects;
 * the gizmos need a whole TestStage. Where the result is a picture, it is rendered into a bitmap
 * and judged by single pixels.
 */
using System.Numerics;
using Common.Core.Presentation;
using Common.Core.Visualizers.Debugging;
using Common.Core.Visualizers.Shadows;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Decorations;

public class DecorationsTests
{
    [Fact]
    public void ScrollingPictureStartsAgainAtItsEnd()
    {
        var engine = new Engine();
        var scroller = new SceneObject("image").AddComponent<UvScroller>();
        scroller.scrollSpeed = new Vector2(0.5f, -0.5f);

        engine.Step(1.99f);
        engine.Step(1 / 60f);

        // After about 2.0067 s at 0.5 per second the offset is 1.0033, which wraps to 0.0033. The
        // opposite direction reaches -1.0033 and wraps to 0.9967, so offsets stay between 0 and 1.
        Assert.Equal(0.0033f, scroller.offset.X, 0.0001f);
        Assert.Equal(0.9967f, scroller.offset.Y, 0.0001f);
    }

    [Fact]
    public void ShakesOnlyAlongTheAxesThatHavePower()
    {
        var engine = new Engine();
        var target = new SceneObject("target").rect;
        var shaker = new SceneObject("shaker").AddComponent<PerlinNoiseShaker>();
        (shaker.target, shaker.noisePower, shaker.noiseSpeed) = (target, new Vector2(0, 40), new Vector2(3, 3));

        var reach = 0f;
        for (var i = 0; i < 60; i++)
        {
            engine.Step();
            Assert.Equal(0, target.anchoredPosition.X);
            reach = MathF.Max(reach, MathF.Abs(target.anchoredPosition.Y));
        }
        // The swing is at most half of the power of 40 to either side, and at least 1 shows that
        // it moves at all.
        Assert.InRange(reach, 1, 20);

        shaker.enabled = false;
        // Disabling puts the target back at once, without another step.
        Assert.Equal(Vector2.Zero, target.anchoredPosition);
    }

    [Fact]
    public void BarsAreAsHighAsTheirValues()
    {
        var engine = new Engine();
        engine.SetScreenSize(new Vector2(192, 108));
        var canvas = new SceneObject("canvas").AddComponent<Canvas>();
        var graph = new SceneObject("graph", canvas.sceneObject).AddComponent<CanvasGraph>();
        graph.rect.Stretch();
        graph.SetValues([1, 0.5f, 0]);
        engine.Step();

        using var picture = new SKBitmap(192, 108);
        using (var drawing = new SKCanvas(picture))
            engine.Render(drawing, 192, 108);

        // Each of the three bars is 64 pixels wide, so 32, 96 and 160 are their middles. Bitmap
        // rows count from the top: the bar of 0.5 begins at row 54, leaving row 40 dark and row 70
        // bright, and the bar of 0 leaves both its samples dark.
        Assert.Equal([true, true, false, true, false, false],
            new[] { (32, 5), (32, 100), (96, 40), (96, 70), (160, 5), (160, 100) }.Select(at => picture.GetPixel(at.Item1, at.Item2).Red > 128));
    }

    [Fact]
    public void DebugDrawingCoversWhatTheConfigurationSays()
    {
        var test = new TestStage();
        var gizmos = new SceneObject("gizmos").AddComponent<TableColliderGizmos>();
        gizmos.sortOrder = 100;
        gizmos.tableConfigToDraw = test.configuration.tablesConfig.clubTable;
        gizmos.drawKitchenDragArea = true;
        var lamps = new SceneObject("lamps").AddComponent<ShadowsGeneratorGizmos>();
        lamps.lightSourcePack = Lamps.Create();
        test.Step();

        using var picture = new SKBitmap(320, 180);
        using (var drawing = new SKCanvas(picture))
            test.engine.Render(drawing, 320, 180);

        Assert.Empty(test.faults);
        var pocket = test.stage.billiardCamera.GetScreenPosition(new Vector3(1.298f, 0, 0.663f));
        // Screen positions count from the lower edge and bitmap rows from the top, hence 180 minus
        // Y.
        Assert.Equal(SKColors.Blue, picture.GetPixel((int)pocket.X, 180 - (int)pocket.Y));
        using var canvas = new SKCanvas(picture);
        // A single point makes no polygon and is refused with an exception.
        Assert.Throws<ArgumentException>(() => new BilliardGizmos(canvas).DrawDragPolygonArea([Vector2.Zero], Color.White));
    }
}
