/*
 * Bundles the goods that together make up one league reward.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Leagues;

public class LeagueRewardView
{
    public BaseGoodView[] goods;
}
