/*
 * Plain data for league perks: a multiplier, or card bonuses keyed by cue rarity.
 */
using Common.DataTypes;
using QuarnMobile.MathHelpers;

namespace Client.Ui.Views.Leagues.Perks;

public class BasePerkView;

public class AccountProgressPerkView : BasePerkView
{
    public Multiplier multiplier;
}

public class LootBoxPerkView : BasePerkView
{
    public Dictionary<CueRarity, int> cardsBonuses;
}
