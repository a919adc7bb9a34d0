using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Ui.StencilHole;

partial class CurtainOverlayWidget
{
    private const float Darkness = .7f;

    protected override Node Build() => Box(
        Box(
            Box().Fill().With<Image>(image =>
            {
                image.color = Palette.night.ToColor().WithAlpha(Darkness);
                image.raycastTarget = false;
            }).As(out _curtain),
            Box().Fill().As(out _holesRoot)).Fill().With<CanvasGroup>(group => group.isLayer = true),
        Box().Fill().As(out _overlaysRoot)).Fill();
}
