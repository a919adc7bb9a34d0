/*
 * Composes one side of the match header: the plate with the turn timer over its picture, the tray
 * of balls and a tappable area. isOpponent mirrors all three, with the tray on the side away from
 * the picture. The timer starts inactive, since a turn has to switch it on.
 */
using System.Numerics;
using Art.Table.Hud;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Core.Players;

partial class Pool8PlayerUi
{
    private const float TrayTop = 58;
    private const float BallSize = 2 * BallTray.BallRadius;

    protected override Node Build()
    {
        var tray = Box(Many(BallTray.Places, out _ballIndicators)).On(new BallTray())
            .At(isOpponent ? Anchor.TopLeft : Anchor.TopRight, 0, -TrayTop).Size(BallTray.size.Width, BallTray.size.Height);
        // Indicator i belongs to place i of the tray.
        for (var i = 0; i < _ballIndicators.Length; i++)
        {
            _ballIndicators[i].rect.sizeDelta = new Vector2(BallSize);
            _ballIndicators[i].rect.anchoredPosition = GetPlace(i);
        }
        return Box(
                New(() => new MatchPlayerUi(isOpponent, New(out _timerWidget).Active(false)), out _matchPlayerUi).Fill(),
                tray,
                Parts.Clickable(Box()).With<TouchArea>().At(isOpponent ? Anchor.TopRight : Anchor.TopLeft).Size(TurnRing.Size, TurnRing.Size)
                    .As(out _avatarFrameClickRegistrator))
            .Size(MatchPlayerUi.Width, TurnRing.Size).As(out _turnFading);
    }
}
