/*
 * Adds time left, progress and competitors to the reward for a started Pitfall event.
 */
namespace Client.Ui.Views.Pve.Events.Pitfall;

public abstract class BaseRunningState : BaseRewardInfoState
{
    public IDynamicDataProvider<TimeSpan> endTimeLeftProvider { get; set; }
    public ProgressView progressView { get; set; }
    public CompetitorsView competitors;
}
