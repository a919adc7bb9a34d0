using Client.Player;
using Client.Ui.Views.Pve;
using Client.ViewModels.Badge;
using Common.GameplayProtocols.Player.Pve;
using Common.GameplayProtocols.Player.Pve.Events;
using Modules = Client.Player.Pve;
using Pitfall = Common.GameplayProtocols.Player.Pve.Events.PitfallEvent.ServerContext;

namespace Client.ViewModels.Pve;

/// <summary>What waits behind the lobby's button, by tab and by event.</summary>
public sealed class BadgesCounterViewModel
{
    private readonly BadgesCounter _homeSectionBadgesCounter;

    public BadgesCounterViewModel(IPlayer player)
    {
        episodesSectionBadgesCounter = CountUncollected(player.pveEpisodeRewardModel, player.pveEpisodeRewardEvents);
        unwatchedEpisodeBallsCounters = player.pveEpisodeBallsWatcherModel.unwatchedNewBalls.Keys.ToDictionary(
            key => key, IBadgesCounter (key) => CountUnwatched(player, key));
        allUncollectedEpisodeBallsCollectionRewardsCounter = CountUncollected(player.pveEpisodeBallsCollectionRewardModel, player.pveEpisodeBallsCollectionRewardEvents);
        episodeBallsCollectionsSectionBadgesCounter = new BadgesCounter([.. unwatchedEpisodeBallsCounters.Values, allUncollectedEpisodeBallsCollectionRewardsCounter]);
        eventLikesBadgesCounter = CountRewardLine(player.pveLikesEventModel, player.pveLikesEventEvents);
        eventTreasureBadgesCounter = CountRewardLine(player.pveTreasureEventModel, player.pveTreasureEventEvents);
        eventPitfallBadgesCounter = CountPitfall(player.pvePitfallEventModel, player.pvePitfallEventEvents);
        _homeSectionBadgesCounter = new(eventLikesBadgesCounter, eventTreasureBadgesCounter, eventPitfallBadgesCounter);
        totalBadgesCounter = new BadgesCounter(_homeSectionBadgesCounter, episodesSectionBadgesCounter, episodeBallsCollectionsSectionBadgesCounter);
    }

    public IBadgesCounter totalBadgesCounter { get; }
    public IBadgesCounter episodesSectionBadgesCounter { get; }
    public IBadgesCounter episodeBallsCollectionsSectionBadgesCounter { get; }

    /// <summary>By the key of the episode.</summary>
    public IReadOnlyDictionary<string, IBadgesCounter> unwatchedEpisodeBallsCounters { get; }

    public IBadgesCounter allUncollectedEpisodeBallsCollectionRewardsCounter { get; }
    public IBadgesCounter eventLikesBadgesCounter { get; }
    public IBadgesCounter eventTreasureBadgesCounter { get; }
    public IBadgesCounter eventPitfallBadgesCounter { get; }

    public RootBadgesView GetRootBadgesView() => new()
    {
        homeSectionBadgesCount = _homeSectionBadgesCounter.GetCount(),
        episodesSectionBadgesCount = episodesSectionBadgesCounter.GetCount(),
        episodeBallsCollectionsSectionBadgesCount = episodeBallsCollectionsSectionBadgesCounter.GetCount()
    };

    private static LiveBadgesCounter CountUncollected(Modules.EpisodeRewards.IModel model, Modules.EpisodeRewards.IEvents events)
    {
        var counter = new LiveBadgesCounter(() => model.rewards.Values.Count(reward => reward.state == EpisodeRewardState.ReadyToCollect));
        events.onRewardReadyToCollect += _ => counter.Notify();
        events.onRewardCollected += _ => counter.Notify();
        return counter;
    }

    private static LiveBadgesCounter CountUnwatched(IPlayer player, string episodeKey)
    {
        var counter = new LiveBadgesCounter(() => player.pveEpisodeBallsWatcherModel.unwatchedNewBalls[episodeKey].Count);
        player.pveEpisodeBallsWatcherEvents.onAdded += Notify;
        player.pveEpisodeBallsWatcherEvents.onRemoved += Notify;
        return counter;

        void Notify(string changedKey, string ballKey)
        {
            if (changedKey == episodeKey)
                counter.Notify();
        }
    }

    private static LiveBadgesCounter CountRewardLine(Modules.Events.RewardLine.IModel model, Modules.Events.RewardLine.IEvents events)
    {
        var counter = new LiveBadgesCounter(
            () => model.runningState is { watched: false } or RewardLineContext.ILastChanceState ? 1 : 0,
            () => model.runningState?.progress.uncollectedRewardsIndexes.Count ?? 0);
        events.onStateChanged += counter.Notify;
        events.onWatched += counter.Notify;
        events.onProgressChanged += (_, _) => counter.Notify();
        events.onRewardCollected += _ => counter.Notify();
        return counter;
    }

    private static LiveBadgesCounter CountPitfall(Modules.Events.PitfallEvent.IModel model, Modules.Events.PitfallEvent.IEvents events)
    {
        var counter = new LiveBadgesCounter(
            () => model.state is Pitfall.ReadyToStartState or Pitfall.LastChanceState or Pitfall.BaseRunningState { infoWatched: false } ? 1 : 0);
        events.onStateChanged += counter.Notify;
        events.onWatched += counter.Notify;
        return counter;
    }
}
