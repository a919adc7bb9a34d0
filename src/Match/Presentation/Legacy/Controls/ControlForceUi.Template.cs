/*
 * Takes its view from PullSlider, which hands back the parts that ControlForceUi moves and writes
 * to.
 */
using Orvex;
using static Common.Core.Hud.HudParts;

namespace Client.Core.Controls;

partial class ControlForceUi
{
    protected override Node Build() => PullSlider(out _cue, out _parent, out _forceText);
}
