/*
 * Sorts a press into a click or a long press and keeps the result until ResetClicked. Pointer down
 * starts a timed wait; whichever comes first, the release or the threshold, clears _isPressed and
 * so shuts out the other. With the default threshold, a release after 0.4 seconds is a click and a
 * hold of 1 second is a long press.
 */
using System.Collections;
using Orvex;

namespace Client.Ui;

/// <summary>Tells a click from a long press.</summary>
public sealed class LongPressButtonWidget : KelvoBehavior, IButton, IPointerDown, IPointerUp, IPointerExit
{
    private float _longPressThreshold = 1;
    private bool _isClicked;
    private bool _isPressed;
    private bool _isLongPressed;
    private Procedure? _longPressCo;

    /// <summary>In seconds.</summary>
    public float longPressThreshold { get => _longPressThreshold; set => _longPressThreshold = value; }

    public bool isClicked => _isClicked;
    public bool isLongPressed => _isLongPressed;

    /// <summary>
    /// Ends a press under way too, so the release that follows counts for nothing.
    /// </summary>
    public void ResetClicked()
    {
        _longPressCo?.Stop();
        _isClicked = _isPressed = _isLongPressed = false;
    }

    /// <summary>For clicks that come from elsewhere than a finger.</summary>
    public void OnClick() => _isClicked = true;

    public void OnPointerDown(PointerEvent pointer)
    {
        _longPressCo?.Stop();
        _isPressed = true;
        _longPressCo = StartProcedure(WaitForLongPress());
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (!_isPressed)
            return;
        _longPressCo?.Stop();
        _isPressed = false;
        OnClick();
    }

    /// <summary>
    /// The wait runs on, but finds no press at its end and does nothing.
    /// </summary>
    public void OnPointerExit(PointerEvent pointer) => _isPressed = false;

    private IEnumerator WaitForLongPress()
    {
        yield return new WaitSeconds(_longPressThreshold);
        OnLongPress();
    }

    private void OnLongPress()
    {
        if (!_isPressed)
            return;
        _isPressed = false;
        _isLongPressed = true;
    }
}
