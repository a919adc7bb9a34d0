/*
 * Describes a letter that brings the rewards of one win streak, by id.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Mail.Letters;

public class WinStreakRewardsLetterView : BaseLetterView
{
    public string winStreakId;
    public BaseGoodView[] goodViews;
    public bool rewardsConsumed;
}
