/*
 * Covers the bonus levels in three modules: the progress through them, the lobby that asks for a
 * match, and the match itself. They don't call one another. The request goes out through the
 * lobby, while the start comes as a push to the match module, which holds the match's context
 * until the finishing push. The progress is one state object that the server replaces whole.
 */
namespace Client.Player.Pve.BonusLevelsProgress
{
    using global::Common.GameplayProtocols.Player.Pve.BonusLevelsProgress;

    /// <summary>The current level may be asked for only while the match selection offers a bonus level.</summary>
    public interface IModel
    {
        int currentLevelIndex { get; }
        BonusLevelServerContext currentLevelContext { get; }
        bool noMoreLevels { get; }
    }

    public interface IEvents
    {
        event Action? onProgressChanged;
        event Action? onNoMoreLevels;
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext progress) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
    {
        public event Action? onProgressChanged;
        public event Action? onNoMoreLevels;

        public int currentLevelIndex => active.currentLevelIndex;
        public BonusLevelServerContext currentLevelContext => active.currentLevelContext;
        public bool noMoreLevels => progress.state is ServerContext.NoMoreLevelsState;

        /// <summary>
        /// A direct cast, so reading the current level throws an InvalidCastException in another
        /// state, such as after NoMoreLevels. That noMoreLevels is false doesn't by itself promise
        /// an active state, as it tests for one type only.
        /// </summary>
        private ServerContext.ActiveState active => (ServerContext.ActiveState)progress.state;

        /// <summary>
        /// Stores the state silently; UpdateProgress, which takes the same kind of state, is the
        /// one that raises onProgressChanged.
        /// </summary>
        void IClient.IReceiver.Activate(ServerContext.ActiveState activeStateContext) => progress.state = activeStateContext;

        void IClient.IReceiver.UpdateProgress(ServerContext.ActiveState activeStateContext)
        {
            progress.state = activeStateContext;
            onProgressChanged?.Invoke();
        }

        /// <summary>
        /// The active state is already gone when the event is raised, so its listeners must not
        /// read the current level.
        /// </summary>
        void IClient.IReceiver.NoMoreLevels(ServerContext.NoMoreLevelsState noMoreLevelsStateStateContext)
        {
            progress.state = noMoreLevelsStateStateContext;
            onNoMoreLevels?.Invoke();
        }
    }
}

namespace Client.Player.Pve.BonusLevelMatchLobby
{
    using global::Common.GameplayProtocols.Player.Pve.BonusLevelMatchLobby;

    public interface IController
    {
        IAsyncOperation RequestMatch(MatchRequest matchRequest);
    }

    public sealed class PlayerComponent(PlayerContext context) : IController
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public IAsyncOperation RequestMatch(MatchRequest matchRequest) => _server.RequestMatch(matchRequest);
    }
}

namespace Client.Player.Pve.BonusLevelMatch
{
    using global::Common.GameplayProtocols.Player.Pve.BonusLevelMatch;

    public interface IModel
    {
        bool running { get; }
        MatchServerContext? matchServerContext { get; }
    }

    public interface IController
    {
        IAsyncOperation WriteMatchResult(bool won);
    }

    public interface IEvents
    {
        event Action<MatchServerContext>? onMatchStarted;

        /// <summary>With whether it was won.</summary>
        event Action<bool>? onMatchFinished;
    }

    public sealed class PlayerComponent(PlayerContext context) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public event Action<MatchServerContext>? onMatchStarted;
        public event Action<bool>? onMatchFinished;

        /// <summary>
        /// Derived from the context, so the two can't disagree: false in a new component, true
        /// after StartMatch, false again after FinishMatch.
        /// </summary>
        public bool running => matchServerContext != null;
        public MatchServerContext? matchServerContext { get; private set; }

        /// <summary>
        /// Reports the result but doesn't end the match here; running stays true until the server
        /// pushes FinishMatch.
        /// </summary>
        public IAsyncOperation WriteMatchResult(bool won) => _server.WriteMatchResult(won);

        void IClient.IReceiver.StartMatch(MatchServerContext matchServerContext)
        {
            this.matchServerContext = matchServerContext;
            onMatchStarted?.Invoke(matchServerContext);
        }

        void IClient.IReceiver.FinishMatch(bool won)
        {
            // Cleared before the event, so a listener of onMatchFinished finds no context. One
            // that needs it has to keep it from onMatchStarted.
            matchServerContext = null;
            onMatchFinished?.Invoke(won);
        }
    }
}
