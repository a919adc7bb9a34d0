/*
 * Declares the perk base class and its two kinds, one with card bonuses by cue rarity, one with a
 * multiplier.
 */
using Common.DataTypes;
using QuarnMobile.MathHelpers;

namespace Common.GameplayProtocols.Player.LeaguesPerks;

public abstract class BasePerk;

public sealed class LootBoxCardsPerk : BasePerk
{
    public required Dictionary<CueRarity, int> cardsBonuses;
}

public sealed class AccountProgressPerk : BasePerk
{
    public Multiplier multiplier;
}
