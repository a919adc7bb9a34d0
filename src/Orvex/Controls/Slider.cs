using System.Numerics;

namespace Orvex;

/// <summary>
/// Sets a value by dragging, or by a press anywhere on it. The handle and the fill follow; both are children of the slider
/// or of an area on it that is as long as the way of the handle.
/// </summary>
public sealed class Slider : KelvoBehavior, IButton, IPointerDown, IPrepareDrag, IDrag
{
    private float _value;
    private float _min;
    private float _max = 1;
    private RectTransform? _handle;
    private RectTransform? _fill;

    public event Action<float>? onValueChanged;

    public bool isWhole { get; set; }
    public RectAxis axis { get; set; }

    public RectTransform? handle
    {
        get => _handle;
        set
        {
            _handle = value;
            Refresh();
        }
    }

    public RectTransform? fill
    {
        get => _fill;
        set
        {
            _fill = value;
            Refresh();
        }
    }

    public float min
    {
        get => _min;
        set
        {
            _min = value;
            this.value = _value;
        }
    }

    public float max
    {
        get => _max;
        set
        {
            _max = value;
            this.value = _value;
        }
    }

    public float value
    {
        get => _value;
        set
        {
            var before = _value;
            SetWithoutNotice(value);
            if (_value != before)
                onValueChanged?.Invoke(_value);
        }
    }

    public float normalizedValue
    {
        get => _max > _min ? (_value - _min) / (_max - _min) : 0;
        set => this.value = _min + (_max - _min) * value;
    }

    public void SetWithoutNotice(float value)
    {
        value = Math.Max(_min, Math.Min(_max, value));
        _value = isWhole ? MathF.Round(value) : value;
        Refresh();
    }

    public void OnPointerDown(PointerEvent pointer) => Follow(pointer);

    public void OnPrepareDrag(PointerEvent pointer) => pointer.useDragThreshold = false;

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    private void Follow(PointerEvent pointer)
    {
        var way = _handle?.parent as RectTransform ?? rect;
        var area = way.rect;
        var place = (way.ScreenToLocal(pointer.position) - area.min) / Vector2.Max(area.size, Vector2.One);
        normalizedValue = Math.Clamp(Layout.Along(place, axis), 0, 1);
    }

    private void Refresh()
    {
        if (_fill != null)
            _fill.anchorMax = Along(_fill.anchorMax);
        if (_handle == null)
            return;
        _handle.anchorMin = Along(_handle.anchorMin);
        _handle.anchorMax = Along(_handle.anchorMax);
    }

    private Vector2 Along(Vector2 anchor)
        => axis == RectAxis.Horizontal ? anchor with { X = normalizedValue } : anchor with { Y = normalizedValue };
}
