/*
 * Lays out one assistant as a row: the icon with the level on a ball, then name and energy, then
 * the ability. Build creates the parts and stores them in the fields through `As` and `New`.
 * Prepare fills those fields, so it needs a built tree.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Assistants;

/// <summary>Who helps a participant, and whether they have the energy for it.</summary>
public sealed class CoreAssistantCardWidget : KelvoBehavior
{
    private const float IconSize = 104;
    private const float AbilitySize = 56;

    private Text _titleText;
    private Image _iconImage;
    private Image _abilityIconImage;
    private CoreAssistantEnergyWidget _energyWidget;
    private Text _levelText;
    private SceneObject _outOfEnergyGo;

    /// <summary>
    /// Sets each part on every call, so a card can be filled again for another assistant.
    /// </summary>
    public void Prepare(MatchAssistant assistant)
    {
        _titleText.text = assistant.localizedName;
        _iconImage.sprite = assistant.assistantBigIcon;
        _abilityIconImage.sprite = assistant.abilityIcon;
        _energyWidget.Prepare(assistant.energy, assistant.maxEnergy, assistant.additionalEnergyCount);
        _levelText.text = $"{assistant.level}";
        // Follows the assistant's own flag, not the number of lit energy icons.
        _outOfEnergyGo.SetActive(!assistant.isEnoughCharge);
    }

    protected override Node Build() => Row(
            Box(Box().Fill().As(out _iconImage), Ball(Palette.azure, 40, out _levelText).At(Anchor.BottomRight, 8, -4)).Size(IconSize, IconSize),
            Column(Text("", Strong).As(out _titleText), New(out _energyWidget), Text("AssistantOutOfEnergy", Small).As(out _outOfEnergyGo))
                .Spacing(Space.Small).Align(Anchor.Left).Flex(),
            Box().Size(AbilitySize, AbilitySize).As(out _abilityIconImage))
        .Style(Well).Padding(Space.Cards, Space.Row).Spacing(Space.Cards);
}
