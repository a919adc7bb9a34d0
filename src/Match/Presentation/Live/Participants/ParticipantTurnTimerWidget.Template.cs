/*
 * Builds the ring and, above it, a veil with the seconds. The veil and the text share one group,
 * _timeTextGo, so a single alpha fades both.
 */
using Art.Table.Hud;
using Art.Theme;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pool8.UI;

partial class ParticipantTurnTimerWidget
{
    private static readonly Color _veil = new SKColor(0xFF0A1519).ToColor().WithAlpha(.7f);

    protected override Node Build() => Box(
            Box().Fill().As(out _fill),
            Box(
                Box().Fill(TurnRing.PictureInset).With<ShapeGraphic>(veil =>
                {
                    // Centred on the origin: from -43 to 43 on both axes.
                    veil.shape = new RoundedRectangle(new Rect(-43, -43, 86, 86), TurnRing.PictureCorner);
                    veil.color = _veil;
                    // Keeps the veil from catching presses meant for what lies under it.
                    veil.raycastTarget = false;
                }),
                Text("", TextStyle.number with { size = 48 }).Style(Centered).Fill().As(out _timeText)).Fill().As(out _timeTextGo))
        .Size(TurnRing.Size, TurnRing.Size).As(out _group);
}
