using Client.DataModels.Pve;
using Client.Player;
using Client.Ui.Views.Pve.EpisodeReward;
using Client.Ui.Views.Pve.Episodes;
using Client.Ui.Views.Pve.EpisodesProgress;
using Client.ViewConfigs.Pve;
using Common.GameplayProtocols.Player.Pve;

namespace Client.ViewModels.Pve;

/// <summary>The episodes, and the player's place in them.</summary>
public sealed class PveViewModel(IPlayer player, EpisodesConfig config, EpisodesDataModel episodes, QuarnMobile.Localization.IModel localization)
{
    private Player.Pve.EpisodesProgress.IModel progress => player.pveEpisodesProgressModel;
    private string bonusLevelEpisodeKey => player.pveBonusLevelsProgressModel.currentLevelContext.episodeKey;

    public EpisodeView CreateEpisodeView(string episodeKey)
    {
        var (episode, look) = (player.pveEpisodesModel.episodes[episodeKey], config.GetViewByEpisodeKey(episodeKey));
        return new()
        {
            episodeKey = episodeKey,
            unlocked = episodes.IsEpisodeUnlocked(episodeKey),
            unlockRating = episode.unlockRating,
            order = episodes.GetOrder(episodeKey),
            levelIndexRange = episode.levelIndexRange,
            empty = episode.empty,
            background = look.background,
            character = look.character,
            gradient = look.gradient,
            localizedName = localization.GetText(look.localizedEpisodeKeyName)
        };
    }

    public EpisodeView CreateCurrentEpisodeView() => CreateEpisodeView(progress.currentEpisodeKey);

    /// <summary>A bonus level still belongs to the episode that it ends.</summary>
    public EpisodeView CreateBonusLevelEpisodeView() => CreateEpisodeView(bonusLevelEpisodeKey);

    public EpisodeUnlockView CreateEpisodeUnlockView(string episodeKey) => new()
    {
        unlockedByRating = episodes.IsEpisodeUnlockedByRating(episodeKey),
        unlockedByEpisodesProgress = episodes.IsEpisodeUnlockedByEpisodesProgress(episodeKey)
    };

    public EpisodesProgressView CreateEpisodesProgressView() => new()
    {
        currentEpisodeView = CreateCurrentEpisodeView(),
        noMoreLevels = progress.noMoreLevels,
        currentEpisodeLevelView = episodes.IsCurrentEpisodeEmpty() ? new EmptyEpisodeLevelView() : new EpisodeLevelView
        {
            episodeLevelIndex = progress.currentEpisodeLevelIndex,
            totalLevelIndex = episodes.GetTotalLevelIndexByEpisode(progress.currentEpisodeKey, progress.currentEpisodeLevelIndex),
            difficulty = progress.currentEpisodeLevelContext.difficulty
        }
    };

    public EpisodeLevelDifficultyView CreateProgressEpisodeLevelDifficultyView()
    {
        var (difficulty, panel, buttonFrame, header) = config.GetEpisodeLevelDifficultyConfig(progress.currentEpisodeLevelContext.difficulty);
        return new() { levelDifficulty = difficulty, panelPlainColor = panel, buttonFramePlainColor = buttonFrame, headerFrameFillColor = header };
    }

    public string GetCurrentEpisodeNameLocalizationKey() => config.GetEpisodeNameLocalizationKey(progress.currentEpisodeKey);

    public string GetBonusLevelEpisodeNameLocalizationKey() => config.GetEpisodeNameLocalizationKey(bonusLevelEpisodeKey);
}

public sealed class PveEpisodeRewardViewModel(Player.Pve.EpisodeRewards.IModel model, Goods.ViewModel goods)
{
    public EpisodeRewardView CreateReward(string episodeKey)
    {
        var reward = model.rewards[episodeKey];
        return new()
        {
            currentPoints = reward.progress.current,
            targetPoints = reward.progress.target,
            unlocked = reward.state != EpisodeRewardState.Locked,
            readyToCollect = reward.state == EpisodeRewardState.ReadyToCollect,
            collected = reward.state == EpisodeRewardState.Collected,
            good = goods.GetView(reward.good)
        };
    }
}
