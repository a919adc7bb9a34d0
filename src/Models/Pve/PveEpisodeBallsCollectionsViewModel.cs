using Client.Player;
using Client.Ui.Views.Pve.EpisodeBallsCollectionReward;
using Client.Ui.Views.Pve.EpisodeBallsCollections;
using Client.ViewConfigs;
using Common.GameplayProtocols.Player.Pve;

namespace Client.ViewModels.Pve;

public sealed class PveEpisodeBallsCollectionsViewModel
{
    private readonly IPlayer _player;
    private readonly Configuration _configuration;
    private readonly Goods.ViewModel _goods;

    public PveEpisodeBallsCollectionsViewModel(IPlayer player, Configuration configuration, Goods.ViewModel goods)
    {
        (_player, _configuration, _goods) = (player, configuration, goods);
        player.pveEpisodeBallsCollectionsEvents.onCollectionActivated += Announce;
        player.pveEpisodeBallsCollectionsEvents.onCollectionCompleted += Announce;
        player.pveEpisodeBallsCollectionsEvents.onBallUnlocked += (episodeKey, _) => Announce(episodeKey);
        player.pveEpisodeBallsCollectionRewardEvents.onRewardReadyToCollect += Announce;
        player.pveEpisodeBallsCollectionRewardEvents.onRewardCollected += Announce;
    }

    /// <summary>With the key of the episode. A ball that was merely looked at is no change.</summary>
    public event Action<string>? onChanged;

    public CollectionView CreateCollection(string episodeKey)
    {
        var collection = _player.pveEpisodeBallsCollectionsModel.collections[episodeKey];
        var episode = _configuration.pveEpisodesConfig.GetViewByEpisodeKey(episodeKey);
        var look = _configuration.pveEpisodeBallsCollectionsConfig.GetCollection(episodeKey);
        return new()
        {
            episodeKey = episodeKey,
            active = collection.active,
            completed = collection.completed,
            order = _player.pveEpisodesModel.episodesOrder.IndexOf(episodeKey),
            coverBackground = episode.background,
            character = episode.character,
            flipCharacter = look.flipCharacter,
            backgoundGradient = look.backgoundGradient,
            detailsGradient = look.detailsGradient,
            rackBackgroundColor = look.rackBackgroundColor,
            balls =
            [
                .. collection.balls.Select(ball => new EpisodeBallView
                {
                    ballKey = ball.ballKey,
                    collected = ball.collected,
                    rarity = ball.rarity,
                    image = look.GetBall(ball.ballKey).image,
                    unwatched = _player.pveEpisodeBallsWatcherModel.IsBallUnwatched(ball.ballKey)
                })
            ]
        };
    }

    public CollectionView[] CreateAllCollections() => [.. _player.pveEpisodesModel.episodesOrder.Select(CreateCollection)];

    public CollectionRewardView CreateReward(string episodeKey)
    {
        var reward = _player.pveEpisodeBallsCollectionRewardModel.rewards[episodeKey];
        return new()
        {
            episodeKey = episodeKey,
            readyToCollect = reward.state == EpisodeRewardState.ReadyToCollect,
            collected = reward.state == EpisodeRewardState.Collected,
            good = _goods.GetView(reward.good)
        };
    }

    /// <summary>The first open collection with news, or else the last open one.</summary>
    public string InitialScrollEpisodeKey()
    {
        var order = _player.pveEpisodesModel.episodesOrder;
        var open = order.TakeWhile(_player.pveEpisodeBallsCollectionsModel.IsCollectionActive).ToList();
        return open.Find(HasNews) ?? open.LastOrDefault() ?? order[0];
    }

    private bool HasNews(string episodeKey) => _player.pveEpisodeBallsWatcherModel.unwatchedNewBalls[episodeKey].Count > 0
        || _player.pveEpisodeBallsCollectionRewardModel.rewards[episodeKey].state == EpisodeRewardState.ReadyToCollect;

    private void Announce(string episodeKey) => onChanged?.Invoke(episodeKey);
}
