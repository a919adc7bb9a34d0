/*
 * Snaps a dragged view to a child by handing the nearest child's value to the inherited timed
 * scroll. A drag sets both flags, its end clears one, and the update then waits for the view to
 * slow before snapping once. Scrolls started by code leave the flags alone, so no snap follows
 * them.
 */
using Orvex;

namespace Quarn;

/// <summary>A carousel: once let go and slow enough, it comes to rest on the nearest child. No screen of the game has one.</summary>
public class ScrollRectChildAutoScroller : ScrollRectChildScroller, IBeginDrag, IEndDrag
{
    private float _speedToEnableSnap = 400;
    private bool _dirty;
    private bool _dragging;

    /// <summary>In interface units a second.</summary>
    public float speedToEnableSnap { get => _speedToEnableSnap; set => _speedToEnableSnap = value; }

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        // A snap still running would keep writing its position against the finger.
        StopScroll();
        _dirty = _dragging = true;
    }

    public virtual void OnEndDrag(PointerEvent pointer) => _dragging = false;

    protected override void OnEnabled() => _dirty = _dragging = false;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Squared speeds are compared, so the default 400 means a squared length below 160000.
        if (_dragging || !_dirty || scrollRect.velocity.LengthSquared() >= _speedToEnableSnap * _speedToEnableSnap)
            return;
        _dirty = false;
        ScrollToPosition(GetNormalizedPosition(scrollRect, FindNearestValue()), Duration);
    }

    private float FindNearestValue()
    {
        var now = scrollRect.GetNormalizedPosition();
        // At or beyond an end the view stays there, even if no child is centred at that value.
        if (now is <= 0 or >= 1)
            return now;
        var nearest = 0f;
        var shortest = float.PositiveInfinity;
        foreach (var child in scrollRect.content!.children)
        {
            var value = GetChildCenteredOnViewportNormalizedValue(scrollRect, (RectTransform)child);
            var distance = MathF.Abs(now - value);
            // Children are taken to lie in order along the axis, so once the distance grows the
            // rest are farther still.
            if (distance > shortest)
                break;
            (nearest, shortest) = (value, distance);
        }
        return nearest;
    }
}
