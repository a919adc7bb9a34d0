using Client.Player;
using Client.ViewConfigs;

namespace Client.PlayerEventActions;

/// <summary>The lobby's queue of things to show, with the observers that fill it from the player's state.</summary>
public sealed class PlayerEventActions
{
    public PlayerEventActions(IPlayer player, Configuration configuration, Reminder.Components reminder)
    {
        lobbyActionsMode = new(reminder.matchResultObserver, configuration.skipableActionsPriorityConfig.afterClubMatchActionsLimit);

        // one line an observer
        Actions.ForceServerRedirect.Observer.Watch(queue, player.forceServerRedirectModel, player.forceServerRedirectEvents);
    }

    internal Repository.Component queue { get; } = new();
    internal LobbyActionsMode.Component lobbyActionsMode { get; }
}
