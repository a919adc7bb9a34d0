using Client.DataModels.Pve;
using Client.ViewModels.Pve;
using Client.ViewModels.Pve.Events;

namespace Client.Scenarios;

partial class ScenariosContext
{
    /// <summary>The last level that has been begun since the login, and with it its lesson.</summary>
    public string? taughtLevelKey { get; set; }

    public DataModels.Pve.Events.Pitfall.DataModel pvePitfallDataModel => field ??= new(player.pvePitfallEventModel, player.pvePitfallEventEvents, player.timer);
    public EpisodesDataModel pveEpisodesDataModel => field ??= new(player.pveEpisodesModel, player.pveEpisodesProgressModel);
    public PveViewModel pveViewModel => field ??= new(player, configuration.pveEpisodesConfig, pveEpisodesDataModel, localizationModel);
    public PveEpisodeRewardViewModel pveEpisodeRewardViewModel => field ??= new(player.pveEpisodeRewardModel, goodsViewModel);
    public PveEpisodeBallsCollectionsViewModel pveEpisodeBallsCollectionsViewModel => field ??= new(player, configuration, goodsViewModel);
    public PveWinStreakBonusViewModel pveWinStreakBonusViewModel => field ??= new(player, coreConfiguration.balls, configuration.pveMatchGoalsViewConfig);
    public PveBoostersViewModel pveBoostersViewModel => field ??= new(player, timerDataModel);
    public ViewModels.Pve.BadgesCounterViewModel pveBadgesCounterViewModel => field ??= new(player);
    public PitfallViewModel pvePitfallViewModel => field ??= new(player.pvePitfallEventModel, player.pvePitfallEventEvents, timerDataModel, playerAvatar);

    public RewardLineViewModel pveLikesViewModel =>
        field ??= new(player.pveLikesEventModel, player.pveLikesEventEvents, configuration.pveEventsConfig.likesEventConfig,
            goodsViewModel, timerDataModel, globalContext.logger);

    public RewardLineViewModel pveTreasureViewModel =>
        field ??= new(player.pveTreasureEventModel, player.pveTreasureEventEvents, configuration.pveEventsConfig.treasureEventConfig,
            goodsViewModel, timerDataModel, globalContext.logger);
}
