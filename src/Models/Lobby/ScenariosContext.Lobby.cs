using Client.DataModels.LobbyTopPanel;
using Client.GameplayNotificationsProviders;
using Client.Misc.Locks;

namespace Client.Scenarios;

partial class ScenariosContext
{
    private readonly GameplayNotifications.GameplayNotifications _gameplayNotifications = new(new NotificationComparer());

    public DataModels.PlayerAvatar.PlayerAvatar playerAvatar => field ??= new(globalContext, player, configuration);
    public ViewModels.PlayerProfile.BadgesCounterViewModel playerProfileBadgesCounterViewModel => field ??= new(globalContext, player);

    public GameplayNotifications.IController gameplayNotificationsController => _gameplayNotifications;
    public Locker gameplayNotificationsDisplayLocker => _gameplayNotifications.displayLocker;

    public Reminder.Components reminder => field ??= new(player);
    public Reminder.MatchResultObserver.IController reminderMatchResultObserver => reminder.matchResultObserver;

    public PlayerEventActions.Repository.IModel playerEventActionsModel => playerEventActions.queue;
    public PlayerEventActions.Repository.IController playerEventActionsController => playerEventActions.queue;
    public PlayerEventActions.Repository.ICheatsController playerEventActionsCheatsController => playerEventActions.queue;
    public PlayerEventActions.LobbyActionsMode.IModel lobbyActionsModeModel => playerEventActions.lobbyActionsMode;
    public PlayerEventActions.LobbyActionsMode.IController lobbyActionsModeController => playerEventActions.lobbyActionsMode;

    public LastWatchedCountRepository lobbyTopPanelLastWatchedHardCurrencyCountRepository => field ??= new(player.hardCurrencyModel.amount);
    public LastWatchedCountRepository lobbyTopPanelLastWatchedSoftCurrencyCountRepository => field ??= new(player.softCurrencyModel.amount);
    public LastWatchedCountRepository lobbyTopPanelLastWatchedCuesProgressionPointsCountRepository => field ??= new(player.cuesCollectionProgressionModel.points);
    public LastWatchedCountRepository lobbyTopPanelLastWatchedPveEnergyTicketsCountRepository => field ??= new(player.pveEnergyTicketsModel.amount);

    private PlayerEventActions.PlayerEventActions playerEventActions => field ??= new(
        player, configuration, reminder, leaguesPlacesCacheController, firstLeaguePlacesCacheController,
        tutorialsDataModel.IsOnboardingFinished(), globalContext.logger);
}
