using Orvex;

namespace Common.Core.UI.Settings;

/// <summary>Its button shows the present choice.</summary>
public sealed class ButtonWithTextOptionWidget(string labelKey) : ButtonOptionWidget(labelKey, " ")
{
    private Text _buttonText;

    public void SetButtonText(string text) => _buttonText.text = text;

    protected override Node BuildControl()
    {
        var button = base.BuildControl();
        _buttonText = button.sceneObject.GetComponentInChildren<Text>(true)!;
        return button;
    }
}
