using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using static Ui.Templates.Parts;

namespace Common.Core.UI.Settings;

public class ButtonOptionWidget(string labelKey, string buttonKey, ButtonKind kind = Other) : OptionWidget(labelKey)
{
    private const float ButtonWidth = 240;

    private UiInputClickRegistrator _clickRegistrator;

    public IUiInputClickRegistrator clickRegistrator => _clickRegistrator;

    protected sealed override Node BuildControl() => BuildButton().Width(ButtonWidth).As(out _clickRegistrator);

    protected virtual Node BuildButton() => Button(kind, buttonKey);
}
