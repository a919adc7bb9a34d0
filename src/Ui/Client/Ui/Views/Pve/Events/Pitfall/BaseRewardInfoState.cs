/*
 * Gives Pitfall states that show a reward a common place for it.
 */
namespace Client.Ui.Views.Pve.Events.Pitfall;

public abstract class BaseRewardInfoState : IState
{
    public RewardView rewardView { get; set; }
}
