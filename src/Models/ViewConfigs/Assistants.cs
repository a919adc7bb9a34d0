using Orvex;

namespace Common.View.Configs.Assistant;

using AbilityType = AssistantAbilityConfig.AbilityType;

[System.Diagnostics.CodeAnalysis.SuppressMessage("Style", "IDE1006")]
public sealed record Assistants(
    string AssistantShortNameLocalizationKey,
    string AssistantFullNameLocalizationKey,
    AssistantConfig[] assistants,
    AssistantAbilityConfig[] assistantAbilities,
    AssistantAbilityTypeIconMapElement[] assistantAbilityTypeIconMap,
    string assistantUnlockLocalizatoinKey,
    AssistantAbilityLevelValuesView[] assistantsAbilityLevelValuesViews)
{
    public AssistantConfig? GetAssistantConfig(string assistantKey) => Array.Find(assistants, assistant => assistant.name == assistantKey);

    public AssistantAbilityConfig? GetAbilityConfig(string abilityKey) => Array.Find(assistantAbilities, ability => ability.name == abilityKey);

    public Sprite GetAbilityIcon(AbilityType abilityType) => assistantAbilityTypeIconMap.First(element => element.abilityType == abilityType).icon;

    public Sprite GetAssistantAbilityIcon(string abilityKey) => GetAbilityIcon(GetAbilityConfig(abilityKey)!.abilityType);

    public string GetAssistantAbilityDescriptionLocalizationKey(string abilityKey) => GetAbilityConfig(abilityKey)!.descriptionLocalizationKey;

    public string GetAbilityValueView(string assistantKey) =>
        Array.Find(assistantsAbilityLevelValuesViews, view => view.assistantKey == assistantKey)?.valueView
        ?? throw new Exception($"AbilityValueView with assistantKey '{assistantKey}' does not exist");
}

/// <param name="name">The assistant's key.</param>
public sealed record AssistantConfig(string name, string nameLocalizationKey, string nickLocalizationKey, Sprite imageBig, int orderInCollection);

/// <param name="name">The ability's key.</param>
public sealed record AssistantAbilityConfig(string name, AbilityType abilityType, string descriptionLocalizationKey)
{
    public enum AbilityType
    {
        SoftCurrency,
        Trophy,
        Lootbox,
        None,
    }
}

public sealed record AssistantAbilityTypeIconMapElement(AbilityType abilityType, Sprite icon);

public sealed record AssistantAbilityLevelValuesView(string assistantKey, string valueView);
