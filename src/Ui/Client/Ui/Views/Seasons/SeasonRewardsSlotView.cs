/*
 * Pairs a basic reward with a pass reward under one availability flag.
 */
namespace Client.Ui.Views.Seasons;

public class SeasonRewardsSlotView
{
    public bool isAvailable;
    public SeasonRewardView basicReward;
    public SeasonRewardView passReward;
}
