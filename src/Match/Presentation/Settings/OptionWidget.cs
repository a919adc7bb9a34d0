using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.UI.Settings;

/// <summary>One line of the settings: what it is about, and the control that changes it.</summary>
public abstract class OptionWidget(string labelKey) : KelvoBehavior
{
    private Text _labelText;

    public void SetLabelText(string text) => _labelText.text = text;

    protected override Node Build()
        => Row(Text(labelKey, Strong).As(out _labelText), Spacer(), BuildControl()).Spacing(Space.Cards).Height(76);

    protected abstract Node BuildControl();
}
