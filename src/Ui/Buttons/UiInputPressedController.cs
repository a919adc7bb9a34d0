/*
 * Follows a listener and eases normalizedValue towards 1 on a press and back to 0 on release,
 * raising onNormalizeValueChanged at each step. At most one of the two procedures is to run at a
 * time, so each handler stops the opposite one before it starts its own. Disabling stops both and
 * leaves the value at 0.
 */
using System.Collections;
using Orvex;
using QuarnMobile.Ui.GuiElemetns;

namespace Common.Ui.Buttons;

/// <summary>How far its element is pressed down, from 0 to 1, for whatever is to move with it.</summary>
public sealed class UiInputPressedController : KelvoBehavior
{
    public const float PressingDuration = .12f;

    private UiInputEventListener? _uiInputEventListener;
    private float _normalizedValue;
    private Procedure? _pressedProcessCo;
    private Procedure? _unpressedProcessCo;

    public event Action? onNormalizeValueChanged;

    /// <summary>The listener beside it, unless another element is to be followed.</summary>
    public UiInputEventListener uiInputEventListener
    {
        get => _uiInputEventListener ??= GetOrAdd<UiInputEventListener>();
        init => _uiInputEventListener = value;
    }

    public float normalizedValue
    {
        get => _normalizedValue;
        private set
        {
            _normalizedValue = value;
            // Raised on every assignment, even of an equal value, so followers also redraw when
            // the value is set to 0 again.
            onNormalizeValueChanged?.Invoke();
        }
    }

    protected override void OnEnabled()
    {
        normalizedValue = 0;
        uiInputEventListener.onUp += OnUp;
        uiInputEventListener.onDown += OnDown;
    }

    protected override void OnDisabled()
    {
        uiInputEventListener.onUp -= OnUp;
        uiInputEventListener.onDown -= OnDown;
        Stop(ref _pressedProcessCo);
        Stop(ref _unpressedProcessCo);
        // Comes after both procedures are stopped, or a running tween could overwrite the 0.
        normalizedValue = 0;
    }

    private void OnDown()
    {
        Stop(ref _unpressedProcessCo);
        _pressedProcessCo = StartProcedure(PressedProcess());
    }

    private void OnUp(bool isDragging)
    {
        Stop(ref _pressedProcessCo);
        // A press that was taken away snaps back, since the element may be about to disappear or
        // the application to stop.
        if (uiInputEventListener.isResetInProgress)
            normalizedValue = 0;
        else
            _unpressedProcessCo = StartProcedure(UnpressedProcess());
    }

    private IEnumerator PressedProcess()
    {
        // The easing starts one step later, so a press that ends before then never begins it.
        yield return null;
        yield return new Tween(Easings.OutQuad).Play(PressingDuration, value => normalizedValue = value);
        _pressedProcessCo = null;
    }

    private IEnumerator UnpressedProcess()
    {
        // Starts from fully pressed whatever the press had reached, so a quick tap still shows.
        // Halfway, after .06 seconds, OutQuad gives .75 and the value is .25.
        yield return new Tween(Easings.OutQuad).Play(PressingDuration, value => normalizedValue = 1 - value);
        _unpressedProcessCo = null;
    }

    /// <summary>
    /// Takes the field by reference to clear it as well; null is passed over.
    /// </summary>
    private static void Stop(ref Procedure? procedure)
    {
        procedure?.Stop();
        procedure = null;
    }
}
