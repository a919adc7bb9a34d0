using Art.Table.Hud;
using Common.Core.Hud;
using Common.Core.Pool8.UI;
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Players;

partial class Pool8PlayerUi
{
    protected override Node Build() => Box(
            New(() => new MatchPlayerUi(isOpponent, New(out _timerWidget).Active(false)), out _matchPlayerUi).Fill(),
            New(() => new ParticipantTargetBallsWidget(isOpponent), out _targetBallsWidget))
        .Size(PlayerPlate.Width, TurnRing.Size).As(out _turnFading);
}
