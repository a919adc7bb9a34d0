using Client.Core.Players;
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Hud;

// the strip above the table: both players, the stake, the balls that are off the table
partial class CorePool8Screen
{
    private Node BuildPlayers() =>
        Box(
            New(out Pool8MatchPlayersUi _).Fill(),
            Box().Active(false).As(out _chargeEmptyDialogClickRegistrator))
        .Fill().Name("Players");
}
