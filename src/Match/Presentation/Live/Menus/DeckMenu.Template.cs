using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pool8.UI;

[Original("Prefabs/Menus/Pool8/DeckMenu")]
partial class DeckMenu
{
    private const float Width = 700;

    protected override Node Build() => Dialog(Width, out _closeClickRegistrator, out _closeBackgroundClickRegistrator,
        Text("YourCue", DialogTitle),
        Row(Amount("coin", out _softAmount, RowNumber), Amount("gem", out _hardAmount, RowNumber)).Spacing(Space.Margin),
        New(out _cueCardSelectorWidget),
        New(out _cueChargePanelWidget)).SeeThrough();
}
