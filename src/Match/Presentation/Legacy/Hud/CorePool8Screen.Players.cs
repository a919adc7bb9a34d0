using Common.Ui.Buttons;
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Hud;

// the strip above the table: both players, the stake, the balls that are off the table
partial class CorePool8Screen
{
    /// <summary>Places count from the top middle of a window of the reference size.</summary>
    private Node BuildPlayers() =>
        Box(
            Box().Active(false).As(out _chargeEmptyDialogClickRegistrator))
        .Fill().Name("Players");
}
