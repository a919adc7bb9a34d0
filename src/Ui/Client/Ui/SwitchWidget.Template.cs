/*
 * Builds the switch and fills the component fields that the widget's state, lock and click members
 * rely on.
 */
using Orvex;
using Ui.Templates;

namespace Client.Ui;

partial class SwitchWidget
{
    protected override Node Build()
    {
        var node = Parts.Switch().As(out _switch).As(out _clickRegistrator).As(out _graphicColorModifier);
        _graphicColorModifier.ChangeColors(new(Color.White, Color.White.WithAlpha(.42f)));
        return node;
    }
}
