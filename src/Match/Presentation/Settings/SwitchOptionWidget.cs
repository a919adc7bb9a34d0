using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;

namespace Common.Core.UI.Settings;

public sealed class SwitchOptionWidget(string labelKey) : OptionWidget(labelKey)
{
    private Switch _switch;
    private UiInputClickRegistrator _switchClickRegistrator;

    public IUiInputClickRegistrator switchClickRegistrator => _switchClickRegistrator;

    public void SetOn(bool isOn) => _switch.isOn = isOn;

    protected override Node BuildControl() => Parts.Switch().As(out _switch).As(out _switchClickRegistrator);
}
