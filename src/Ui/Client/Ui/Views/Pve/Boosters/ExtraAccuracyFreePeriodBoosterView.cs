/*
 * Shows a running extra accuracy period by its live time left.
 */
namespace Client.Ui.Views.Pve.Boosters;

public class ExtraAccuracyFreePeriodBoosterView
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}
