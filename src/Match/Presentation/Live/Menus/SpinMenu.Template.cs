/*
 * Lays a dark, see-through shade under the spin control. The shade is also the close button, and
 * its registrator is the one the menu exposes, so there is no separate button for closing.
 */
using Art.Theme;
using Common.Core.Hud;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pool8.UI;

[Original("Prefabs/Menus/Pool8/SpinMenu")]
partial class SpinMenu
{
    protected override Node Build() => FadingOverlay(
        Box().Fill().Name("Background").With<Image>(shade => shade.color = Palette.night.ToColor().WithAlpha(.62f))
            .Style(Closes).As(out _closeClickRegistrator),
        HudParts.SpinFrame(out _spinBuffFrameGradient),
        New(out _controlSpinWidget),
        New(out _coreParametersBoosterSpinInfoWidget).At(Anchor.Center, 420));
}
