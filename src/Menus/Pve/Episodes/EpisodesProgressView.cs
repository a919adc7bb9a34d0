/*
 * Pairs the current episode with its current level, plus an end flag.
 */
using Client.Ui.Views.Pve.Episodes;

namespace Client.Ui.Views.Pve.EpisodesProgress;

public class EpisodesProgressView
{
    public EpisodeView currentEpisodeView;
    public BaseEpisodeLevelView currentEpisodeLevelView;
    public bool noMoreLevels;
}
