using Art.Table.Hud;
using Art.Theme;
using Common.Core.Hud;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

partial class ParticipantWidget
{
    private const float LockedBrightness = .65f;

    protected override Node Build()
    {
        var timer = New(out _participantTurnTimerWidget);
        var disconnected = Row(Parts.Icon("repeat", 44)).On(new MatchWell(TurnRing.PictureCorner)).Alpha(.8f).Fill(TurnRing.PictureInset);
        var root = Box(
                New(() => new PlayerPlate(isMirrored, Group(timer, disconnected)), out _plate).Fill(),
                New(() => new ParticipantTargetBallsWidget(isMirrored), out _participantTargetBallsWidget))
            .Size(PlayerPlate.Width, TurnRing.Size).As(out _infoLockerWidget);
        _infoLockerWidget.customLockedCoefs = (1, LockedBrightness);
        _infoLockerWidget.SetUp(disconnected.sceneObject, timer.rect);
        return root;
    }
}
