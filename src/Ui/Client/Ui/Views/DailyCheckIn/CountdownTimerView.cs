/*
 * Passes the time left as a provider, not a fixed value.
 */
namespace Client.Ui.Views.DailyCheckIn;

public class CountdownTimerView
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}
