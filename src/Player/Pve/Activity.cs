/*
 * Holds three small modules of the PvE mode: whether it is open, whether the first visit was
 * watched, and which type of match is current. Each keeps its state in the server's context it was
 * built with. A push from the server writes that state and then raises the event; only the monitor
 * also sends a request.
 */
namespace Client.Player.Pve.Activity
{
    using global::Common.GameplayProtocols.Player.Pve.Activity;

    /// <summary>A mode that is neither killed nor active is locked.</summary>
    public interface IModel
    {
        bool killed { get; }
        bool active { get; }

        /// <summary>In club points.</summary>
        int unlockRating { get; }
    }

    public interface IEvents
    {
        event Action? onActivated;
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext activity) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
    {
        public event Action? onActivated;

        /// <summary>
        /// This and the next property test the same state, so at most one of them is true.
        /// </summary>
        public bool killed => activity.state == ServerContext.State.Killed;
        public bool active => activity.state == ServerContext.State.Active;
        public int unlockRating => activity.unlockRating;

        /// <summary>
        /// Overwrites whatever state was there, so that listeners find active true and killed
        /// false.
        /// </summary>
        void IClient.IReceiver.Activate()
        {
            activity.state = ServerContext.State.Active;
            onActivated?.Invoke();
        }
    }
}

namespace Client.Player.Pve.ActivityMonitor
{
    using global::Common.GameplayProtocols.Player.Pve.ActivityMonitor;

    public interface IModel
    {
        bool firstVisitWatched { get; }
    }

    public interface IController
    {
        IAsyncOperation MarkFirstVisitAsWatched();
    }

    public interface IEvents
    {
        event Action? onFirstVisitWatched;
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state)
        : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public event Action? onFirstVisitWatched;

        public bool firstVisitWatched => state.firstVisitWatched;

        /// <summary>
        /// Only sends the request; the flag waits for the server's push. The receiver's method has
        /// the same name and parameters but another return type, so it has to be implemented
        /// explicitly.
        /// </summary>
        public IAsyncOperation MarkFirstVisitAsWatched() => _server.MarkFirstVisitAsWatched();

        void IClient.IReceiver.MarkFirstVisitAsWatched()
        {
            state.firstVisitWatched = true;
            onFirstVisitWatched?.Invoke();
        }
    }
}

namespace Client.Player.Pve.CurrentMatchSelection
{
    using global::Common.GameplayProtocols.Player.Pve.CurrentMatchSelection;

    public interface IModel
    {
        ServerContext.MatchType currentMatchType { get; }
    }

    public interface IEvents
    {
        event Action? onTypeChanged;
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
    {
        public event Action? onTypeChanged;

        public ServerContext.MatchType currentMatchType => state.currentMatchType;

        /// <summary>
        /// The event carries no value, so the type is stored first for listeners to read from
        /// currentMatchType. A push of the type already set raises the event too.
        /// </summary>
        void IClient.IReceiver.ChangeMatchType(ServerContext.MatchType newMatchType)
        {
            state.currentMatchType = newMatchType;
            onTypeChanged?.Invoke();
        }
    }
}
