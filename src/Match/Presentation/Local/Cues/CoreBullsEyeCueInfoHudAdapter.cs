using Client.Core.Modes;
using Common.Core;

namespace Client.Core.Cues;

public sealed class CoreBullsEyeCueInfoHudAdapter : TableCueInfoHudAdapter
{
    protected override TableCue cue => BullsEyePve.instance!.cue;
}
