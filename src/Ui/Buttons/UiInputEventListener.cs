/*
 * Turns pointer events into onDown and onUp. A press needs the permit of the limiter put for this
 * thread, and _pressedContext holds it with the pointer's id until ExecuteUp gives it back. The
 * press ends when the same pointer comes up, when it leaves with nothing pressed, or through
 * Reset, which also runs when the element is disabled or the application loses focus or pauses.
 */
using Orvex;
using Ui.Templates;

namespace Common.Ui.Buttons;

/// <summary>Tells when its element is pressed and let go, for one touch at a time in the whole application.</summary>
public sealed class UiInputEventListener : KelvoBehavior, IButton, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    private PressedContext? _pressedContext;
    private bool _isInArea;
    private bool _isResetInProgress;

    public event Action? onDown;

    /// <summary>With whether the touch had become a drag.</summary>
    public event Action<bool>? onUp;

    public bool isInArea => _isInArea;
    public bool isPressed => _pressedContext != null;

    /// <summary>The element lost its press to something else than its finger.</summary>
    public bool isResetInProgress => _isResetInProgress;

    public UiInputSingleTouchLimiter? uiInputSingleTouchLimiter => UiInputSingleTouchLimiterStaticContainer.instance;

    /// <summary>
    /// An element without a ButtonFace counts as on.
    /// </summary>
    bool IButton.isOff => GetComponent<ButtonFace>() is { isOff: true };

    public void Reset()
    {
        // Raised before ExecuteUp because the handlers of onUp read it: the click latch then takes
        // no click, and the pressed look drops to 0 without easing.
        _isResetInProgress = true;
        if (isPressed)
            ExecuteUp(false);
        _isInArea = false;
        _isResetInProgress = false;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        // Without a limiter, or while any element holds its permit, the touch is ignored and
        // onDown isn't raised.
        if (uiInputSingleTouchLimiter is not { isBusy: false } limiter)
            return;
        _pressedContext = new PressedContext(limiter, limiter.Limit(), pointer.id);
        onDown?.Invoke();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (IsPressedBy(pointer))
            ExecuteUp(pointer.dragging);
    }

    public void OnPointerEnter(PointerEvent pointer) => _isInArea = true;

    public void OnPointerExit(PointerEvent pointer)
    {
        if (!_isInArea)
            return;
        // This runs before _isInArea is cleared, so handlers of onUp still see the pointer inside
        // and can count a click.
        if (IsPressedBy(pointer) && pointer.pressed == null)
            ExecuteUp(pointer.dragging);
        _isInArea = false;
    }

    protected override void OnDisabled() => Reset();

    protected override void OnApplicationFocus(bool focused)
    {
        if (!focused)
            Reset();
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (paused)
            Reset();
    }

    /// <summary>
    /// With pointer 0 pressing, an event of pointer 1 is secondary and can't end the press.
    /// </summary>
    public static bool IsSecondaryTouch(int pressedPointerId, int currentEventDataPointerId) => pressedPointerId != currentEventDataPointerId;

    private bool IsPressedBy(PointerEvent pointer) => _pressedContext != null && !IsSecondaryTouch(_pressedContext.pointerId, pointer.id);

    private void ExecuteUp(bool isDragging)
    {
        // The permit is returned and the context cleared before onUp, so handlers find isPressed
        // false and the limiter free.
        _pressedContext!.limiter.Reset(_pressedContext.pressedPopHandler);
        _pressedContext = null;
        onUp?.Invoke(isDragging);
    }

    /// <param name="limiter">The platform's sheets outlive a restart of the game, which brings another one.</param>
    private sealed record PressedContext(UiInputSingleTouchLimiter limiter, UiInputSingleTouchLimiter.PopHandler pressedPopHandler, int pointerId);
}
