using Client.Analytics;

namespace Client.Scenarios;

partial class ScenariosContext
{
    public IntroTutorialAnalytics introTutorialAnalytics { get; }
    public ClubMatchAnalytics clubMatchAnalytics { get; }
    public WinStreakMatchAnalytics winStreakMatchAnalytics { get; }
    public RateUsAnalytics rateUsAnalytics { get; }
    public StoreReviewAnalytics storeReviewAnalytics { get; }
}
