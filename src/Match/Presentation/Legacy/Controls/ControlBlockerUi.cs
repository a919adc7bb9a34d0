using System.Numerics;
using Common.Core.Configuration;
using Orvex;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.AnimationController;

namespace Client.Core.Controls;

/// <summary>Takes all touches while the player can't play, and says so where the player tapped.</summary>
public sealed partial class ControlBlockerUi : KelvoBehavior, IPointerDown
{
    private Billiard _billiard = null!;
    private TouchArea _raycastBlock;

    /// <summary>Where the notice may appear.</summary>
    private RectTransform _restricted;
    private RectTransform _restrictedView;
    private SimpleAnimationController _animation;

    public void OnPointerDown(PointerEvent pointer)
    {
        // then the match itself holds the player up for a moment
        if (_billiard.inputLockerModel.inputLocked)
            return;
        SoundManagerStaticContainer.instance?.PlaySound(CoreConfigurationStaticContainer.instance.soundsConfig.matchWrongTapName, 0);
        var area = _restricted.rect;
        _restrictedView.anchoredPosition = Vector2.Clamp(_restricted.ScreenToLocal(pointer.position), area.min, area.max);
        _animation.SetNormalizedTimeWithStop(0);
        _animation.Play(1);
    }

    protected override void OnCreated() => _billiard = Billiard.instance;

    protected override void OnEnabled()
    {
        _billiard.inputLockerEvents.onHandlersEnableStateChanged += Refresh;
        Refresh();
    }

    protected override void OnDisabled()
    {
        if (Billiard.instance != null)
            _billiard.inputLockerEvents.onHandlersEnableStateChanged -= Refresh;
    }

    private void Refresh() => _raycastBlock.raycastTarget = !_billiard.inputLockerModel.enableHandlers;
}
