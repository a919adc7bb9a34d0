/*
 * Carries the progress from before a good was applied, then progress and hard-currency rewards by
 * level, so a gain of several levels can be followed step by step.
 */
using Client.Ui.Views.AccountProgress;
using Common.GameplayProtocols.Player.Goods;

namespace Client.Ui.Views.Goods;

public class AccountProgressAppliedGoodView : BaseAppliedGoodView
{
    public AccountProgressAppliedGood appliedGood;
    public AccountProgressView oldProgressView;

    /// <summary>By the level reached.</summary>
    public Dictionary<int, AccountProgressView> newProgressPerLevelViews;

    /// <summary>By the level reached.</summary>
    public Dictionary<int, HardCurrencyAppliedGoodView> levelUpRewards;
}
