/*
 * Checks the geometry that the rest stands on: parents and children, angles, anchors, the canvas
 * scale and the camera. The tests set values and read the results back without a Step, so these
 * must be up to date when asked for. Near compares by distance, to leave room for rounding.
 */
using System.Numerics;

namespace Orvex;

public class TransformTests
{
    private readonly Engine _engine = new();

    [Fact]
    public void ReparentingKeepsTheWorldPlaceOrTheLocalOne()
    {
        var parent = new SceneObject("parent").transform;
        parent.position = new Vector3(3, 4, 5);
        parent.localEulerAngles = new Vector3(0, 90, 0);
        parent.localScale = new Vector3(2);
        var child = new SceneObject("child").transform;
        child.position = new Vector3(1, 2, 3);
        child.SetParent(parent);
        Near(new Vector3(1, 2, 3), child.position);
        // The world size is kept too, so under a parent scaled by 2 the local scale becomes a
        // half.
        Near(new Vector3(.5f), child.localScale);
        // False keeps the local values instead of the world place.
        child.SetParent(null, false);
        child.localPosition = Vector3.UnitX;
        child.SetParent(parent, false);
        // a quarter turn about the axis toward the viewer takes right to down
        Near(new Vector3(3, 4, 3), child.position);
        // A parent cannot be put below its own child, which would close a circle.
        Assert.Throws<InvalidOperationException>(() => parent.SetParent(child));
    }

    /// <summary>
    /// The angles must come back as given, so 300 may not turn into -60.
    /// </summary>
    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(300, 100, 359)]
    [InlineData(0, 270, 0)]
    public void EulerAnglesComeBack(float x, float y, float z)
        => Near(new Vector3(x, y, z), Rotation.ToEuler(Rotation.Euler(x, y, z)), .01f);

    [Fact]
    public void AnchorsHoldARectToItsParent()
    {
        var parent = new SceneObject("parent").rect;
        parent.sizeDelta = new Vector2(400, 200);
        var child = new SceneObject("child", parent.sceneObject).rect;
        child.Stretch(10, 20, 30, 40);
        // The insets are left, bottom, right, top: 400 - 10 - 30 = 360 and 200 - 20 - 40 = 140.
        // The unequal insets shift the center by (10 - 30) / 2 and (20 - 40) / 2.
        Assert.Equal(new Rect(-180, -70, 360, 140), child.rect);
        Near(new Vector3(-10, -10, 0), child.localPosition);
        parent.sizeDelta = new Vector2(600, 200);
        Assert.Equal(new Vector2(560, 140), child.size);
        child.SetSize(RectAxis.Vertical, 50);
        Assert.Equal(new Vector2(560, 50), child.size);
        child.pivot = Vector2.Zero;
        child.anchorMin = child.anchorMax = Vector2.One;
        child.anchoredPosition = new Vector2(-5, -5);
        // The parent's upper right corner is at (300, 100), and the pivot, now the child's lower
        // left corner, lies 5 inward from it.
        Near(new Vector3(295, 95, 0), child.position);
    }

    /// <summary>
    /// The smaller of width / 1920 and height / 1080 is the scale, so the canvas has at least 1920
    /// by 1080 units. 1024 by 768 gives 1024 / 1920, and 768 divided by that is 1440.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 1920, 1080)]
    [InlineData(1600, 720, 2400, 1080)]
    [InlineData(1024, 768, 1920, 1440)]
    public void ACanvasFillsTheScreenWithInterfaceUnits(int width, int height, float unitsWide, float unitsHigh)
    {
        var canvas = new SceneObject("canvas").AddComponent<Canvas>();
        _engine.SetScreenSize(new Vector2(width, height));
        Near(new Vector3(unitsWide, unitsHigh, 0), new Vector3(canvas.rect.size, 0), .01f);
        var world = canvas.rect.worldRect;
        Near(new Vector3(width, height, 0), new Vector3(world.max, 0), .01f);
        Near(Vector3.Zero, new Vector3(world.min, 0), .01f);
    }

    [Fact]
    public void ACameraMapsTheTableToTheScreenAndBack()
    {
        var camera = new SceneObject("camera").AddComponent<Camera>();
        camera.transform.position = new Vector3(1, 10, 2);
        camera.orthographicSize = 2;
        Assert.Same(camera, _engine.mainCamera);
        Near(new Vector3(960, 540, 10), camera.WorldToScreen(new Vector3(1, 0, 2)), .01f);
        // The size of 2 is half the height, so 540 pixels cover 2 units, or 270 each. One unit in
        // x and two in z lead to (1230, 1080), and the last number is the distance from the
        // camera.
        Near(new Vector3(960 + 270, 1080, 10), camera.WorldToScreen(new Vector3(2, 0, 4)), .01f);
        Near(new Vector3(2, 0, 4), camera.ScreenToWorld(new Vector3(1230, 1080, 10)), .01f);
    }

    private static void Near(Vector3 expected, Vector3 actual, float tolerance = .0001f)
        => Assert.True(Vector3.Distance(expected, actual) <= tolerance, $"expected {expected}, got {actual}");
}
