/*
 * Mirrors the opponent's shot in a pull gauge that slides in and out. Pull events move the gauge,
 * while control state events decide whether it is shown and start its return to zero at the hit.
 * Both handlers first check whose turn it is, because the same events also come during the local
 * player's turn.
 */
using System.Collections;
using Client.Core.Boosters;
using Common.Core.Components.ControlState;
using Common.Core.Configuration;
using Common.Core.Hud;
using Common.Core.Visualizers.Cue;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;

namespace Client.Core.Cues;

/// <summary>Shows while the opponent aims how far they pull the cue. It stands where the player's own controls do otherwise.</summary>
public sealed class OpponentCueControlHudUi : KelvoBehavior
{
    private Billiard _billiardInstance = null!;
    private Billiard8Pool _billiard8PoolInstance = null!;
    private PullGaugePicture _cue;
    private PingPongAnimationController _showHideAnimation;
    private bool _isShown;

    protected override Node Build() => SlidingIn(
        PullGauge(out _cue).Add(New(static () => new ForceControlFrameEffectsAdapter(true), out ForceControlFrameEffectsAdapter _)), out _showHideAnimation);

    /// <summary>
    /// The singletons are saved here because OnEnabled subscribes through them. Time 0 is the
    /// hidden end of the sliding, which agrees with _isShown starting as false.
    /// </summary>
    protected override void OnCreated()
    {
        _billiardInstance = Billiard.instance;
        _billiard8PoolInstance = Billiard8Pool.instance;
        _showHideAnimation.SetNormalizedTimeWithStop(0);
    }

    protected override void OnEnabled()
    {
        _billiardInstance.cuePullEvents.onCuePullChanged += OnCuePullChanged;
        _billiardInstance.controlStateEvents.onControlStateChanged += OnControlStateChanged;
    }

    protected override void OnDisabled()
    {
        if (Billiard.instance == null)
            return;
        _billiardInstance.cuePullEvents.onCuePullChanged -= OnCuePullChanged;
        _billiardInstance.controlStateEvents.onControlStateChanged -= OnControlStateChanged;
    }

    private bool isOpponentTurn => !_billiard8PoolInstance.isLocalPlayerTurn;

    private void OnCuePullChanged()
    {
        if (isOpponentTurn)
            _cue.pull = Math.Clamp(_billiardInstance.cuePullModel.cuePullValue, 0, 1);
    }

    private void OnControlStateChanged()
    {
        var state = _billiardInstance.controlStateModel.state;
        // Has to stand before the comparison with _isShown: going from Controlling to Hitting
        // leaves the gauge shown, so the method would return without starting the return stroke.
        if (isOpponentTurn && state == State.Hitting)
            StartProcedure(Return());
        var isShown = isOpponentTurn && state is State.Controlling or State.CallingPocket or State.Hitting;
        if (_isShown == isShown)
            return;
        _isShown = isShown;
        // The look is taken when the gauge appears, so a cue changed while it stays shown is not
        // picked up until the next time.
        if (isShown)
            _cue.SetCue(_billiardInstance.cueDeckModel.cuePreviewPrefab.GetComponent<CuePreview>()!.look);
        _showHideAnimation.Play(isShown);
    }

    /// <summary>
    /// Brings the pull down to zero in a straight line over the hit delay. From a pull of .8 and
    /// with a delay of .2 s, .1 s later it stands at .8 * (1 - .5) = .4. With a delay of zero the
    /// loop doesn't run and the pull stays as it is.
    /// </summary>
    private IEnumerator Return()
    {
        var (start, delay) = (_cue.pull, CoreConfigurationStaticContainer.instance.core.hitAnimationTimings.cueHitDelay);
        for (var elapsed = 0f; elapsed < delay;)
        {
            elapsed += frame.deltaTime;
            _cue.pull = start * (1 - Math.Clamp(elapsed / delay, 0, 1));
            yield return null;
        }
    }
}
