/*
 * Builds a text field with a square button at its right and a list that starts inactive, then
 * wires the list to the engine's dropdown on that button.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Ui.Dropdown;

partial class Dropdown
{
    private const float Width = 420;
    private const float RowHeight = 60;

    protected override Node Build()
    {
        var node = Box(
            Field("").As(out _inputField).Fill(),
            Box(Row(Sign("down", 32)).Fill()).With<TouchArea>().At(Anchor.Right).Size(72, 72).As(out _dropdown),
            Column().Style(Paper).Stretch().Padding(Space.Small).Fit(false).At(Anchor.TopLeft, 0, -80).Width(Width).Active(false)
                .As(out SceneObject list))
            .Size(Width, 72);
        _dropdown.list = list;
        // Makes the row for one option; it uses nothing but the option it is given, so it can be
        // static.
        _dropdown.item = static option => Row(Text("", Strong).With<Text>(text => text.text = option)).With<TouchArea>()
            .Align(Anchor.Left).Padding(Space.Row, 0).Height(RowHeight);
        return node;
    }
}
