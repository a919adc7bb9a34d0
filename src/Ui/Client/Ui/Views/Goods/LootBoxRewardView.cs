/*
 * Describes one loot box reward as an amount range with an optional bonus.
 */
using Orvex;

namespace Client.Ui.Views.Goods;

public class LootBoxRewardView : BaseLootBoxRewardView
{
    public Sprite sprite;
    public long minAmount;
    public long maxAmount;
    public Bonus? bonus;

    public class Bonus
    {
        public int value;
    }
}
