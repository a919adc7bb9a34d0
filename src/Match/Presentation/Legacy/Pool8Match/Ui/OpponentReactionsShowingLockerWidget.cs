/*
 * Lets the player mute and unmute the opponent's reactions with one button. A tap only asks the
 * controller to flip the lock; the label changes when onLockChanged leads to Refresh, so it also
 * follows changes made elsewhere.
 */
using Client.Core;
using Common.Ui.Buttons;
using Orvex;
using static Ui.Templates.Parts;
using MatchParticipant = Common.Core.Pool8Match.Participant.Participant;

namespace Common.Core.Pool8Match.Ui;

/// <summary>The player may not want to see what the opponent has to say.</summary>
public sealed class OpponentReactionsShowingLockerWidget : KelvoBehavior
{
    private SceneObject _opponentReactionsShowingLockedGo;
    private SceneObject _opponentReactionsShowingUnlockedGo;
    private UiInputClickRegistrator _clickRegistrator;

    /// <summary>
    /// The local participant, looked up anew at each use, which needs a live Billiard8Pool
    /// instance.
    /// </summary>
    private static MatchParticipant player => Billiard8Pool.instance.participants[Billiard8Pool.instance.parameters.playerIndex];

    protected override Node Build() => Button(Other, "",
        Icon("speech", 40),
        Text("MuteOpponent", Strong).As(out _opponentReactionsShowingUnlockedGo),
        Text("UnmuteOpponent", Strong).As(out _opponentReactionsShowingLockedGo)).As(out _clickRegistrator);

    protected override void OnStarted()
    {
        Refresh();
        _clickRegistrator.SetOnClick(() =>
        {
            player.reactionShowingLockerController.ChangeLocked(!player.reactionShowingLockerModel.isLocked);
            // The button toggles again and again, so its clicked state is cleared after each tap.
            _clickRegistrator.ResetClicked();
        });
        player.reactionShowingLockerEvents.onLockChanged += Refresh;
    }

    protected override void OnDestroyed()
    {
        // The check must come first, because player itself goes through the instance.
        if (Billiard8Pool.instance != null)
            player.reactionShowingLockerEvents.onLockChanged -= Refresh;
    }

    private void Refresh()
    {
        var isLocked = player.reactionShowingLockerModel.isLocked;
        // The label names what a tap will do: while locked it offers to unmute.
        _opponentReactionsShowingLockedGo.SetActive(isLocked);
        _opponentReactionsShowingUnlockedGo.SetActive(!isLocked);
    }
}
