using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Orvex;

namespace Common.Core.Camera;

using Camera = Orvex.Camera;

/// <summary>
/// Fits the match's camera to the window: the whole table stays in view, its place on the screen is held, and a wider
/// window leaves free room on both sides.
/// </summary>
public sealed class BilliardCamera : KelvoBehavior, IBilliardCamera
{
    private const string Phone = "iOS";

    // width of the table, in metres, that has to be visible
    private readonly float _tableSize = 2.80f;

    // the share of the view's width that it fills at the reference aspect
    private readonly float _referenceWidth = 0.8f;
    private readonly float _referenceAspect = 16f / 9;

    // from the table's centre to that of the screen, in parts of the view
    private readonly Vector2 _referenceAnchor = new(0, 0.04f);
    private readonly bool _inSafeArea = true;
    private readonly bool _is2D;

    private Rect? _customSafeArea;
    private string? _customRuntimePlatform;

    /// <summary>Fits into the part of the screen that nothing cuts off; otherwise into all of it.</summary>
    public bool inSafeArea { init => _inSafeArea = value; }

    /// <summary>The camera looks along z, not down on the table.</summary>
    public bool is2D { init => _is2D = value; }

    [field: MaybeNull]
    public Camera camera => field ??= GetOrAdd<Camera>();

    /// <summary>Metres to the left and to the right of the table that it doesn't need.</summary>
    public float oneSideFreeWidth { get; private set; }

    public Vector2 GetScreenPosition(Vector3 worldPosition)
    {
        var point = camera.WorldToScreen(worldPosition);
        return new Vector2(point.X, point.Y);
    }

    public Vector3 GetWorldPosition(Vector2 screenPosition) => camera.ScreenToWorld(new Vector3(screenPosition, 0));

    public float GetScreenBallRadius(float radius, Vector3 worldPosition)
        => Vector2.Distance(GetScreenPosition(worldPosition), GetScreenPosition(worldPosition - new Vector3(radius, 0, 0)));

    public ScreenBorders GetScreenBorders()
    {
        var size = engine.screenSize;
        return new ScreenBorders(
            GetWorldPosition(default), GetWorldPosition(size with { X = 0 }), GetWorldPosition(size), GetWorldPosition(size with { Y = 0 }));
    }

    public Rect GetSafeArea() => _customSafeArea ?? engine.device.GetSafeArea(engine.screenSize);

    public string GetRuntimePlatform() => _customRuntimePlatform ?? engine.device.platform;

    /// <summary>Shows the match as another device would.</summary>
    public void SetCustomParams(Rect safeArea, string? runtimePlatform = null)
    {
        _customSafeArea = safeArea;
        _customRuntimePlatform = runtimePlatform;
    }

    public void Refit()
    {
        var screen = engine.screenSize;
        var width = _tableSize / _referenceWidth;
        var height = width / _referenceAspect;
        Vector2 center;
        float fullHeight;
        if (_inSafeArea)
        {
            var area = GetSafeArea();
            // the strip at the lower edge of a phone may be drawn on
            if (GetRuntimePlatform() == Phone)
                area = area with { y = 0, height = area.yMax };
            height *= MathF.Max(1, _referenceAspect * area.height / area.width);
            fullHeight = height * screen.Y / area.height;
            var fullSize = new Vector2(fullHeight * screen.X / screen.Y, fullHeight);
            center = new Vector2(width, height) * _referenceAnchor - fullSize * (area.center / screen - new Vector2(0.5f));
        }
        else
        {
            fullHeight = height * MathF.Max(1, _referenceAspect * screen.Y / screen.X);
            center = new Vector2(width, fullHeight) * _referenceAnchor;
        }
        camera.orthographicSize = fullHeight / 2;
        oneSideFreeWidth = (fullHeight * screen.X / screen.Y - width) / 2;

        var place = transform.position;
        transform.position = _is2D ? new Vector3(center, place.Z) : new Vector3(center.X, place.Y, center.Y);
    }

    protected override void OnCreated() => Refit();

    protected override void OnUpdate() => Refit();

    /// <summary>The corners of the view in the scene.</summary>
    public readonly record struct ScreenBorders(Vector3 bottomLeft, Vector3 topLeft, Vector3 topRight, Vector3 bottomRight);
}
