/*
 * Shares progress, rewards and time left among the Treasure states that have them.
 */
namespace Client.Ui.Views.Pve.Events.Treasure;

public abstract class BaseRunningState : IState
{
    public ProgressView progressView { get; set; }
    public IReadOnlyList<RewardView> rewardViews { get; set; }
    public IDynamicDataProvider<TimeSpan> endTimeLeftProvider { get; set; }
}
