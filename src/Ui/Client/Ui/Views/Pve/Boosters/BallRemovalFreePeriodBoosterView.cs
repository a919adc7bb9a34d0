/*
 * Shows a running ball removal period by its live time left.
 */
namespace Client.Ui.Views.Pve.Boosters;

public class BallRemovalFreePeriodBoosterView
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}
