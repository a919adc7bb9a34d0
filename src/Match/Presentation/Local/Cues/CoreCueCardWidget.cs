using Common.Core.Common.Ui;
using Common.Core.Configuration;
using Orvex;
using static Orvex.Nodes;
using Cue = Common.Core.Pool8Match.Context.Participant.CueDeck.Cue;

namespace Client.Core.Cues;

/// <summary>A participant's cue with its name and level.</summary>
public sealed class CoreCueCardWidget : KelvoBehavior
{
    private CueCardWidget _cueCardWidget;

    public void Prepare(Cue cue)
    {
        var view = CoreConfigurationStaticContainer.instance.cuesConfig.GetCueConfig(cue.cueKey)!.viewConfig;
        _cueCardWidget.Refresh(new()
        {
            titleLocalizationKey = view.localizationKey,
            level = cue.progression.levelIndex + 1,
            hasPremiumTitle = cue.hasPremiumTitle,
            cueTemplate = view.cuePreviewPrefab,
            bodyBackgroundGradient = cue.rarityView.bodyBackgroundGradient,
            levelBackgroundGradient = cue.rarityView.levelBackgroundGradient,
        });
    }

    protected override Node Build() => Stack(New(out _cueCardWidget));
}
