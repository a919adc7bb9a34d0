using System.Collections;
using Client.Core.Boosters;
using Common.Core.Components.ControlState;
using Common.Core.Configuration;
using Common.Core.Visualizers.Cue;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using static Client.Core.Hud.HudParts;
using static Orvex.Nodes;

namespace Client.Core.Cues;

/// <summary>Shows while the opponent aims how far they pull the cue. It stands where the player's own controls do otherwise.</summary>
public sealed class OpponentCueControlHudUi : KelvoBehavior
{
    private const float SlideWay = 110;

    private Billiard _billiardInstance = null!;
    private Billiard8Pool _billiard8PoolInstance = null!;
    private PullGaugePicture _cue;
    private PingPongAnimationController _showHideAnimation;
    private bool _isShown;

    protected override Node Build()
    {
        var node = Box(Box(New(static () => new ForceControlFrameEffectsAdapter(true), out ForceControlFrameEffectsAdapter _))
            .Size(44, 420).As(out var gauge).As(out _cue).Style(Untouchable)).Size(44, 420).As(out _showHideAnimation);
        _showHideAnimation.Clip(.28f)
            .Track(alpha => gauge.alpha = alpha, 0, 1, ease: Ease.Out)
            .Track(way => gauge.rect.anchoredPosition = new(way, 0), SlideWay, 0, ease: Ease.Out);
        return node;
    }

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
        if (isOpponentTurn && state == State.Hitting)
            StartProcedure(Return());
        var isShown = isOpponentTurn && state is State.Controlling or State.CallingPocket or State.Hitting;
        if (_isShown == isShown)
            return;
        _isShown = isShown;
        if (isShown && _billiardInstance.cueDeckModel.cuePrefab.GetComponent<CueVisualization>() is { } cue)
            _cue.SetCue(cue.look);
        _showHideAnimation.Play(isShown);
    }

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
