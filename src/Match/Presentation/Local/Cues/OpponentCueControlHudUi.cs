using System.Collections;
using Client.Core.Boosters;
using Common.Core.Components.ControlState;
using Common.Core.Configuration;
using Common.Core.Hud;
using Core.Pool8.Ui;
using Orvex;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;

namespace Client.Core.Cues;

/// <summary>Shows while the opponent aims how far they pull the cue. It stands where the player's own controls do otherwise.</summary>
public sealed class OpponentCueControlHudUi : KelvoBehavior
{
    private Billiard _billiardInstance = null!;
    private Billiard8Pool _billiard8PoolInstance = null!;
    private PullGaugePicture _cue;

    protected override Node Build() => SlidingIn(
        PullGauge(out _cue).Add(New(static () => new ForceControlFrameEffectsAdapter(true), out ForceControlFrameEffectsAdapter _)),
            out var showing)
        .With<OpponentCueInfoHudAdapter>(adapter => adapter.SetUp(showing, _cue));

    protected override void OnCreated()
    {
        _billiardInstance = Billiard.instance;
        _billiard8PoolInstance = Billiard8Pool.instance;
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
        if (isOpponentTurn && _billiardInstance.controlStateModel.state == State.Hitting)
            StartProcedure(Return());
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
