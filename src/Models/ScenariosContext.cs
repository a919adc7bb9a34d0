using Client.DataModels.ClientPrefs;
using Client.GameplayNotificationsProviders;
using Client.NotificationsProviders;
using Client.Player;
using Client.Services.Notifications;
using Client.ViewConfigs;
using Common.Core.Configuration;
using Common.ScenesLoader;
using QuarnMobile.Notifications;
using TextFormatting;

namespace Client.Scenarios;

/// <summary>
/// All that the flows of one login work with: the player, and the models derived from it. An area declares its models in a file
/// of its own. Each is made when it's first asked for.
/// </summary>
public sealed partial class ScenariosContext
{
    public ScenariosContext(
        GlobalContext globalContext,
        IPlayer player,
        Configuration configuration,
        IScenesLoader scenesLoader,
        CoreConfiguration coreConfiguration,
        QuarnMobile.Localization.IModel localizationModel,
        ITimePostfixes localizationTimePostfixes,
        IScheduler notificationsScheduler,
        INotificationFactory notificationFactory)
    {
        this.globalContext = globalContext;
        this.player = player;
        this.configuration = configuration;
        this.scenesLoader = scenesLoader;
        this.coreConfiguration = coreConfiguration;
        this.localizationModel = localizationModel;
        this.localizationTimePostfixes = localizationTimePostfixes;
        Listen(notificationsScheduler, notificationFactory);
    }

    public GlobalContext globalContext { get; }
    public IPlayer player { get; }
    public Configuration configuration { get; }
    public IScenesLoader scenesLoader { get; }
    public CoreConfiguration coreConfiguration { get; }
    public QuarnMobile.Localization.IModel localizationModel { get; }
    public ITimePostfixes localizationTimePostfixes { get; }

    public DataModels.Timer.DataModel timerDataModel => field ??= new(player.timer);
    public ViewModels.TrickShots.ViewModel trickShotsViewModel => field ??= new(localizationModel);
    public MatchControlPreferences matchControlPreferences => field ??= new(player.clientPrefsModel, player.clientPrefsController, player.clientPrefsEvents);

    /// <summary>All that must notice what happens from the login on, or remember how things stood then.</summary>
    private void Listen(IScheduler notificationsScheduler, INotificationFactory notificationFactory)
    {
        Analytics.MonetizationCounter.Analytics.Watch(player, globalContext.trackWellController, globalContext.pushmetryAnalyticsSender);
        MissionsListener.Listen(_gameplayNotifications, player.missionEvents);
        notificationsScheduler.Register(new SlotLootBoxes(notificationFactory, player.slotLootBoxesModel, player.timer));
        notificationsScheduler.Register(new DayBeginning(notificationFactory, globalContext.clock));
        notificationsScheduler.Register(new NotificationsProviders.Seasons(notificationFactory, player.seasonCoreModel, player.timer));
        notificationsScheduler.Register(new NotificationsProviders.WinStreak(notificationFactory, player.winStreakCoreModel, player.timer));
        notificationsScheduler.Register(new NotificationsProviders.VipBrawl(notificationFactory, player.vipBrawlFacade, player.timer));
        _ = playerEventActions;
        _ = pvePitfallDataModel;
        _ = lobbyTopPanelLastWatchedHardCurrencyCountRepository;
        _ = lobbyTopPanelLastWatchedSoftCurrencyCountRepository;
        _ = lobbyTopPanelLastWatchedCuesProgressionPointsCountRepository;
        _ = lobbyTopPanelLastWatchedPveEnergyTicketsCountRepository;
    }
}
