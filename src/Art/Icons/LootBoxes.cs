/*
 * Gives each key of a loot box its chest, and separately the field that the chest stands on. The
 * two lookups treat an unknown key differently: the table's indexer throws, while GroundOf falls
 * back to the azure ground that silver, pot and assistant also use.
 */
using Art.Theme;

namespace Art.Icons;

/// <summary>The looks of the boxes that players open, by their keys.</summary>
public static class LootBoxes
{
    /// <summary>
    /// The chests are made once and shared by all who read the table. Keys are compared with their
    /// case. Where no metal is set, as for gold, Chest's own stays.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Chest> all = new Dictionary<string, Chest>
    {
        ["wood"] = new(Chest.oak) { metal = new(0xFF6F8086) },
        ["bronze"] = new(new(0xFF96432C)) { metal = new(0xFFE59558) },
        ["silver"] = new(Chest.azure) { metal = Palette.steel.Lighter(9) },
        ["gold"] = new(Chest.gold),
        ["platinum"] = new(new(0xFF178A92)) { metal = new(0xFFD5F3F0) },
        ["diamond"] = new(Chest.plum) { metal = new(0xFFA9D4FF) },
        ["pot"] = new(Chest.fern, ball: 8),
        ["assistant"] = new(Chest.ruby),
    };

    /// <summary>What a box stands on, wherever it is shown.</summary>
    public static PictureField GroundOf(string key) => key switch
    {
        "wood" => new(Palette.petrol.Lighter(16), false),
        "bronze" => new(Rarity.Common),
        "gold" => new(Palette.coral.Darker(4), true),
        "platinum" => new(Palette.violet.Lighter(6), true),
        "diamond" => new(Rarity.Premium),
        _ => new(Palette.azure.Lighter(10), false),
    };
}
