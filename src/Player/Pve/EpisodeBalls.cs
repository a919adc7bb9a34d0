/*
 * Keeps which balls of each episode are collected, and which new ones the player hasn't looked at
 * yet. The collections and the watcher are separate modules with separate contexts, both ordered
 * by episode, and the server's pushes change them. Neither updates the other: unlocking a ball
 * doesn't mark it as unwatched, which takes a push of its own. The one request, MarkAsWatched,
 * waits for a push as well.
 */
namespace Client.Player.Pve.EpisodeBallsCollections
{
    using global::Common.GameplayProtocols.Player.Pve.EpisodeBallsCollections;

    public interface IModel
    {
        /// <summary>By the key of the episode.</summary>
        IReadOnlyDictionary<string, ServerContext.Collection> collections { get; }

        /// <summary>
        /// The methods that take an episode's key need one that is in collections; an unknown key
        /// throws instead of giving zero or false.
        /// </summary>
        int GetUnlockedBallsAmount(string episodeKey);
        int GetTotalBallsAmount(string episodeKey);
        bool IsCollectionActive(string episodeKey);
        bool IsCollectionCompleted(string episodeKey);
        bool IsBallCollected(string episodeKey, string ballKey);
        string[] GetAllBallsKeys();
    }

    public interface IEvents
    {
        event Action<string>? onCollectionActivated;
        event Action<string>? onCollectionCompleted;
        event EpisodeBallsWatcher.BallAction? onBallUnlocked;
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
    {
        public event Action<string>? onCollectionActivated;
        public event Action<string>? onCollectionCompleted;
        public event EpisodeBallsWatcher.BallAction? onBallUnlocked;

        public IReadOnlyDictionary<string, ServerContext.Collection> collections => state.collections;

        /// <summary>
        /// Counted anew at each call: with three balls of which two are collected it gives 2, and
        /// GetTotalBallsAmount gives 3.
        /// </summary>
        public int GetUnlockedBallsAmount(string episodeKey) => collections[episodeKey].balls.Count(ball => ball.collected);

        public int GetTotalBallsAmount(string episodeKey) => collections[episodeKey].balls.Count;

        public bool IsCollectionActive(string episodeKey) => collections[episodeKey].active;

        public bool IsCollectionCompleted(string episodeKey) => collections[episodeKey].completed;

        public bool IsBallCollected(string episodeKey, string ballKey) => GetBall(episodeKey, ballKey).collected;

        /// <summary>
        /// Joins the balls of all episodes, collected or not. A key that occurs in two episodes is
        /// listed twice.
        /// </summary>
        public string[] GetAllBallsKeys() => [.. collections.Values.SelectMany(collection => collection.balls).Select(ball => ball.ballKey)];

        /// <summary>
        /// Replaces the whole dictionary, so one taken from the model earlier is out of date
        /// afterwards. No event tells of it. On the right, collections is the parameter, which
        /// hides the property.
        /// </summary>
        void IClient.IReceiver.BecomeAvailable(Dictionary<string, ServerContext.Collection> collections) => (state.collections, state.available) = (collections, true);

        void IClient.IReceiver.ActivateCollection(string episodeKey)
        {
            collections[episodeKey].active = true;
            onCollectionActivated?.Invoke(episodeKey);
        }

        void IClient.IReceiver.CompleteCollection(string episodeKey)
        {
            collections[episodeKey].completed = true;
            onCollectionCompleted?.Invoke(episodeKey);
        }

        /// <summary>
        /// The ball is marked before the event, so a listener's count includes it. Unlocking the
        /// last ball doesn't complete the collection; that takes the push CompleteCollection.
        /// </summary>
        void IClient.IReceiver.UnlockBall(string episodeKey, string ballKey)
        {
            GetBall(episodeKey, ballKey).collected = true;
            onBallUnlocked?.Invoke(episodeKey, ballKey);
        }

        /// <summary>
        /// Throws when the episode has no such ball. It has to return the stored object itself,
        /// because UnlockBall writes to it.
        /// </summary>
        private ServerContext.Ball GetBall(string episodeKey, string ballKey) => collections[episodeKey].balls.First(ball => ball.ballKey == ballKey);
    }
}

namespace Client.Player.Pve.EpisodeBallsWatcher
{
    using global::Common.GameplayProtocols.Player.Pve.EpisodeBallsWatcher;

    /// <summary>
    /// The names tell the two strings apart, which Action&lt;string, string&gt; would not: the
    /// episode comes first, then the ball.
    /// </summary>
    public delegate void BallAction(string episodeKey, string ballKey);

    public interface IModel
    {
        /// <summary>By the key of the episode.</summary>
        IReadOnlyDictionary<string, IReadOnlyList<string>> unwatchedNewBalls { get; }

        bool IsBallUnwatched(string ballKey);
    }

    public interface IController
    {
        IAsyncOperation MarkAsWatched(string ballKey);
    }

    public interface IEvents
    {
        event BallAction? onAdded;
        event BallAction? onRemoved;
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state)
        : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public event BallAction? onAdded;
        public event BallAction? onRemoved;

        /// <summary>
        /// Builds a new dictionary at each read, since one with lists as values can't be converted
        /// to one with read-only lists. Its set of episodes is a snapshot, but the lists in it are
        /// the live ones and follow later pushes. Keep the result when reading it in a loop.
        /// </summary>
        public IReadOnlyDictionary<string, IReadOnlyList<string>> unwatchedNewBalls =>
            state.unwatchedNewBalls.ToDictionary(episode => episode.Key, IReadOnlyList<string> (episode) => episode.Value);

        /// <summary>
        /// Searches the lists of all episodes, because the caller gives only the ball.
        /// </summary>
        public bool IsBallUnwatched(string ballKey) => state.unwatchedNewBalls.Values.Any(balls => balls.Contains(ballKey));

        /// <summary>
        /// Only tells the server; the ball stays unwatched until RemoveUnwatchedNewBall is pushed,
        /// which also names the episode.
        /// </summary>
        public IAsyncOperation MarkAsWatched(string ballKey) => _server.MarkAsWatched(ballKey);

        void IClient.IReceiver.AddUnwatchedNewBall(string episodeKey, string ballKey)
        {
            // The episode needs a list already, even an empty one, as the lookup throws on an
            // unknown key and doesn't create an entry.
            state.unwatchedNewBalls[episodeKey].Add(ballKey);
            onAdded?.Invoke(episodeKey, ballKey);
        }

        void IClient.IReceiver.RemoveUnwatchedNewBall(string episodeKey, string ballKey)
        {
            // An emptied list stays under its episode, so that a later AddUnwatchedNewBall finds
            // it. The event is raised even if the ball wasn't in the list.
            state.unwatchedNewBalls[episodeKey].Remove(ballKey);
            onRemoved?.Invoke(episodeKey, ballKey);
        }
    }
}
