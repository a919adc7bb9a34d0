/*
 * Shows a running extra hits period by its live time left.
 */
namespace Client.Ui.Views.Pve.Boosters;

public class ExtraHitsFreePeriodBoosterView
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}
