using Orvex;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;

namespace Client.Core.Controls;

partial class ControlAngleUi
{
    protected override Node Build() =>
        Box().Size(84, 650).As(out _wheel).Style(Untouchable);
}
