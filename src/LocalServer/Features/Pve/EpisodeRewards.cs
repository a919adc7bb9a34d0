/*
 * Keeps a reward for each episode, which goes from Locked through InProgress and ReadyToCollect to
 * Collected. The base class holds these moves and the payout, while the subclasses supply the
 * good, the target and the pushes to their own client receiver. Start begins the progress,
 * CountUpTo raises it and makes the reward ready at the target, and CollectReward pays it out. The
 * state has entries only for episodes that something has happened to.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve;
using Common.Levels;

namespace LocalServer.Features;

/// <summary>A reward for each episode, which is earned step by step and collected by hand.</summary>
public abstract class EpisodeRewards(Episodes.Config config) : Feature<Dictionary<string, EpisodeRewards.Count>>
{
    /// <summary>
    /// The subclasses send the same kinds of message to different receivers, so the base class
    /// reaches them through these delegates.
    /// </summary>
    protected abstract Pushes pushes { get; }

    public IAppliedGood CollectReward(string episodeKey)
    {
        // The null test comes first, since the lookup in the dictionary would throw for a null
        // key. A collected reward is no longer ready, so it can't be paid twice.
        Require(episodeKey != null && GetCount(episodeKey).state == EpisodeRewardState.ReadyToCollect, "That reward isn't ready");
        // Granted before the state moves, so a grant that throws doesn't mark the reward as
        // collected.
        var applied = Get<Economy>().Grant(GetGood(config.episodes[episodeKey]));
        MoveTo(episodeKey, EpisodeRewardState.Collected, pushes.collected);
        return applied;
    }

    internal void Open() => pushes.becomeAvailable();

    internal void Start(string episodeKey)
    {
        // Only a locked reward moves, so a repeated start can't take a ready or collected one back
        // to InProgress.
        if (GetCount(episodeKey).state == EpisodeRewardState.Locked)
            MoveTo(episodeKey, EpisodeRewardState.InProgress, pushes.startProgress);
    }

    /// <summary>Steps that were counted before don't count again.</summary>
    internal void CountUpTo(string episodeKey, int steps)
    {
        // Goes step by step so that the client gets a push for each: from 3 counted steps, a call
        // with 5 pushes for 4 and 5, and a call with 3 or less does nothing.
        for (var step = GetCount(episodeKey).steps + 1; step <= steps; step++)
        {
            state[episodeKey] = GetCount(episodeKey) with { steps = step };
            pushes.increaseProgress(episodeKey);
            // Steps only grow, so the target is met once; further steps can't make a collected
            // reward ready again. The present state isn't asked, so a reward that is still locked
            // becomes ready as well.
            if (step == GetTarget(episodeKey))
                MoveTo(episodeKey, EpisodeRewardState.ReadyToCollect, pushes.readyToCollect);
        }
    }

    /// <summary>All of them, also while the mode is locked: no push can add one.</summary>
    protected Dictionary<string, T> Describe<T>() where T : class, IEpisodeReward, new() => config.episodes.ToDictionary(episode => episode.Key, episode => new T
    {
        good = Get<Economy>().Describe(GetGood(episode.Value)),
        state = GetCount(episode.Key).state,
        progress = { current = GetCount(episode.Key).steps, target = GetTarget(episode.Key) }
    });

    protected abstract IGoodConfig GetGood(Episode episode);

    protected abstract int GetTarget(string episodeKey);

    /// <summary>
    /// The default isn't stored. An episode gets its entry with its first step or move.
    /// </summary>
    private Count GetCount(string episodeKey) => state.GetValueOrDefault(episodeKey) ?? new(EpisodeRewardState.Locked, 0);

    /// <summary>
    /// Keeps the steps and changes only the state, which is stored before the client is told.
    /// </summary>
    private void MoveTo(string episodeKey, EpisodeRewardState next, Action<string> push)
    {
        state[episodeKey] = GetCount(episodeKey) with { state = next };
        push(episodeKey);
    }

    public sealed record Count(EpisodeRewardState state, int steps);

    protected sealed record Pushes(
        Action becomeAvailable, Action<string> startProgress, Action<string> increaseProgress, Action<string> readyToCollect, Action<string> collected);
}

/// <summary>On an episode's card: for winning all its levels.</summary>
public sealed class CardRewards(Episodes.Config config, LevelCatalog levels) : EpisodeRewards(config), IServes<Wire.Pve.EpisodeReward.IServer>
{
    protected override Pushes pushes =>
        new(client.BecomeAvailable, client.RewardStartProgress, client.RewardIncreaseProgress, client.RewardReadyToCollect, client.RewardCollected);

    private Wire.Pve.EpisodeReward.IClient.IReceiver client => Push<Wire.Pve.EpisodeReward.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) =>
        snapshot.pveEpisodeReward = new() { rewards = Describe<Wire.Pve.EpisodeReward.ServerContext.Reward>(), available = Get<Episodes>().isOpen };

    protected override IGoodConfig GetGood(Episode episode) => new HardCurrencyGoodConfig(episode.gems);

    /// <summary>
    /// One step for each level of the episode, as the level catalog counts them.
    /// </summary>
    protected override int GetTarget(string episodeKey) => levels.Count(episodeKey);
}

/// <summary>For all the balls of an episode.</summary>
public sealed class CollectionRewards(Episodes.Config config) : EpisodeRewards(config), IServes<Wire.Pve.EpisodeBallsCollectionReward.IServer>
{
    protected override Pushes pushes =>
        new(client.BecomeAvailable, client.RewardStartProgress, client.RewardIncreaseProgress, client.RewardReadyToCollect, client.RewardCollected);

    private Wire.Pve.EpisodeBallsCollectionReward.IClient.IReceiver client => Push<Wire.Pve.EpisodeBallsCollectionReward.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.pveEpisodeBallsCollectionReward =
        new() { rewards = Describe<Wire.Pve.EpisodeBallsCollectionReward.ServerContext.Reward>(), available = Get<Episodes>().isOpen };

    // The box is that of the episode's own club, since no push could change the promise.
    protected override IGoodConfig GetGood(Episode episode) => new LootBoxGoodConfig(episode.collectionBoxKey, episode.clubIndex ?? 0);

    /// <summary>
    /// The same number by which BallCollections calls a collection complete, so the ball that
    /// completes the rack also makes the reward ready.
    /// </summary>
    protected override int GetTarget(string episodeKey) => Get<BallCollections>().size;
}
