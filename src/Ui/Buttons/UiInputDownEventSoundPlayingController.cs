/*
 * Plays the element's sound at the moment a press is accepted, only while enabled.
 */
namespace Common.Ui.Buttons;

public sealed class UiInputDownEventSoundPlayingController : BaseInputSoundPlayingController
{
    protected override void OnEnabled() => uiInputEventListener.onDown += PlaySound;

    protected override void OnDisabled() => uiInputEventListener.onDown -= PlaySound;
}
