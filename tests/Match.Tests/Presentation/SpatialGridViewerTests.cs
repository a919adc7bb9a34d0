using System.Numerics;
using Common.Core.Visualizers.Debugging;
using Match.Tests.EightBall;
using Orvex;
using SkiaSharp;

namespace Match.Tests.Presentation;

public class SpatialGridViewerTests
{
    [Fact]
    public void CellsWithBallsAreFilled()
    {
        using var test = new TestMatch();
        test.engine.SetScreenSize(new Vector2(640, 360));
        var viewer = new SceneObject("Grid").AddComponent<SpatialGridViewer>();
        viewer.sortOrder = 1000;
        viewer.physics = test.table.physics;
        test.Step();
        using var picture = new SKBitmap(640, 360);
        using var canvas = new SKCanvas(picture);
        test.engine.Render(canvas, 640, 360);

        var place = test.table.billiardCamera.GetScreenPosition(test.match.cueBall.billiardBall.viewTransform.position);
        Assert.Equal(new SKColor(0, 255, 0), picture.GetPixel((int)place.X, 360 - (int)place.Y - 2));
        viewer.sceneObject.Destroy();
    }
}
