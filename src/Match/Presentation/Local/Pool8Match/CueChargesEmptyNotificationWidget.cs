using System.Collections;
using Client.Core;
using Common.Core.Common.Ui;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Pool8Match;

using Billiard = Client.Core.Billiard;

/// <summary>Tells once a match that the player's cue is empty and stays so.</summary>
public sealed class CueChargesEmptyNotificationWidget : KelvoBehavior
{
    private CueOutOfChargeMessageWidget _message;
    private Procedure? _showNotificationCo;

    protected override Node Build() => Box(New(out _message).Active(false));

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
        _message.sceneObject.SetActive(true);
        yield return _message.Show();
        yield return new WaitRealSeconds(_message.showDelay);
        yield return _message.Hide();
        _message.sceneObject.SetActive(false);
        _showNotificationCo = null;
    }

    private static void SetWatched() => Billiard8Pool.instance.currentParticipant.watchedEmptyCueChargesNotificationRepositoryController.SetWatched();
}
