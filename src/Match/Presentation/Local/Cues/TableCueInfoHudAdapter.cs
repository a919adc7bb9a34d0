using Common.Core;
using Common.Core.Configuration;
using Orvex;

namespace Client.Core.Cues;

/// <summary>Keeps the picture of the cue up to date for someone who plays alone.</summary>
public abstract class TableCueInfoHudAdapter : KelvoBehavior
{
    private CueInfoHudUi _cueInfoHudWidget = null!;

    protected abstract TableCue cue { get; }

    public void SetUp(CueInfoHudUi cueInfoHudWidget) => _cueInfoHudWidget = cueInfoHudWidget;

    protected override void OnStarted()
    {
        Billiard.instance.cueDeckEvents.onCurrentCueChanged += Refresh;
        Refresh();
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance != null)
            Billiard.instance.cueDeckEvents.onCurrentCueChanged -= Refresh;
    }

    private void Refresh() => _cueInfoHudWidget.Prepare(new()
    {
        cuePreviewTemplate = CoreConfigurationStaticContainer.instance.cuesConfig.GetCueConfig(cue.cueKey)!.viewConfig.cuePreviewPrefab,
    });
}
