using System.Numerics;

namespace Orvex;

/// <summary>Elastic lets the content be pulled beyond its end and brings it back; clamped stops it there.</summary>
public enum ScrollMovement { Unrestricted, Elastic, Clamped }

/// <summary>Moves its content behind a viewport. The content has to be a child of the viewport.</summary>
public sealed class ScrollView : KelvoBehavior, IPrepareDrag, IBeginDrag, IDrag, IEndDrag, IWheel
{
    private const float Slowest = 1;
    private const float Follow = 10;

    /// <summary>Of a turn of the wheel: its speed for each unit that is left to go.</summary>
    private const float WheelHaste = 12;
    private const float LeastWheelStep = 60;

    private Vector2 _dragStart;
    private Vector2 _contentStart;
    private Vector2 _draggedFrom;
    private Vector2 _lastPosition;
    private Vector2 _velocity;
    private bool _isWheeled;
    private (Vector2 content, Vector2 view) _lastSizes;

    /// <summary>Tells the new normalized position, also when the content or the viewport has another size.</summary>
    public event Action<Vector2>? onValueChanged;

    public RectTransform? content { get; set; }

    /// <summary>The view's own rect unless another is set.</summary>
    public RectTransform viewport
    {
        get => field ?? rect;
        set;
    }

    public bool horizontal { get; set; } = true;
    public bool vertical { get; set; } = true;
    public ScrollMovement movement { get; set; } = ScrollMovement.Elastic;

    /// <summary>Seconds in which content pulled too far comes back.</summary>
    public float elasticity { get; set; } = .1f;
    public bool inertia { get; set; } = true;

    /// <summary>The part of its speed that the content keeps after a second.</summary>
    public float decelerationRate { get; set; } = .135f;
    /// <summary>Whether moving content stops under a finger that hasn't begun to drag.</summary>
    public bool stopsOnPress { get; set; } = true;

    public bool isDragging { get; private set; }

    /// <summary>In interface units a second.</summary>
    public Vector2 velocity { get => _velocity; set => _velocity = value; }

    /// <summary>0, 0 shows the left and bottom end of the content, 1, 1 its right and top.</summary>
    public Vector2 normalizedPosition
    {
        get => new(Normalized(0), Normalized(1));
        set
        {
            SetNormalized(0, value.X);
            SetNormalized(1, value.Y);
        }
    }

    public float horizontalNormalizedPosition { get => Normalized(0); set => SetNormalized(0, value); }

    public float verticalNormalizedPosition { get => Normalized(1); set => SetNormalized(1, value); }

    /// <summary>Lets the content jump; a drag and its speed go on from the new place.</summary>
    public void Shift(Vector2 delta)
    {
        content!.anchoredPosition += delta;
        _contentStart += delta;
        _draggedFrom += delta;
    }

    public void OnPrepareDrag(PointerEvent pointer)
    {
        if (stopsOnPress)
            _velocity = Vector2.Zero;
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (content == null)
            return;
        (isDragging, _isWheeled) = (true, false);
        _dragStart = viewport.ScreenToLocal(pointer.position);
        _contentStart = _draggedFrom = content.anchoredPosition;
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!isDragging || content == null)
            return;
        var position = _contentStart + viewport.ScreenToLocal(pointer.position) - _dragStart;
        var over = Overshoot(position - content.anchoredPosition);
        position += over;
        if (movement == ScrollMovement.Elastic)
            position -= new Vector2(Stretch(over.X, viewport.size.X), Stretch(over.Y, viewport.size.Y));
        MoveContent(position);
    }

    public void OnEndDrag(PointerEvent pointer) => isDragging = false;

    public void OnWheel(Vector2 delta)
    {
        if (content == null)
            return;
        var way = _isWheeled ? _velocity / WheelHaste : Vector2.Zero;
        way += vertical ? new Vector2(0, -delta.Y * MeasureEntry(RectAxis.Vertical)) : new Vector2(delta.Y * MeasureEntry(RectAxis.Horizontal), 0);
        (_velocity, _isWheeled) = ((way + Overshoot(way)) * WheelHaste, true);
    }

    protected override void OnEnabled() => _lastPosition = content?.anchoredPosition ?? default;

    protected override void OnDisabled()
    {
        isDragging = false;
        _velocity = Vector2.Zero;
    }

    protected override void OnLateUpdate()
    {
        if (content == null)
            return;
        if (!isDragging)
            Coast(frame.unscaledDeltaTime);
        else if (inertia)
            MeasureVelocity(frame.unscaledDeltaTime);
        var sizes = (content.size, viewport.size);
        if (_lastPosition == content.anchoredPosition && _lastSizes == sizes)
            return;
        _lastPosition = content.anchoredPosition;
        _lastSizes = sizes;
        onValueChanged?.Invoke(normalizedPosition);
    }

    /// <summary>From the entry in the middle of the view to the next. What fills more than half of the view is a group of entries.</summary>
    private float MeasureEntry(RectAxis axis)
    {
        var middle = viewport.worldRect.center[(int)axis];
        var most = viewport.size[(int)axis] / 2;
        var (list, entry) = (content!, FindMiddle(content!));
        while (entry?.size[(int)axis] > most)
            (list, entry) = (entry, FindMiddle(entry));
        return entry == null ? most / 2 : Math.Max(entry.size[(int)axis] + (list.GetComponent<LayoutGroup>()?.GetGap(axis) ?? 0), LeastWheelStep);

        RectTransform? FindMiddle(RectTransform group)
        {
            RectTransform? nearest = null;
            foreach (var item in new LayoutItems(group))
                if (nearest == null || GetDistance(item) <= GetDistance(nearest))
                    nearest = item;
            return nearest;
        }

        float GetDistance(RectTransform item) => MathF.Abs(item.worldRect.center[(int)axis] - middle);
    }

    private void MeasureVelocity(float seconds)
    {
        var now = (content!.anchoredPosition - _draggedFrom) / seconds;
        _velocity = Vector2.Lerp(_velocity, now, Math.Min(1, seconds * Follow));
        _draggedFrom = content.anchoredPosition;
    }

    private void Coast(float seconds)
    {
        var over = Overshoot(Vector2.Zero);
        if (over == Vector2.Zero && _velocity == Vector2.Zero)
            return;
        var position = content!.anchoredPosition;
        for (var axis = 0; axis < 2; axis++)
        {
            var speed = _velocity[axis];
            if (movement == ScrollMovement.Elastic && over[axis] != 0)
                position[axis] = Smooth.Damp(position[axis], position[axis] + over[axis], ref speed, elasticity, seconds);
            else if (_isWheeled)
            {
                var part = 1 - MathF.Exp(-WheelHaste * seconds);
                position[axis] += speed * part / WheelHaste;
                speed *= 1 - part;
            }
            else if (inertia)
                position[axis] += (speed *= MathF.Pow(decelerationRate, seconds)) * seconds;
            else
                speed = 0;
            _velocity[axis] = MathF.Abs(speed) < Slowest ? 0 : speed;
        }
        if (movement == ScrollMovement.Clamped)
            position += Overshoot(position - content.anchoredPosition);
        MoveContent(position);
    }

    private void MoveContent(Vector2 position)
    {
        var now = content!.anchoredPosition;
        content.anchoredPosition = new Vector2(horizontal ? position.X : now.X, vertical ? position.Y : now.Y);
    }

    /// <summary>How far the content would have to move back to cover the viewport, if it were moved by `delta`.</summary>
    private Vector2 Overshoot(Vector2 delta)
    {
        if (movement == ScrollMovement.Unrestricted)
            return Vector2.Zero;
        return new Vector2(horizontal ? Overshoot(0, delta.X) : 0, vertical ? Overshoot(1, delta.Y) : 0);
    }

    private float Overshoot(int axis, float delta)
    {
        var (start, length, view) = Span(axis);
        var gapAtEnd = view - (start + length + delta);
        var gapAtStart = -(start + delta);
        return gapAtEnd > .001f ? gapAtEnd : gapAtStart < -.001f ? gapAtStart : 0;
    }

    private float Normalized(int axis)
    {
        if (content == null)
            return 0;
        var (start, length, view) = Span(axis);
        return length - view > .001f ? -start / (length - view) : start < -.001f ? 1 : 0;
    }

    private void SetNormalized(int axis, float value)
    {
        if (content == null)
            return;
        var (start, length, view) = Span(axis);
        var position = content.anchoredPosition;
        position[axis] += -value * (length - view) - start;
        if (position == content.anchoredPosition)
            return;
        content.anchoredPosition = position;
        _velocity[axis] = 0;
    }

    /// <summary>
    /// Where the content begins as seen from the start of the viewport, and both lengths.
    /// Content shorter than the viewport counts as long as that; its pivot says where in the room it rests.
    /// </summary>
    private (float start, float length, float view) Span(int axis)
    {
        var view = viewport.size[axis];
        var scale = content!.localScale;
        var pivot = content.pivot[axis];
        var length = content.size[axis] * (axis == 0 ? scale.X : scale.Y);
        var place = axis == 0 ? content.localPosition.X : content.localPosition.Y;
        var start = place - length * pivot + view * viewport.pivot[axis];
        return length < view ? (start - (view - length) * pivot, view, view) : (start, length, view);
    }

    private static float Stretch(float over, float view)
        => over == 0 || view == 0 ? 0 : (1 - 1 / (MathF.Abs(over) * .55f / view + 1)) * view * MathF.Sign(over);
}
