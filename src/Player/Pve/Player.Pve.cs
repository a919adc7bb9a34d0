namespace Client.Player;

public partial interface IPlayer
{
    Pve.Activity.IModel pveActivityModel { get; }
    Pve.Activity.IEvents pveActivityEvents { get; }
    Pve.ActivityMonitor.IModel pveActivityMonitorModel { get; }
    Pve.ActivityMonitor.IController pveActivityMonitorController { get; }
    Pve.ActivityMonitor.IEvents pveActivityMonitorEvents { get; }
    Pve.CurrentMatchSelection.IModel pveCurrentMatchSelectionModel { get; }
    Pve.CurrentMatchSelection.IEvents pveCurrentMatchSelectionEvents { get; }
    Pve.Episodes.IModel pveEpisodesModel { get; }
    Pve.Episodes.IEvents pveEpisodesEvents { get; }
    Pve.EpisodesProgress.IModel pveEpisodesProgressModel { get; }
    Pve.EpisodesProgress.IController pveEpisodesProgressController { get; }
    Pve.EpisodesProgress.IEvents pveEpisodesProgressEvents { get; }
    Pve.WinStreakBonus.IModel pveWinStreakBonusModel { get; }
    Pve.WinStreakBonus.IEvents pveWinStreakBonusEvents { get; }
    Pve.EpisodeRewards.IModel pveEpisodeRewardModel { get; }
    Pve.EpisodeRewards.IController pveEpisodeRewardController { get; }
    Pve.EpisodeRewards.IEvents pveEpisodeRewardEvents { get; }
    Pve.EpisodeBallsCollections.IModel pveEpisodeBallsCollectionsModel { get; }
    Pve.EpisodeBallsCollections.IEvents pveEpisodeBallsCollectionsEvents { get; }
    Pve.EpisodeRewards.IModel pveEpisodeBallsCollectionRewardModel { get; }
    Pve.EpisodeRewards.IController pveEpisodeBallsCollectionRewardController { get; }
    Pve.EpisodeRewards.IEvents pveEpisodeBallsCollectionRewardEvents { get; }
    Pve.EpisodeBallsWatcher.IModel pveEpisodeBallsWatcherModel { get; }
    Pve.EpisodeBallsWatcher.IController pveEpisodeBallsWatcherController { get; }
    Pve.EpisodeBallsWatcher.IEvents pveEpisodeBallsWatcherEvents { get; }
    Pve.BonusLevelsProgress.IModel pveBonusLevelsProgressModel { get; }
    Pve.BonusLevelsProgress.IEvents pveBonusLevelsProgressEvents { get; }
    Pve.BonusLevelMatchLobby.IController pveBonusLevelMatchLobbyController { get; }
    Pve.BonusLevelMatch.IModel pveBonusLevelMatchModel { get; }
    Pve.BonusLevelMatch.IController pveBonusLevelMatchController { get; }
    Pve.BonusLevelMatch.IEvents pveBonusLevelMatchEvents { get; }
    Pve.Energy.Tickets.IModel pveEnergyTicketsModel { get; }
    Pve.Tickets.IEvents pveEnergyTicketsEvents { get; }
    Pve.FreePeriod.IModel pveEnergyFreePeriodModel { get; }
    Pve.FreePeriod.IEvents pveEnergyFreePeriodEvents { get; }
    Pve.Energy.TicketsAutoRecharge.IModel pveEnergyTicketsAutoRechargeModel { get; }
    Pve.Energy.TicketsAutoRecharge.IEvents pveEnergyTicketsAutoRechargeEvents { get; }
    Pve.Energy.MatchFreeAdEntry.IModel pveMatchFreeAdEntryModel { get; }
    Pve.Energy.MatchFreeAdEntry.IController pveMatchFreeAdEntryController { get; }
    Pve.Energy.TicketsFullRechargeBuyer.IModel pveEnergyTicketsFullRechargeBuyerModel { get; }
    Pve.Energy.TicketsFullRechargeBuyer.IController pveEnergyTicketsFullRechargeBuyerController { get; }
    Pve.Events.RewardLine.IModel pveLikesEventModel { get; }
    Pve.Events.LikesEvent.IController pveLikesEventController { get; }
    Pve.Events.RewardLine.IEvents pveLikesEventEvents { get; }
    Pve.Events.RewardLine.IModel pveTreasureEventModel { get; }
    Pve.Events.TreasureEvent.IController pveTreasureEventController { get; }
    Pve.Events.RewardLine.IEvents pveTreasureEventEvents { get; }
    Pve.Events.PitfallEvent.IModel pvePitfallEventModel { get; }
    Pve.Events.PitfallEvent.IController pvePitfallEventController { get; }
    Pve.Events.PitfallEvent.IEvents pvePitfallEventEvents { get; }
}

partial class Player
{
    private readonly Pve.Activity.PlayerComponent _pveActivity;
    private readonly Pve.ActivityMonitor.PlayerComponent _pveActivityMonitor;
    private readonly Pve.CurrentMatchSelection.PlayerComponent _pveCurrentMatchSelection;
    private readonly Pve.Episodes.PlayerComponent _pveEpisodes;
    private readonly Pve.EpisodesProgress.PlayerComponent _pveEpisodesProgress;
    private readonly Pve.WinStreakBonus.PlayerComponent _pveWinStreakBonus;
    private readonly Pve.EpisodeReward.PlayerComponent _pveEpisodeReward;
    private readonly Pve.EpisodeBallsCollections.PlayerComponent _pveEpisodeBallsCollections;
    private readonly Pve.EpisodeBallsCollectionReward.PlayerComponent _pveEpisodeBallsCollectionReward;
    private readonly Pve.EpisodeBallsWatcher.PlayerComponent _pveEpisodeBallsWatcher;
    private readonly Pve.BonusLevelsProgress.PlayerComponent _pveBonusLevelsProgress;
    private readonly Pve.BonusLevelMatchLobby.PlayerComponent _pveBonusLevelMatchLobby;
    private readonly Pve.BonusLevelMatch.PlayerComponent _pveBonusLevelMatch;
    private readonly Pve.Energy.Tickets.PlayerComponent _pveEnergyTickets;
    private readonly Pve.FreePeriod.Energy _pveEnergyFreePeriod;
    private readonly Pve.Energy.TicketsAutoRecharge.PlayerComponent _pveEnergyTicketsAutoRecharge;
    private readonly Pve.Energy.MatchFreeAdEntry.PlayerComponent _pveMatchFreeAdEntry;
    private readonly Pve.Energy.TicketsFullRechargeBuyer.PlayerComponent _pveEnergyTicketsFullRechargeBuyer;
    private readonly Pve.Events.LikesEvent.PlayerComponent _pveLikesEvent;
    private readonly Pve.Events.TreasureEvent.PlayerComponent _pveTreasureEvent;
    private readonly Pve.Events.PitfallEvent.PlayerComponent _pvePitfallEvent;

    public Pve.Activity.IModel pveActivityModel => _pveActivity;
    public Pve.Activity.IEvents pveActivityEvents => _pveActivity;
    public Pve.ActivityMonitor.IModel pveActivityMonitorModel => _pveActivityMonitor;
    public Pve.ActivityMonitor.IController pveActivityMonitorController => _pveActivityMonitor;
    public Pve.ActivityMonitor.IEvents pveActivityMonitorEvents => _pveActivityMonitor;
    public Pve.CurrentMatchSelection.IModel pveCurrentMatchSelectionModel => _pveCurrentMatchSelection;
    public Pve.CurrentMatchSelection.IEvents pveCurrentMatchSelectionEvents => _pveCurrentMatchSelection;
    public Pve.Episodes.IModel pveEpisodesModel => _pveEpisodes;
    public Pve.Episodes.IEvents pveEpisodesEvents => _pveEpisodes;
    public Pve.EpisodesProgress.IModel pveEpisodesProgressModel => _pveEpisodesProgress;
    public Pve.EpisodesProgress.IController pveEpisodesProgressController => _pveEpisodesProgress;
    public Pve.EpisodesProgress.IEvents pveEpisodesProgressEvents => _pveEpisodesProgress;
    public Pve.WinStreakBonus.IModel pveWinStreakBonusModel => _pveWinStreakBonus;
    public Pve.WinStreakBonus.IEvents pveWinStreakBonusEvents => _pveWinStreakBonus;
    public Pve.EpisodeRewards.IModel pveEpisodeRewardModel => _pveEpisodeReward;
    public Pve.EpisodeRewards.IController pveEpisodeRewardController => _pveEpisodeReward;
    public Pve.EpisodeRewards.IEvents pveEpisodeRewardEvents => _pveEpisodeReward;
    public Pve.EpisodeBallsCollections.IModel pveEpisodeBallsCollectionsModel => _pveEpisodeBallsCollections;
    public Pve.EpisodeBallsCollections.IEvents pveEpisodeBallsCollectionsEvents => _pveEpisodeBallsCollections;
    public Pve.EpisodeRewards.IModel pveEpisodeBallsCollectionRewardModel => _pveEpisodeBallsCollectionReward;
    public Pve.EpisodeRewards.IController pveEpisodeBallsCollectionRewardController => _pveEpisodeBallsCollectionReward;
    public Pve.EpisodeRewards.IEvents pveEpisodeBallsCollectionRewardEvents => _pveEpisodeBallsCollectionReward;
    public Pve.EpisodeBallsWatcher.IModel pveEpisodeBallsWatcherModel => _pveEpisodeBallsWatcher;
    public Pve.EpisodeBallsWatcher.IController pveEpisodeBallsWatcherController => _pveEpisodeBallsWatcher;
    public Pve.EpisodeBallsWatcher.IEvents pveEpisodeBallsWatcherEvents => _pveEpisodeBallsWatcher;
    public Pve.BonusLevelsProgress.IModel pveBonusLevelsProgressModel => _pveBonusLevelsProgress;
    public Pve.BonusLevelsProgress.IEvents pveBonusLevelsProgressEvents => _pveBonusLevelsProgress;
    public Pve.BonusLevelMatchLobby.IController pveBonusLevelMatchLobbyController => _pveBonusLevelMatchLobby;
    public Pve.BonusLevelMatch.IModel pveBonusLevelMatchModel => _pveBonusLevelMatch;
    public Pve.BonusLevelMatch.IController pveBonusLevelMatchController => _pveBonusLevelMatch;
    public Pve.BonusLevelMatch.IEvents pveBonusLevelMatchEvents => _pveBonusLevelMatch;
    public Pve.Energy.Tickets.IModel pveEnergyTicketsModel => _pveEnergyTickets;
    public Pve.Tickets.IEvents pveEnergyTicketsEvents => _pveEnergyTickets;
    public Pve.FreePeriod.IModel pveEnergyFreePeriodModel => _pveEnergyFreePeriod;
    public Pve.FreePeriod.IEvents pveEnergyFreePeriodEvents => _pveEnergyFreePeriod;
    public Pve.Energy.TicketsAutoRecharge.IModel pveEnergyTicketsAutoRechargeModel => _pveEnergyTicketsAutoRecharge;
    public Pve.Energy.TicketsAutoRecharge.IEvents pveEnergyTicketsAutoRechargeEvents => _pveEnergyTicketsAutoRecharge;
    public Pve.Energy.MatchFreeAdEntry.IModel pveMatchFreeAdEntryModel => _pveMatchFreeAdEntry;
    public Pve.Energy.MatchFreeAdEntry.IController pveMatchFreeAdEntryController => _pveMatchFreeAdEntry;
    public Pve.Energy.TicketsFullRechargeBuyer.IModel pveEnergyTicketsFullRechargeBuyerModel => _pveEnergyTicketsFullRechargeBuyer;
    public Pve.Energy.TicketsFullRechargeBuyer.IController pveEnergyTicketsFullRechargeBuyerController => _pveEnergyTicketsFullRechargeBuyer;
    public Pve.Events.RewardLine.IModel pveLikesEventModel => _pveLikesEvent;
    public Pve.Events.LikesEvent.IController pveLikesEventController => _pveLikesEvent;
    public Pve.Events.RewardLine.IEvents pveLikesEventEvents => _pveLikesEvent;
    public Pve.Events.RewardLine.IModel pveTreasureEventModel => _pveTreasureEvent;
    public Pve.Events.TreasureEvent.IController pveTreasureEventController => _pveTreasureEvent;
    public Pve.Events.RewardLine.IEvents pveTreasureEventEvents => _pveTreasureEvent;
    public Pve.Events.PitfallEvent.IModel pvePitfallEventModel => _pvePitfallEvent;
    public Pve.Events.PitfallEvent.IController pvePitfallEventController => _pvePitfallEvent;
    public Pve.Events.PitfallEvent.IEvents pvePitfallEventEvents => _pvePitfallEvent;
}
