using Client.Core;
using Orvex;
using MatchParticipant = Common.Core.Pool8Match.Participant.Participant;

namespace Common.Core.Pool8Match.Ui;

using Billiard = Client.Core.Billiard;

/// <summary>Marks the button to the player's cue while that is empty and stays so.</summary>
public sealed class OpenCueWidget : KelvoBehavior
{
    private SceneObject[] _emptyCueChargesGos = [];

    private static MatchParticipant player => Billiard8Pool.instance.participants[Billiard8Pool.instance.playerParticipantIndex];

    public void SetUp(params SceneObject[] emptyCueChargesGos) => _emptyCueChargesGos = emptyCueChargesGos;

    protected override void OnEnabled()
    {
        Refresh();
        player.cueChargesEvents.onChargeUp += Refresh;
        Billiard.instance.controlStateEvents.onControlStateChanged += Refresh;
    }

    protected override void OnDisabled()
    {
        if (Billiard8Pool.instance != null)
            player.cueChargesEvents.onChargeUp -= Refresh;
        if (Billiard.instance != null)
            Billiard.instance.controlStateEvents.onControlStateChanged -= Refresh;
    }

    private void Refresh()
    {
        foreach (var effect in _emptyCueChargesGos)
            effect.SetActive(player.IsCueLeftEmpty());
    }
}
