/*
 * Gives the texts and pictures of an assistant by its key. Names and portraits come from the view
 * config, while the ability is looked up in the progression model first and its key then leads to
 * the icon and description in the config. The number in a description is formatted according to
 * the ability's type.
 */
using Common.GameplayProtocols.Player.AssistantsProgression;
using Common.View.Configs.Assistant;
using Orvex;

namespace Client.ViewModels.Equipment.Assistant;

/// <summary>What is the same for an assistant whoever owns it: names, pictures and ability.</summary>
public sealed class AssistantBaseViewModel(Player.AssistantsProgression.IModel progression, QuarnMobile.Localization.IModel localization, Assistants config)
{
    /// <summary>
    /// The format gets the name first and the nick second, so the localized pattern must number its
    /// places in that order.
    /// </summary>
    public string GetAssistantFullName(string assistantKey) => localization.Format(config.AssistantFullNameLocalizationKey,
        localization.GetText(Find(assistantKey).nameLocalizationKey), localization.GetText(Find(assistantKey).nickLocalizationKey));

    public string GetAssistantShortName(string assistantKey) =>
        localization.Format(config.AssistantShortNameLocalizationKey, localization.GetText(Find(assistantKey).nameLocalizationKey));

    public Sprite GetAssistantIcon(string assistantKey) => Find(assistantKey).imageBig;

    public string GetAssistantLockedText() => localization.GetText(config.assistantUnlockLocalizatoinKey);

    public Sprite GetAbilityIcon(string assistantKey) => config.GetAssistantAbilityIcon(progression.GetAbilityKey(assistantKey));

    public string GetAbilityDescription(string assistantKey) =>
        localization.Format(config.GetAssistantAbilityDescriptionLocalizationKey(progression.GetAbilityKey(assistantKey)), GetAbilityValueView(assistantKey));

    /// <summary>
    /// Most values go to the formatter as they are, but the loot box acceleration is turned round:
    /// a value of 0.75 is formatted as 0.25. The free loot box has no number, so its description
    /// gets an empty string. A type without a case throws, so add one here with each new ability.
    /// </summary>
    public string GetAbilityValueView(string assistantKey) => progression.GetAbility(assistantKey) switch
    {
        AdditionalPercentVictoryPointsAbility ability => Percent.Format(ability.value),
        NotLosingPercentBetPointsWhenDefeatAbility ability => Percent.Format(ability.value),
        AdditionalPercentVictoryClubPointsAbility ability => Percent.Format(ability.value),
        NotLosingPercentClubPointsWhenDefeatAbility ability => Percent.Format(ability.value),
        SlotLootBoxAccelerationAbility ability => Percent.Format(1 - ability.value),
        AdditionalFreeClubMatchLootBoxAbility => "",
        WithoutAbility => "Without ability",
        _ => throw new Exception("Ability localization not found")
    };

    /// <summary>
    /// The key must be one the config knows: the exclamation mark only quiets the nullable check
    /// and tests nothing at run time.
    /// </summary>
    private AssistantConfig Find(string assistantKey) => config.GetAssistantConfig(assistantKey)!;
}
