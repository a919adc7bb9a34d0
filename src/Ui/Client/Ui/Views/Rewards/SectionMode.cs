/*
 * Names the three rewards sections, numbered from 0 in the order they stand.
 */
namespace Client.Ui.Views.Rewards;

public enum SectionMode
{
    DailyCheckIn,
    GeneralProgress,
    CuesCollection,
}
