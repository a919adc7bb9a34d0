using Art.Table.Hud;
using Common.Core.Hud;
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Players;

partial class Pool8PlayerUi
{
    protected override Node Build() => Box(
            New(() => new MatchPlayerUi(isOpponent, New(out _timerWidget).Active(false)), out _matchPlayerUi).Fill(),
            HudParts.Tray(isOpponent, out _ballIndicators))
        .Size(PlayerPlate.Width, TurnRing.Size).As(out _turnFading);
}
