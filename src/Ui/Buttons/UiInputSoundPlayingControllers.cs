using Orvex;
using QuarnMobile.SoundHolder;
using QuarnMobile.SoundManager;

namespace Common.Ui.Buttons;

/// <summary>Gives an element its sound.</summary>
public abstract class BaseInputSoundPlayingController : KelvoBehavior
{
    private UiInputEventListener? _uiInputEventListener;
    private BaseSoundHolder? _soundHolder;

    /// <summary>The listener beside it, unless another element is to be heard.</summary>
    public UiInputEventListener uiInputEventListener
    {
        get => _uiInputEventListener ??= GetOrAdd<UiInputEventListener>();
        init => _uiInputEventListener = value;
    }

    /// <summary>The holder beside it, unless another is set.</summary>
    public BaseSoundHolder? soundHolder
    {
        get => _soundHolder ??= GetComponent<BaseSoundHolder>();
        set => _soundHolder = value;
    }

    protected void PlaySound() => SoundManagerStaticContainer.instance?.PlaySoundUi(soundHolder?.soundKey, 0);
}

public sealed class UiInputDownEventSoundPlayingController : BaseInputSoundPlayingController
{
    protected override void OnEnabled() => uiInputEventListener.onDown += PlaySound;

    protected override void OnDisabled() => uiInputEventListener.onDown -= PlaySound;
}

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
