/*
 * Keeps which balls of each episode's rack the player has collected and which of those are still
 * to be looked at. A granted ball goes through Unlock, which stores it, tells both client
 * receivers and hands the new count to CollectionRewards. Open and Start likewise pass on to
 * CollectionRewards, so that the rewards keep pace with the collections. The state knows only ball
 * keys; a ball's episode is found by building the keys of the episodes and comparing.
 */
using Common.DataTypes.Pve.EpisodeBallsCollections;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve.EpisodeBallsCollections;
using Watcher = Common.GameplayProtocols.Player.Pve.EpisodeBallsWatcher;

namespace LocalServer.Features;

/// <summary>Each episode has a rack of balls to collect, and remembers which of them the player hasn't looked at.</summary>
public sealed class BallCollections(Episodes.Config config) : Feature<BallCollections.State>, IServes<Watcher.IServer>, IGrants<PveEpisodeBallGoodConfig>
{
    /// <summary>
    /// The rack is the same for each episode, so this is also the number of balls that completes
    /// any of them.
    /// </summary>
    public int size => config.balls.Length;

    private IClient.IReceiver client => Push<IClient.IReceiver>();
    private Watcher.IClient.IReceiver watcher => Push<Watcher.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot)
    {
        snapshot.pveEpisodeBallsCollections = new() { collections = Describe(), available = Get<Episodes>().isOpen };
        // Each episode gets an entry, if only an empty list. The balls stand in the order in which
        // they were unlocked, since Intersect follows its first sequence.
        snapshot.pveEpisodeBallsWatcher = new()
        {
            unwatchedNewBalls = config.episodes.Keys.ToDictionary(key => key, key => state.unwatched.Intersect(GetBallKeys(key)).ToList()),
        };
    }

    public void MarkAsWatched(string ballKey)
    {
        // Remove answers false for a ball that is unknown or was looked at before, so FindEpisode,
        // which refuses unknown keys, is asked only about a stored one.
        if (state.unwatched.Remove(ballKey))
            watcher.RemoveUnwatchedNewBall(FindEpisode(ballKey), ballKey);
    }

    public IClientGood Describe(PveEpisodeBallGoodConfig good, int clubIndex) => new PveEpisodeBallClientGood { ballKey = good.ballKey };

    public IAppliedGood Grant(PveEpisodeBallGoodConfig good, int clubIndex)
    {
        Unlock(good.ballKey);
        return new PveEpisodeBallAppliedGood { ballKey = good.ballKey };
    }

    [Cheat]
    public void PveEpisodeBallsCollectionsUnlockBall(string ballKey) => Unlock(ballKey);

    internal void Open()
    {
        client.BecomeAvailable(Describe());
        Get<CollectionRewards>().Open();
    }

    internal void Start(string episodeKey)
    {
        // The client hears of it only the first time. The rewards are called each time, but they
        // ignore an episode that is past Locked.
        if (state.active.Add(episodeKey))
            client.ActivateCollection(episodeKey);
        Get<CollectionRewards>().Start(episodeKey);
    }

    /// <param name="level">Counted from 1 within the episode; none for its finish.</param>
    internal PveEpisodeBallGoodConfig? FindBall(string episodeKey, int? level) =>
        Array.FindIndex(config.balls, ball => ball.level == level) is >= 0 and var index ? new(EpisodeBall.GetKey(episodeKey, index)) : null;

    private void Unlock(string ballKey)
    {
        // Looked up before anything is stored, so that an unknown key is refused and never gets
        // into the state.
        var episodeKey = FindEpisode(ballKey);
        // A ball that is collected already ends here: no push, no new mark and no step towards the
        // reward.
        if (!state.collected.Add(ballKey))
            return;
        state.unwatched.Add(ballKey);
        client.UnlockBall(episodeKey, ballKey);
        watcher.AddUnwatchedNewBall(episodeKey, ballKey);
        // Counted after the ball was added, so it is included. With a rack of 10, the tenth
        // different ball gives 10 and completes the collection; a repeated one never gets this
        // far.
        var collected = CountCollected(episodeKey);
        if (collected == size)
            client.CompleteCollection(episodeKey);
        // Hands over the total and not a single step, so the rewards can leave out what they have
        // counted.
        Get<CollectionRewards>().CountUpTo(episodeKey, collected);
    }

    /// <summary>
    /// A key is made of the episode and the ball's place in config.balls. Reordering that array
    /// would therefore give the stored keys other balls.
    /// </summary>
    private IEnumerable<string> GetBallKeys(string episodeKey) => Enumerable.Range(0, size).Select(index => EpisodeBall.GetKey(episodeKey, index));

    private int CountCollected(string episodeKey) => GetBallKeys(episodeKey).Count(state.collected.Contains);

    private string FindEpisode(string ballKey)
    {
        var episodeKey = config.episodes.Keys.FirstOrDefault(key => GetBallKeys(key).Contains(ballKey));
        Require(episodeKey != null, "There is no such ball");
        return episodeKey;
    }

    /// <summary>
    /// Keys and balls are paired by position, which holds because GetBallKeys runs through the same
    /// indexes as config.balls.
    /// </summary>
    private Dictionary<string, ServerContext.Collection> Describe() => config.episodes.Keys.ToDictionary(key => key, key => new ServerContext.Collection
    {
        balls = [.. GetBallKeys(key).Zip(config.balls, (ballKey, ball) => new ServerContext.Ball
        {
            ballKey = ballKey, rarity = ball.rarity, collected = state.collected.Contains(ballKey)
        })],
        active = state.active.Contains(key),
        completed = CountCollected(key) == size
    });

    /// <param name="level">The one that is won for it; without one it is the prize for finishing the episode.</param>
    public sealed record Ball(int? level = null, BallRarity rarity = BallRarity.Common);

    public sealed class State
    {
        public HashSet<string> active = [];
        /// <summary>
        /// The keys of all episodes together; CountCollected picks out those of one.
        /// </summary>
        public HashSet<string> collected = [];
        /// <summary>
        /// A list, to keep the order. It gets no duplicates, since Unlock adds a key only when it
        /// is new to the collected ones.
        /// </summary>
        public List<string> unwatched = [];
    }
}
