/*
 * Describes a loot box on offer and previews its contents, with guaranteed rewards kept apart from
 * possible ones.
 */
using Orvex;

namespace Client.Ui.Views.Goods;

public class LootBoxGoodView : BaseGoodView
{
    public string lootBoxKey;
    public string name;
    public Sprite icon;
    public int clubIndex;
    public RewardViewsLine[] guaranteedRewardViewsLine;
    public RewardViewsLine[] possibleRewardViewsLine;

    public class RewardViewsLine
    {
        public BaseLootBoxRewardView[] rewardViews;
    }
}
