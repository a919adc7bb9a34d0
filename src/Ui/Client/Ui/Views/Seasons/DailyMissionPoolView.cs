/*
 * Carries mission views, dummies beside them, a count with its maximum, and a time provider that
 * may be null.
 */
namespace Client.Ui.Views.Seasons;

public class DailyMissionPoolView
{
    public MissionView[] missionViews;
    public MissionDummyView[] missionDummyViews;
    public IDynamicDataProvider<TimeSpan>? timeProvider;
    public int missionsCount;
    public int maxMissionsCount;
}
