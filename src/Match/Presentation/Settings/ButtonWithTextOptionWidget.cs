using Orvex;
using static Ui.Templates.Parts;

namespace Common.Core.UI.Settings;

/// <summary>Its button shows the present choice.</summary>
public sealed class ButtonWithTextOptionWidget(string labelKey) : ButtonOptionWidget(labelKey, "")
{
    private Text _buttonText;

    public void SetButtonText(string text) => _buttonText.text = text;

    protected override Node BuildButton() => Button(Other, out _buttonText);
}
