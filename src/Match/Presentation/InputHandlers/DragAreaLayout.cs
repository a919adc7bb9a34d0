using System.Numerics;
using Orvex;

namespace Common.Core.UI.InputHandlers;

/// <summary>
/// Gives the room beside the table to the side controls: a touch may begin in an area of limited width, and end anywhere
/// between the table and the edge of the screen, or beyond it.
/// </summary>
public sealed class DragAreaLayout : KelvoBehavior
{
    /// <summary>A mouse that pulls hard leaves the window. Less than the way to where cancelled gestures end.</summary>
    private const float RoomOutside = 10_000;

    private RectTransform _leftAreaTransform = null!;
    private RectTransform _leftDragFinishAreaTransform = null!;
    private RectTransform _rightAreaTransform = null!;
    private RectTransform _rightDragFinishAreaTransform = null!;
    private RectTransform _referenceScreen = null!;

    /// <summary>Widths are in units of the interface.</summary>
    public float minAreaWidth { get; init; } = 190;
    public float maxAreaWidth { get; init; } = 260;

    /// <summary>A hand that pulls quickly strays; only one that means it leaves the area and calls the shot off.</summary>
    public float minFinishAreaWidth { get; init; } = 330;

    /// <summary>Where letting go of the pulled cue shoots; it changes its side for left-handed players.</summary>
    public RectTransform forceDragFinishZone { get; private set; } = null!;

    public void SetUp(RectTransform referenceScreen, RectTransform leftArea, RectTransform leftDragFinishArea,
        RectTransform rightArea, RectTransform rightDragFinishArea, RectTransform forceDragFinishArea)
    {
        forceDragFinishZone = forceDragFinishArea;
        _referenceScreen = referenceScreen;
        _leftAreaTransform = leftArea;
        _leftDragFinishAreaTransform = leftDragFinishArea;
        _rightAreaTransform = rightArea;
        _rightDragFinishAreaTransform = rightDragFinishArea;
    }

    /// <summary>With the corners of the table on the screen.</summary>
    public void Rebuild(Vector2 tableLeftUp, Vector2 tableRightBottom)
    {
        var screen = _referenceScreen.worldRect;
        var scale = engine.density;
        var height = screen.height / scale;
        var left = (tableLeftUp.X - screen.xMin) / scale;
        var right = (screen.xMax - tableRightBottom.X) / scale;
        Place(_leftAreaTransform, 0, screen.xMin, Math.Clamp(left, minAreaWidth, maxAreaWidth));
        Place(_leftDragFinishAreaTransform, 0, screen.xMin, MathF.Max(left, minFinishAreaWidth), RoomOutside);
        Place(_rightAreaTransform, 1, screen.xMax, Math.Clamp(right, minAreaWidth, maxAreaWidth));
        Place(_rightDragFinishAreaTransform, 1, screen.xMax, MathF.Max(right, minFinishAreaWidth), RoomOutside);

        void Place(RectTransform area, float pivot, float x, float width, float outside = 0)
        {
            area.pivot = new Vector2(pivot, 0);
            area.position = new Vector3(x - (1 - 2 * pivot) * outside * scale, screen.yMin - outside * scale, area.position.Z);
            area.SetSize(new Vector2(width + outside, height + 2 * outside));
        }
    }
}
