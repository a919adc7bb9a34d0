/*
 * A win streak reward of several goods that share one state and key.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.WinStreak;

public class MultiRewardView : BaseRewardView
{
    public BaseGoodView[] goodViews;
}
