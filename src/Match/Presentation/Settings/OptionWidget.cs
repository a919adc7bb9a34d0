using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.UI.Settings;

/// <summary>One line of the settings: what it is about, and the control that changes it.</summary>
public abstract class OptionWidget(string labelKey) : KelvoBehavior
{
    private Text _labelText;

    public required string icon { get; init; }

    public void SetLabelText(string text) => _labelText.text = text;

    protected override Node Build()
        => Row(Icon(icon, 60), Text(labelKey, Strong).Style(Wrapped).Width(0).Flex().As(out _labelText), BuildControl()).Spacing(Space.Row).Height(76);

    protected abstract Node BuildControl();
}
