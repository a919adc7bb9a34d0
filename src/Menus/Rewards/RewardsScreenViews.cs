using Client.Ui.Views.Badges;
using Client.Ui.Views.DailyCheckIn;
using Client.Ui.Views.GeneralProgressRoadMap;
using Client.Ui.Views.Rewards.CuesCollectionProgression;

namespace Client.Ui.Views.Rewards;

public class BadgesCounterView
{
    public BadgesCount dailyCheckInBadgesCount;
    public BadgesCount cuesCollectionProgressionBadgesCount;
    public BadgesCount generalProgressBadgesCount;
}

public class RewardsScreenView
{
    public SectionMode sectionMode;

    /// <summary>Null while there is no daily check-in.</summary>
    public DailyCheckInView? dailyCheckInView;

    public CuesCollectionProgressionView cuesCollectionProgressionView;
    public GeneralProgressRoadMapView generalProgressRoadMapView;
    public BadgesCounterView badgesCounterView;
}

public enum SectionMode
{
    DailyCheckIn,
    GeneralProgress,
    CuesCollection,
}
