using Core.Pool8.Ui.Helpers;
using Orvex;

namespace Client.Core.Cues;

/// <summary>Keeps the picture of the local player's cue up to date.</summary>
public sealed class PlayerCueInfoHudAdapter : KelvoBehavior
{
    private CueInfoHudUi _cueInfoHudWidget = null!;

    public void SetUp(CueInfoHudUi cueInfoHudWidget) => _cueInfoHudWidget = cueInfoHudWidget;

    public void UpdateInfo() => _cueInfoHudWidget.Prepare(CoreParticipantContextFactory.GetCueContext(Billiard8Pool.instance.playerParticipantIndex));

    protected override void OnStarted()
    {
        UpdateInfo();
        Billiard.instance.cueDeckEvents.onCurrentCueChanged += OnCurrentCueChanged;
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance != null)
            Billiard.instance.cueDeckEvents.onCurrentCueChanged -= OnCurrentCueChanged;
    }

    private void OnCurrentCueChanged()
    {
        if (Billiard8Pool.instance.IsLocalPlayerTurn())
            UpdateInfo();
    }
}
