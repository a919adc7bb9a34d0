using Client.DataModels.LobbyTopPanel;
using Client.Misc.Locks;

namespace Client.Scenarios;

partial class ScenariosContext
{
    private readonly GameplayNotifications.GameplayNotifications _gameplayNotifications;
    private readonly PlayerEventActions.PlayerEventActions _playerEventActions;

    public DataModels.PlayerAvatar.PlayerAvatar playerAvatar { get; }
    public ViewModels.PlayerProfile.BadgesCounterViewModel playerProfileBadgesCounterViewModel { get; }

    public GameplayNotifications.IController gameplayNotificationsController => _gameplayNotifications;
    public Locker gameplayNotificationsDisplayLocker => _gameplayNotifications.displayLocker;

    public Reminder.Components reminder { get; }
    public Reminder.MatchResultObserver.IController reminderMatchResultObserver => reminder.matchResultObserver;

    public PlayerEventActions.Repository.IModel playerEventActionsModel => _playerEventActions.queue;
    public PlayerEventActions.Repository.IController playerEventActionsController => _playerEventActions.queue;
    public PlayerEventActions.Repository.ICheatsController playerEventActionsCheatsController => _playerEventActions.queue;
    public PlayerEventActions.LobbyActionsMode.IModel lobbyActionsModeModel => _playerEventActions.lobbyActionsMode;
    public PlayerEventActions.LobbyActionsMode.IController lobbyActionsModeController => _playerEventActions.lobbyActionsMode;

    public LastWatchedCountRepository lobbyTopPanelLastWatchedHardCurrencyCountRepository { get; }
    public LastWatchedCountRepository lobbyTopPanelLastWatchedSoftCurrencyCountRepository { get; }
    public LastWatchedCountRepository lobbyTopPanelLastWatchedPveEnergyTicketsCountRepository { get; }
}
