/*
 * Offers a number of cues by rarity, without naming which ones.
 */
using Common.DataTypes;

namespace Common.GameplayProtocols.Player.Goods;

public sealed class RandomCuesClientGood : IClientGood
{
    public CueRarity rarity;
    public int count;
}
