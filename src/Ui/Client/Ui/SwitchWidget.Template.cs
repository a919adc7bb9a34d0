using Orvex;
using Ui.Templates;

namespace Client.Ui;

partial class SwitchWidget
{
    protected override Node Build() => Parts.Switch().As(out _switch).As(out _clickRegistrator).As(out _graphicColorModifier);
}
