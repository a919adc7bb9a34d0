using Client.Core;
using Common.DataTypes;
using Orvex;
using MatchParticipant = Common.Core.Pool8Match.Participant.Participant;

namespace Common.Core.Pool8Match.Ui;

using Billiard = Client.Core.Billiard;

/// <summary>Marks the button to the player's cue while the cue on the table is empty.</summary>
public sealed class OpenCueWidget : KelvoBehavior
{
    private SceneObject[] _emptyCueChargesGos = [];
    private MatchParticipant? _currentParticipant;

    public void SetUp(params SceneObject[] emptyCueChargesGos) => _emptyCueChargesGos = emptyCueChargesGos;

    protected override void OnEnabled()
    {
        OnChangePlayer(FallReason.None);
        Billiard8Pool.instance.onChangePlayer += OnChangePlayer;
        Billiard.instance.cueDeckEvents.onCurrentCueChanged += Refresh;
        Billiard.instance.controlStateEvents.onControlStateChanged += Refresh;
    }

    protected override void OnDisabled()
    {
        Follow(null);
        if (Billiard8Pool.instance != null)
            Billiard8Pool.instance.onChangePlayer -= OnChangePlayer;
        if (Billiard.instance == null)
            return;
        Billiard.instance.cueDeckEvents.onCurrentCueChanged -= Refresh;
        Billiard.instance.controlStateEvents.onControlStateChanged -= Refresh;
    }

    private void OnChangePlayer(FallReason fallReason)
    {
        Follow(Billiard8Pool.instance.currentParticipant);
        Refresh();
    }

    private void Follow(MatchParticipant? participant)
    {
        if (_currentParticipant != null)
            _currentParticipant.cueChargesEvents.onChargeUp -= Refresh;
        _currentParticipant = participant;
        if (participant != null)
            participant.cueChargesEvents.onChargeUp += Refresh;
    }

    private void Refresh()
    {
        foreach (var effect in _emptyCueChargesGos)
            effect.SetActive(_currentParticipant!.IsCueLeftEmpty());
    }
}
