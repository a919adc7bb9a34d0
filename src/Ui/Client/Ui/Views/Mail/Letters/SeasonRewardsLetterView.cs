/*
 * Describes a letter that brings the rewards of one season, named by key.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Mail.Letters;

public class SeasonRewardsLetterView : BaseLetterView
{
    public string seasonKey;
    public string localizedSeasonTitle;
    public BaseGoodView[] goodViews;
    public bool rewardsConsumed;
}
