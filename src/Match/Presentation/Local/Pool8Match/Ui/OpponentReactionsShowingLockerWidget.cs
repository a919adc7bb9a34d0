using Client.Core;
using MatchParticipant = Common.Core.Pool8Match.Participant.Participant;

namespace Common.Core.Pool8Match.Ui;

public sealed class OpponentReactionsShowingLockerWidget : Pool8.UI.OpponentReactionsShowingLockerWidget
{
    private static MatchParticipant player => Billiard8Pool.instance.participants[Billiard8Pool.instance.parameters.playerIndex];

    protected override void OnStarted()
    {
        Refresh();
        player.reactionShowingLockerEvents.onLockChanged += Refresh;
    }

    protected override void OnUpdate()
    {
        if (!clickRegistrator.isClicked)
            return;
        clickRegistrator.ResetClicked();
        player.reactionShowingLockerController.ChangeLocked(!player.reactionShowingLockerModel.isLocked);
    }

    protected override void OnDestroyed()
    {
        if (Billiard8Pool.instance != null)
            player.reactionShowingLockerEvents.onLockChanged -= Refresh;
    }

    private void Refresh() => Refresh(player.reactionShowingLockerModel.isLocked);
}
