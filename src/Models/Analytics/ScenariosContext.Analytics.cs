using Client.Analytics;

namespace Client.Scenarios;

partial class ScenariosContext
{
    public IntroTutorialAnalytics introTutorialAnalytics => field ??= new(globalContext.analyticsSender, globalContext.clientBaseParameters);
    public ClubMatchAnalytics clubMatchAnalytics => field ??= new(globalContext.analyticsSender, globalContext.clientBaseParameters);
    public WinStreakMatchAnalytics winStreakMatchAnalytics => field ??= new(globalContext.analyticsSender, globalContext.clientBaseParameters);
    public RateUsAnalytics rateUsAnalytics => field ??= new(globalContext.analyticsSender, globalContext.clientBaseParameters);
    public StoreReviewAnalytics storeReviewAnalytics => field ??= new(globalContext.analyticsSender, globalContext.clientBaseParameters);
}
