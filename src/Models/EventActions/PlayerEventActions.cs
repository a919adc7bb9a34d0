using Client.DataModels.Leagues;
using Client.Player;
using Client.ViewConfigs;
using QuarnMobile.Monitoring.Log;

namespace Client.PlayerEventActions;

/// <summary>The lobby's queue of things to show, with the observers that fill it from the player's state.</summary>
public sealed class PlayerEventActions
{
    public PlayerEventActions(
        IPlayer player, Configuration configuration, Reminder.Components reminder,
        LeaguesPlacesCacheController leaguePlaces, LeaguesPlacesCacheController firstLeaguePlaces,
        bool isOnboardingFinished, ILogger logger)
    {
        lobbyActionsMode = new(reminder.matchResultObserver, configuration.skipableActionsPriorityConfig.afterClubMatchActionsLimit);

        // one line an observer
        Actions.RateUs.Observer.Watch(queue, player.rateUsEvents);
        Actions.ForceServerRedirect.Observer.Watch(queue, player.forceServerRedirectModel, player.forceServerRedirectEvents);
        Actions.ClubMaxProgressRewards.Observer.Watch(queue, player.clubMaxProgressRewardsModel, player.clubMaxProgressRewardsEvents);
        Actions.OffersObserver.Watch(queue, player, reminder, configuration.progressionOffersConfig);
        Actions.OnboardingCongratulations.Observer.Watch(queue, player);
        Actions.Leagues.Observer.Watch(queue, player, leaguePlaces);
        Actions.Leagues.FirstLeagueObserver.Watch(queue, player, firstLeaguePlaces);
        Actions.LastChanceWatch.Observer.Watch(queue, player.lastChanceModel, player.lastChanceEvents);
        Actions.SeasonStartWatch.Observer.Watch(queue, player.seasonCoreModel, player.seasonCoreEvents);
        Actions.SeasonProgressWatch.Observer.Watch(queue, player.seasonCoreModel, player.seasonCoreEvents);
        Actions.IapCurrencySpender.Observer.Watch(queue, player, logger);
        Actions.AdCurrencySpender.Observer.Watch(queue, player, logger);
        Actions.IapCurrencyBuyerDelayedErrors.Observer.Watch(queue, player.iapCurrencyBuyerEvents);
        if (isOnboardingFinished)
        {
            Actions.SpinWheelDailyWatch.NeedWatchObserver.Watch(queue, player.spinWheelDailyWatchModel);
            Actions.BullsEyeDailyWatch.NeedWatchObserver.Watch(queue, player);
        }
        Actions.BullsEyeDeferredRewards.Observer.Watch(queue, player.bullsEyeModel);
        Actions.WinStreakStartWatch.Observer.Watch(queue, player.winStreakCoreModel, player.winStreakCoreEvents);
        Actions.VipBrawlEventFinish.Observer.Watch(queue, player.vipBrawlFacade);
        Actions.DailyCheckInUnlockingReward.Observer.Watch(queue, player.dailyCheckInModel, player.dailyCheckInEvents, isOnboardingFinished);
    }

    internal Repository.Component queue { get; } = new();
    internal LobbyActionsMode.Component lobbyActionsMode { get; }
}
