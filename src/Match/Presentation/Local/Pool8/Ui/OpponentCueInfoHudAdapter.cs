using System.Collections;
using Client.Core;
using Common.Core.Components.ControlState;
using Common.Core.Hud;
using Common.Core.Visualizers.Cue;
using Core.Pool8.Ui.Helpers;
using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Core.Pool8.Ui;

using Billiard = Client.Core.Billiard;

/// <summary>
/// Shows the opponent's cue while they play, and hides it before it is exchanged for another one. One change begins when the
/// one before it has ended.
/// </summary>
public sealed class OpponentCueInfoHudAdapter : KelvoBehavior
{
    private readonly Queue<IEnumerator> _procedures = [];
    private PingPongAnimationController _showHideAnimationController = null!;
    private PullGaugePicture _cueInfoHudWidget = null!;
    private Procedure? _running;
    private bool _showing;

    private static bool isNeeded => !Billiard8Pool.instance.isLocalPlayerTurn && Billiard.instance.controlStateModel.state == State.Controlling;

    public void SetUp(PingPongAnimationController showHideAnimationController, PullGaugePicture cueInfoHudWidget) =>
        (_showHideAnimationController, _cueInfoHudWidget) = (showHideAnimationController, cueInfoHudWidget);

    protected override void OnStarted()
    {
        _showHideAnimationController.SetNormalizedTimeWithStop(0);
        UpdateInfo();
        OnControlStateChanged();
        Billiard.instance.controlStateEvents.onControlStateChanged += OnControlStateChanged;
        Billiard.instance.cueDeckEvents.onCurrentCueChanged += OnCurrentCueChanged;
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance == null)
            return;
        Billiard.instance.controlStateEvents.onControlStateChanged -= OnControlStateChanged;
        Billiard.instance.cueDeckEvents.onCurrentCueChanged -= OnCurrentCueChanged;
    }

    protected override void OnUpdate()
    {
        if (_running is not { isRunning: true } && _procedures.TryDequeue(out var next))
            _running = StartProcedure(next);
    }

    private void UpdateInfo() => _cueInfoHudWidget.SetCue(
        CoreParticipantContextFactory.GetCurrentCueContext().cuePreviewTemplate.GetComponent<CuePreview>()!.look);

    private void OnControlStateChanged()
    {
        if (isNeeded != _showing)
            _procedures.Enqueue(Show(isNeeded));
    }

    private void OnCurrentCueChanged()
    {
        if (Billiard8Pool.instance.isLocalPlayerTurn)
            return;
        if (isNeeded)
            _procedures.Enqueue(ChangeCue());
        else
            UpdateInfo();
    }

    private IEnumerator Show(bool isShown)
    {
        if (isShown != _showing)
            yield return Play(isShown);
    }

    private IEnumerator ChangeCue()
    {
        if (_showing)
            yield return Play(false);
        UpdateInfo();
        yield return Play(true);
    }

    private IEnumerator Play(bool forward)
    {
        _showing = forward;
        _showHideAnimationController.Play(forward);
        while (_showHideAnimationController.isPlaying)
            yield return null;
    }
}
