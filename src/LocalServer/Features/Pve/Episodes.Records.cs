/*
 * Builds what the client reads about the episodes, as a whole in Fill and as single pushes while
 * the session runs. DescribeEpisodes gives the list of episodes with their locks, and
 * DescribeProgress the player's place in it; both are computed from state, config and levels at
 * the time of the call. Nothing here changes state, so a caller changes it first and pushes
 * afterwards.
 */
using Common.GameplayProtocols.Player.Pve.EpisodesProgress;
using Activity = Common.GameplayProtocols.Player.Pve.Activity.ServerContext;
using Catalogue = Common.GameplayProtocols.Player.Pve.Episodes.ServerContext;

namespace LocalServer.Features;

// What the client is told.
partial class Episodes
{
    private IClient.IReceiver progress => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot)
    {
        snapshot.pveActivity = new() { state = isOpen ? Activity.State.Active : Activity.State.Locked, unlockRating = config.clubPointsToOpen };
        snapshot.pveActivityMonitor = new() { firstVisitWatched = state.isVisited };
        snapshot.pveEpisodes = new() { currentState = isOpen ? DescribeEpisodes() : new Catalogue.LockedState() };
        snapshot.pveEpisodesProgress = new() { state = isOpen ? DescribeProgress() : new ServerContext.LockedState() };
        snapshot.pveCurrentMatchSelection = new() { currentMatchType = matchType };
    }

    internal void PushMatchType() => Push<Wire.Pve.CurrentMatchSelection.IClient.IReceiver>().ChangeMatchType(matchType);

    private void PushProgress()
    {
        if (state.isOver)
            progress.NoMoreLevels(DescribeProgress());
        else
            progress.UpdateProgress(DescribeProgress());
    }

    /// <summary>
    /// The ranges count from 0 over all episodes: after a first episode of 10 levels, a second one
    /// of 15 runs from 10 to 10 + 15 - 1 = 24.
    /// </summary>
    private Catalogue.ActiveState DescribeEpisodes() => new()
    {
        episodesOrder = [.. _episodeKeys],
        episodes = _episodeKeys.ToDictionary(key => key, key => new Catalogue.ActiveState.Episode
        {
            unlocked = IsUnlocked(key),
            unlockRating = config.episodes[key].clubIndex,
            levelIndexRange = new() { min = CountLevelsBefore(key), max = CountLevelsBefore(key) + levels.Count(key) - 1 }
        })
    };

    /// <summary>
    /// Open sends this while furthestLevelNumber is still 0, so it can't depend on isOpen. When all
    /// 10 levels of an episode are won, the index stays at 9, and isWaitingForEpisodeFinishApply
    /// tells this from a last level that is still to be played.
    /// </summary>
    private ServerContext.ActiveState DescribeProgress() => new()
    {
        currentEpisodeKey = episodeKey,
        currentEpisodeLevelIndex = levelIndex,
        currentEpisodeLevelContext = new()
        {
            difficulty = level.difficulty,
            goals =
            [
                .. level.goals.Select(EpisodeLevelContext.BaseGoal (goal) => goal.ballKey == null
                    ? new EpisodeLevelContext.PotXBallsGoal { targetCount = goal.count }
                    : new EpisodeLevelContext.PotXTypedBallsGoal { targetCount = goal.count, ballTargetKey = goal.ballKey })
            ]
        },
        noMoreLevels = state.isOver,
        isWaitingForEpisodeFinishApply = isFinishWaiting
    };
}
