using Common.Ui.Buttons;

namespace Common.Core.UI.Settings;

public sealed class ThreeToggleOptionWidget(string labelKey, string firstKey, string secondKey, string thirdKey)
    : ToggleOptionWidget(labelKey, firstKey, secondKey, thirdKey)
{
    public IUiInputClickRegistrator firstOptionClickRegistrator => GetOptionClickRegistrator(0);
    public IUiInputClickRegistrator secondOptionClickRegistrator => GetOptionClickRegistrator(1);
    public IUiInputClickRegistrator thirdOptionClickRegistrator => GetOptionClickRegistrator(2);
}
