using System.Numerics;
using Art.Theme;
using Common.Core.Hud;
using Common.Core.Common.Ui;
using Common.Core.Pool8Match.Ui;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Core.Cues;

/// <summary>Leads to the player's cue and shows it.</summary>
public static class OpenCueButton
{
    private const float Size = 84;

    // so short and thick that its parts still show; from the upper right to the lower left
    private const float CueLength = 74;
    private const float CueWidth = 10;
    private const float CueTurn = -134;

    private static readonly Vector2 _tip = new(68, -15.5f);

    public static Node Build() =>
        Parts.Clickable(Box(
            New(out CueInfoHudUi cue).Anchor(0, 1, 0, 1).Pivot(0, .5f).Turn(CueTurn).Style(node =>
            {
                node.rect.sizeDelta = new(CueLength, CueWidth);
                node.rect.anchoredPosition = _tip;
                node.rect.localScale = new(1, -1, 1);
            }),
            ConsumableCueChargeWidget.EmptyChargeMark().At(Anchor.TopRight, 10, 10).As(out SceneObject emptyMark)))
        .On(new MatchBody()).Size(Size, Size).With<PressedSize>()
        .With<PlayerCueInfoHudAdapter>(adapter => adapter.SetUp(cue)).With<OpenCueWidget>(widget => widget.SetUp(emptyMark));
}
