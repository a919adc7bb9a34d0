/*
 * Builds the view config of the assistants from a short list of names, together with their
 * abilities and the icons for these. The six abilities use three types, and the icon list has one
 * sprite for each of the three.
 */
using Art.Avatars;
using Art.Icons;
using static Common.View.Configs.Assistant.AssistantAbilityConfig;

namespace Common.View.Configs.Assistant;

internal static class AssistantLooks
{
    /// <summary>
    /// Each name yields a key, two localization keys, a portrait and an order number: Vera becomes
    /// key vera, AssistantVera, AssistantVeraNick and order 0. So renaming changes all the keys,
    /// and moving a name changes the order.
    /// </summary>
    private static readonly string[] _names = ["Vera", "Otto", "Ines", "Bruno", "Mei", "Felix"];

    public static Assistants Create() => new(
        "AssistantShortName",
        "AssistantFullName",
        [.. _names.Select((name, order) => Create(name.ToLowerInvariant(), name, order))],
        [
            new("prize", AbilityType.SoftCurrency, "AbilityPrize"),
            new("refund", AbilityType.SoftCurrency, "AbilityRefund"),
            new("points", AbilityType.Trophy, "AbilityPoints"),
            new("shelter", AbilityType.Trophy, "AbilityShelter"),
            new("haste", AbilityType.Lootbox, "AbilityHaste"),
            new("box", AbilityType.Lootbox, "AbilityBox"),
        ],
        [
            new(AbilityType.SoftCurrency, Icons.Sprite("ability chips")),
            new(AbilityType.Trophy, Icons.Sprite("ability points")),
            new(AbilityType.Lootbox, Icons.Sprite("ability box")),
        ],
        "AssistantLocked",
        []);

    private static AssistantConfig Create(string key, string name, int order) =>
        new(key, $"Assistant{name}", $"Assistant{name}Nick", new AssistantPortrait(key).ToSprite(), order);
}
