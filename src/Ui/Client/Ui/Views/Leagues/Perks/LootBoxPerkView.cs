/*
 * Describes a league perk giving card bonuses in loot boxes.
 */
using Common.DataTypes;

namespace Client.Ui.Views.Leagues.Perks;

public class LootBoxPerkView : BasePerkView
{
    /// <summary>
    /// Keyed by rarity; a rarity may be absent, so look it up with care.
    /// </summary>
    public Dictionary<CueRarity, int> cardsBonuses;
}
