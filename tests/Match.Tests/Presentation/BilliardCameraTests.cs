/*
 * Checks how BilliardCamera fits the table into windows of different shapes and converts between
 * table coordinates and pixels. Create sets the screen size before the camera enters the scene, so
 * the first fit already uses it; tests that change the safe area or the position afterwards must
 * call Refit before measuring. Screen Y counts upwards from the lower edge.
 */
using System.Numerics;
using Orvex;

namespace Common.Core.Camera;

public class BilliardCameraTests
{
    // the reference view is 3.5 m wide; 0.04 of its height lie between the middle of the screen and the table's
    [Theory]
    [InlineData(1920, 1080, 3.5f, 0)]
    [InlineData(3840, 1080, 7, 1.75f)]
    [InlineData(1440, 1080, 3.5f, 0)]
    [InlineData(2400, 1080, 4.375f, 0.4375f)]
    public void FitsTheTableIntoAnyWindow(int width, int height, float viewWidth, float freeWidth)
    {
        var camera = Create(width, height);

        // The view is 3.5 × 1080 / 1920 = 1.96875 m high in wide windows. At 2400 × 1080 that
        // gives a width of 4.375 m, and (4.375 - 3.5) / 2 = 0.4375 m is free on each side.
        // Narrower windows keep the 3.5 m width.
        Assert.Equal(viewWidth, camera.camera.viewSize.X, 1e-4f);
        Assert.Equal(freeWidth, camera.oneSideFreeWidth, 1e-4f);
        var table = camera.GetScreenPosition(Vector3.Zero);
        Assert.Equal(width / 2f, table.X, 0.01f);
        Assert.Equal(height * 0.46f, table.Y, 0.01f);
    }

    [Theory]
    [InlineData("Android", 1080 * 0.46f + 50 * 0.54f)]
    [InlineData("iOS", 1080 * 0.46f)]
    public void OnlyPhonesOfOneKindDrawOnTheLowerEdge(string platform, float expectedTableHeight)
    {
        var camera = Create(2400, 1080);

        // The area spans 100 to 2300 across, so its middle stays at 1200. Its lower edge is at 50:
        // Android puts the table at 50 + 0.46 × 1030 = 523.8, while iOS ignores that edge and gets
        // 0.46 × 1080 = 496.8.
        camera.SetCustomParams(new Rect(100, 50, 2200, 1030), platform);
        camera.Refit();

        Assert.Equal(1200, camera.GetScreenPosition(Vector3.Zero).X, 0.01f);
        Assert.Equal(expectedTableHeight, camera.GetScreenPosition(Vector3.Zero).Y, 0.01f);
    }

    [Fact]
    public void FitsIntoTheWholeScreenWhereNothingHasToStayClear()
    {
        var camera = Create(2400, 1080, () => new BilliardCamera { inSafeArea = false });

        camera.SetCustomParams(new Rect(100, 50, 2200, 1030));
        camera.Refit();

        Assert.Equal((4.375f, .4375f), (camera.camera.viewSize.X, camera.oneSideFreeWidth));
        Assert.Equal(new Vector2(1200, 1080 * .46f), camera.GetScreenPosition(Vector3.Zero));
    }

    [Theory]
    [InlineData(false, 0, 5, .07875f)]
    [InlineData(true, 0, .07875f, 7)]
    public void KeepsItsDistanceFromTheTable(bool is2D, float x, float y, float z)
    {
        var camera = Create(1920, 1080, () => new BilliardCamera { is2D = is2D });

        // Refit replaces the 1 by 0 and sets the offset along the screen's height to 0.04 ×
        // 1.96875 = 0.07875, but keeps the distance: y = 5 normally, z = 7 in 2D.
        camera.transform.position = new Vector3(1, 5, 7);
        camera.Refit();

        Assert.Equal(new Vector3(x, y, z), camera.transform.position);
    }

    [Fact]
    public void ConvertsBetweenSceneAndScreen()
    {
        var camera = Create(1920, 1080);
        var place = new Vector3(0.4f, 0.0285f, -0.2f);

        var back = camera.GetWorldPosition(camera.GetScreenPosition(place));
        Assert.Equal(place.X, back.X, 1e-5f);
        // Y is not compared, because a screen position carries no height.
        Assert.Equal(place.Z, back.Z, 1e-5f);
        Assert.Equal(0.0285f * 1920 / 3.5f, camera.GetScreenBallRadius(0.0285f, place), 0.001f);
        Assert.Equal(0, camera.GetScreenBallRadius(0, place));

        var borders = camera.GetScreenBorders();
        Assert.Equal(-1.75f, borders.topLeft.X, 1e-4f);
        Assert.Equal(1.75f, borders.bottomRight.X, 1e-4f);
        Assert.True(borders.topRight.Z > borders.bottomRight.Z);
    }

    private static BilliardCamera Create(int width, int height, Func<BilliardCamera>? create = null)
    {
        var engine = new Engine();
        engine.SetScreenSize(new Vector2(width, height));
        new Node(new SceneObject("scene")).Add(Nodes.New(create ?? (static () => new()), out var camera));
        return camera;
    }
}
