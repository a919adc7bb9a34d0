/*
 * Lays out an assistant's card as a row of icon with level, name with energy, and ability, and
 * fills the fields that Prepare writes to.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pool8.UI;

partial class AssistantCardWidget
{
    private const float IconSize = 104;
    private const float AbilitySize = 56;

    /// <summary>
    /// The middle column flexes to take the width that the two fixed icons leave.
    /// </summary>
    protected override Node Build() => Row(
            Box(Box().Fill().As(out _icon), Ball(Palette.azure, 40, out _level).At(Anchor.BottomRight, 8, -4)).Size(IconSize, IconSize),
            Column(Text("", Strong).As(out _title), New(out _assistantEnergyWidget), Text("AssistantOutOfEnergy", Small).As(out _outOfEnergyContent))
                .Spacing(Space.Small).Align(Anchor.Left).Flex(),
            Box().Size(AbilitySize, AbilitySize).As(out _abilityIcon))
        .Style(Well).Padding(Space.Cards, Space.Row).Spacing(Space.Cards);
}
