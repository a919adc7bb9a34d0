/*
 * Pitfall state before the start: reward and goal, but no progress yet.
 */
namespace Client.Ui.Views.Pve.Events.Pitfall;

public class ReadyToStartState : BaseRewardInfoState
{
    public IDynamicDataProvider<TimeSpan> slotEndTimeLeftProvider;
    public int maxPoints;
}
