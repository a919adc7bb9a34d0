using Client.Core.Boosters;
using Client.Core.Players;
using Common.Core.Hud;
using Common.Core.Pool8Match;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Hud;

// the strip above the table: both players, the stake, the balls that are off the table
partial class CorePool8Screen
{
    private Node BuildPlayers() =>
        Box(
            New(out Pool8MatchPlayersUi _).Fill(),
            New(out CueChargesEmptyNotificationWidget _).Style(node => Clickable(node)).At(Anchor.Top, 0, -HudParts.SmallMessageTop)
                .As(out _chargeEmptyDialogClickRegistrator),
            New(out CoreParametersForceBuffImpactAdapter _),
            New(static () => new CoreParametersBuffsImpactCollectionAdapter(false), out CoreParametersBuffsImpactCollectionAdapter _),
            New(static () => new CoreParametersBuffsImpactCollectionAdapter(true), out CoreParametersBuffsImpactCollectionAdapter _))
        .Fill().Name("Players");
}
