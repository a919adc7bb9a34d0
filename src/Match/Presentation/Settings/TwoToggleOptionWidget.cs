using Common.Ui.Buttons;

namespace Common.Core.UI.Settings;

public sealed class TwoToggleOptionWidget(string labelKey, string firstKey, string secondKey) : ToggleOptionWidget(labelKey, firstKey, secondKey)
{
    public IUiInputClickRegistrator firstOptionClickRegistrator => GetOptionClickRegistrator(0);
    public IUiInputClickRegistrator secondOptionClickRegistrator => GetOptionClickRegistrator(1);
}
