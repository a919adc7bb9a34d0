namespace Common.Ui.Buttons;

/// <summary>Also sounds when the finger lets go outside or after a drag, but not when the element lost its press.</summary>
public sealed class UiInputUpEventSoundPlayingController : BaseInputSoundPlayingController
{
    protected override void OnEnabled() => uiInputEventListener.onUp += OnUp;

    protected override void OnDisabled() => uiInputEventListener.onUp -= OnUp;

    private void OnUp(bool isDragging)
    {
        if (!uiInputEventListener.isResetInProgress)
            PlaySound();
    }
}
