/*
 * Adds goods and title keys to a reward, and still fits base-typed arrays.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.DailyCheckIn;

public class GoodRewardView : BaseRewardView
{
    public string infoTitleKey;
    public string infoGoodsTitleKey;
    public string infoGoodsRulesTitleKey;
    public BaseGoodView[] goodViews;
}
