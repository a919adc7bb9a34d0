/*
 * Holds the price, reward, point changes and table settings of a club's match; only the price must
 * be set on creation.
 */
using Common.DataTypes;
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.ClubMatch;

public sealed class ClubMatchConfig
{
    public required SoftCurrencyClientPrice softCurrencyPrice;
    public long softCurrencyReward;
    public int winDiffPoints;
    public int loseDiffPoints;
    public int tableDifficultyIndex;
    public CallingPocketType callingPocketType;
}
