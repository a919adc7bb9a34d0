namespace Client.DataModels.Pve;

public sealed class EpisodesDataModel(Player.Pve.Episodes.IModel episodesModel, Player.Pve.EpisodesProgress.IModel episodesProgressModel)
{
    public bool IsCurrentEpisodeEmpty() => episodesModel.episodes[episodesProgressModel.currentEpisodeKey].empty;

    public int GetTotalLevelIndexByEpisode(string episodeKey, int episodeLevelIndex) => episodesModel.episodes[episodeKey].levelIndexRange.min + episodeLevelIndex;

    public int GetOrder(string episodeKey) => episodesModel.episodesOrder.IndexOf(episodeKey);

    public bool IsEpisodeUnlockedByRating(string episodeKey) => episodesModel.episodes[episodeKey].unlocked;

    public bool IsEpisodeUnlockedByEpisodesProgress(string episodeKey) => GetOrder(episodeKey) <= GetOrder(episodesProgressModel.currentEpisodeKey);

    public bool IsEpisodeUnlocked(string episodeKey) => IsEpisodeUnlockedByRating(episodeKey) && IsEpisodeUnlockedByEpisodesProgress(episodeKey);
}
