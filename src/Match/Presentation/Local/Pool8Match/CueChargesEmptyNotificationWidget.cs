using System.Collections;
using Art.Theme;
using Client.Core;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Pool8Match;

using Billiard = Client.Core.Billiard;

/// <summary>Tells once a match that the player's cue is empty and stays so.</summary>
public sealed class CueChargesEmptyNotificationWidget : KelvoBehavior
{
    private const float ShowingSeconds = .26f;

    private readonly float _showNotificationDelay = 4;

    private PingPongAnimationController _animationController;
    private Procedure? _showNotificationCo;

    protected override Node Build()
    {
        var node = Row(Parts.Icon("energy", 44), Parts.Text("CueOutOfCharge", Parts.Strong)).On(new ToolTip(.1f), true)
            .Padding(Space.Cards, Space.Row).Spacing(Space.Row).Fit().As(out _animationController);
        _animationController.Clip(ShowingSeconds).Track(alpha => node.alpha = alpha, 0, 1, ease: Ease.Out)
            .Track(scale => node.Scale(scale), .9f, 1, ease: Ease.Out)
            .Switch(isShown => node.sceneObject.GetOrAdd<CanvasGroup>().blocksRaycasts = isShown, ShowingSeconds / 2);
        return node;
    }

    protected override void OnStarted() => _animationController.SetNormalizedTimeWithStop(0);

    protected override void OnEnabled()
    {
        Billiard8Pool.instance.onStateChanged += TryShowNotification;
        Billiard.instance.cueDeckEvents.onCurrentCueChanged += TryShowNotification;
    }

    protected override void OnDisabled()
    {
        _showNotificationCo = null;
        if (Billiard8Pool.instance != null)
            Billiard8Pool.instance.onStateChanged -= TryShowNotification;
        if (Billiard.instance != null)
            Billiard.instance.cueDeckEvents.onCurrentCueChanged -= TryShowNotification;
    }

    private static bool NeedShowNotification()
    {
        var match = Billiard8Pool.instance;
        var participant = match.currentParticipant;
        return match.state == Pool8States.Control && match.isLocalPlayerTurn
            && !participant.watchedEmptyCueChargesNotificationRepositoryModel.IsWatched()
            && participant.IsCueLeftEmpty();
    }

    private void TryShowNotification()
    {
        if (!NeedShowNotification())
            return;
        if (_showNotificationCo == null)
            _showNotificationCo = StartProcedure(ShowNotification());
        else
            SetWatched();
    }

    private IEnumerator ShowNotification()
    {
        SetWatched();
        _animationController.Play(true);
        while (_animationController.isPlaying)
            yield return null;
        yield return new WaitRealSeconds(_showNotificationDelay);
        _animationController.Play(false);
        while (_animationController.isPlaying)
            yield return null;
        _showNotificationCo = null;
    }

    private static void SetWatched() => Billiard8Pool.instance.currentParticipant.watchedEmptyCueChargesNotificationRepositoryController.SetWatched();
}
