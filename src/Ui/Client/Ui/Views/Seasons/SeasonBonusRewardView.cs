using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Seasons;

/// <summary>What follows on the last reward of the road.</summary>
public class SeasonBonusRewardView
{
    public bool collectable;
    public bool isLockedByPass;
    public BaseGoodView[] goodViews;
    public bool isAvailable;
}
