using System.Numerics;
using Orvex;

namespace Common.Core.UI.InputHandlers;

/// <summary>
/// Drags of its object, at most one movement a frame. Fingers tremble and jump as they lift, so what they do passes a filter;
/// a mouse is followed at once, unless it only slipped during a click.
/// </summary>
public sealed class FilteredDrag : KelvoBehavior, IPrepareDrag, IBeginDrag, IDrag, IEndDrag, IPointerUp
{
    // a hand that clicks a mouse slips by a pixel or two; whoever corrects the aim takes longer
    private const float ClickSeconds = .25f;
    private const float SlipPixels = 3;

    /// <summary>In squared pixels.</summary>
    private readonly float _dragThreshold = 1e-5f;

    private readonly float _delay = 100;
    private InputFilterVector2 _filter = null!;
    private float _currentDelay;
    private bool _isMouse;
    private bool _mayBeClick;
    private float _pressTime;
    private Vector2 _lastPos;

    /// <summary>With the place where the drag begins, in screen pixels like all others.</summary>
    public event Action<Vector2>? onBeginDrag;

    /// <summary>With the new place and the way from the last one.</summary>
    public event Action<Vector2, Vector2>? onDrag;
    public event Action<Vector2>? onEndDrag;

    /// <summary>For how many milliseconds a finger has to stay somewhere to count as being there.</summary>
    public float delay { get => _delay; init => _delay = value; }

    /// <summary>Every movement is a drag, however small; without it a finger's first few pixels still count as a tap.</summary>
    public bool isImmediate { get; set; }

    /// <summary>For the time being; `delay` stays what it is.</summary>
    public void ChangeDelay(float newDelay)
    {
        _currentDelay = newDelay;
        Rebuild();
    }

    public void OnPrepareDrag(PointerEvent pointer)
    {
        pointer.useDragThreshold = !isImmediate && !pointer.isMouse;
        _pressTime = frame.unscaledTime;
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (_isMouse != pointer.isMouse)
        {
            _isMouse = pointer.isMouse;
            Rebuild();
        }
        // a quick mouse may make its whole way in one movement
        var start = _isMouse ? pointer.pressPosition : pointer.position;
        _filter.Clear();
        _filter.AddValue(start.X, start.Y);
        _lastPos = start;
        _mayBeClick = _isMouse && !isImmediate;
        if (!_mayBeClick)
            onBeginDrag?.Invoke(start);
    }

    public void OnDrag(PointerEvent pointer) => _filter.AddValue(pointer.position.X, pointer.position.Y);

    /// <summary>Whoever hears of the release after this knows the way up to it.</summary>
    public void OnPointerUp(PointerEvent pointer)
    {
        if (pointer.dragging)
            Report();
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        Report();
        _filter.Clear();
        if (_mayBeClick)
            (_mayBeClick, _lastPos) = (false, _filter.GetValue());
        else
            onEndDrag?.Invoke(_lastPos);
    }

    protected override void OnCreated() => ChangeDelay(_delay);

    protected override void OnEnabled() => _filter.Clear();

    protected override void OnUpdate() => Report();

    private void Report()
    {
        if (!_filter.HaveNewValues())
            return;
        var position = _filter.GetValue();
        if (_mayBeClick)
        {
            if (frame.unscaledTime - _pressTime < ClickSeconds && Vector2.Distance(position, _lastPos) < SlipPixels)
                return;
            _mayBeClick = false;
            onBeginDrag?.Invoke(_lastPos);
        }
        var delta = position - _lastPos;
        if (delta.LengthSquared() <= _dragThreshold)
            return;
        _lastPos = position;
        onDrag?.Invoke(position, delta);
    }

    private void Rebuild() => _filter = new InputFilterVector2(_isMouse ? 0 : _currentDelay, frame);
}
