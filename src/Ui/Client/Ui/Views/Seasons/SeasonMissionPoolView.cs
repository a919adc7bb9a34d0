/*
 * Carries a season's missions, their dummies and an optional time provider.
 */
namespace Client.Ui.Views.Seasons;

public class SeasonMissionPoolView
{
    public MissionView[] missionViews;
    public MissionDummyView[] missionDummyViews;
    public IDynamicDataProvider<TimeSpan>? timeProvider;
}
