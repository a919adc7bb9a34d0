/*
 * A win streak reward that consists of a single good.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.WinStreak;

public class BasicRewardView : BaseRewardView
{
    public BaseGoodView goodView;
}
