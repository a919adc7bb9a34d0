/*
 * Puts up a ControlLockerWidget as long as the input handlers are disabled. Refresh copies that
 * state to the locker, on each change and whenever this object is enabled. A press that reaches
 * the locker is answered with a sound and a hint at the finger, unless the input itself is locked.
 */
using Common.Core.Configuration;
using Common.Core.Pool8.UI;
using Orvex;
using QuarnMobile.SoundManager;
using static Orvex.Nodes;

namespace Client.Core.Controls;

/// <summary>Stops touches while the player can't play.</summary>
public sealed class ControlBlockerUi : KelvoBehavior
{
    private Billiard _billiard = null!;
    private ControlLockerWidget _locker;

    protected override Node Build() => New(out _locker);

    protected override void OnCreated()
    {
        _billiard = Billiard.instance;
        _locker.onPointerDown += OnPointerDown;
    }

    protected override void OnEnabled()
    {
        _billiard.inputLockerEvents.onHandlersEnableStateChanged += Refresh;
        // While this object was disabled it heard of no changes, so the state is read anew.
        Refresh();
    }

    protected override void OnDisabled()
    {
        if (Billiard.instance != null)
            _billiard.inputLockerEvents.onHandlersEnableStateChanged -= Refresh;
    }

    private void OnPointerDown(PointerEvent pointer)
    {
        // then the match itself holds the player up for a moment
        if (_billiard.inputLockerModel.inputLocked)
            return;
        SoundManagerStaticContainer.instance?.PlaySound(CoreConfigurationStaticContainer.instance.soundsConfig.matchWrongTapName, 0);
        _locker.ShowRestrictedHint(pointer.position);
    }

    private void Refresh() => _locker.SetRayCastBlock(!_billiard.inputLockerModel.enableHandlers);
}
