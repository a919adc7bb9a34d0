/*
 * Hands the cue widget the preview prefab from the configuration of the cue in BullsEyePve, once
 * at the start and again when the current cue changes. SetUp must come before OnStarted, whose
 * first Refresh already uses the widget.
 */
using Client.Core.Modes;
using Common.Core.Configuration;
using Orvex;

namespace Client.Core.Cues;

/// <summary>Keeps the picture of the cue up to date in the target game.</summary>
public sealed class CoreBullsEyeCueInfoHudAdapter : KelvoBehavior
{
    private CueInfoHudUi _cueInfoHudWidget = null!;

    public void SetUp(CueInfoHudUi cueInfoHudWidget) => _cueInfoHudWidget = cueInfoHudWidget;

    protected override void OnStarted()
    {
        Billiard.instance.cueDeckEvents.onCurrentCueChanged += Refresh;
        Refresh();
    }

    protected override void OnDestroyed()
    {
        // Without a Billiard instance there are no events left to unsubscribe from.
        if (Billiard.instance != null)
            Billiard.instance.cueDeckEvents.onCurrentCueChanged -= Refresh;
    }

    private void Refresh() => _cueInfoHudWidget.Prepare(new()
    {
        cuePreviewTemplate = CoreConfigurationStaticContainer.instance.cuesConfig.GetCueConfig(BullsEyePve.instance!.cue.cueKey)!
            .viewConfig.cuePreviewPrefab,
    });
}
