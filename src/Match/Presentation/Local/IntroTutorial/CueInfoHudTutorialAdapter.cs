using Client.Core.Cues;
using Client.Core.Modes;
using Common.Core;

namespace Client.Core.IntroTutorial;

public sealed class CueInfoHudTutorialAdapter : TableCueInfoHudAdapter
{
    protected override TableCue cue => BilliardTutorial.instance!.cue;
}
