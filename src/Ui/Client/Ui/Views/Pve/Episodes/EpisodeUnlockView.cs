/*
 * Keeps the two unlock conditions of an episode apart, rating and progress.
 */
namespace Client.Ui.Views.Pve.Episodes;

public class EpisodeUnlockView
{
    public bool unlockedByRating;
    public bool unlockedByEpisodesProgress;
}
