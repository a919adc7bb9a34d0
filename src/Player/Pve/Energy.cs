/*
 * Handles the energy of the PvE mode in four modules: the tickets with their maximum, the
 * automatic recharge, the match entered by a free ad, and the purchase of a full recharge. They
 * don't call one another, and their state lives in the server's contexts. Requests only go to the
 * server; the recharge and the ad entry change when a push replaces their state.
 */
namespace Client.Player.Pve.Energy.Tickets
{
    using global::Common.GameplayProtocols.Player.Pve.Energy.Tickets;

    public interface IModel : Pve.Tickets.IModel
    {
        int maxAmount { get; }
        bool amountFull { get; }
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state) : Pve.Tickets.PlayerComponent<IClient>(context), IClient.IReceiver, IModel
    {
        /// <summary>
        /// Lets the shared tickets base work on the amount without knowing this context's type. The
        /// context stays the only store, and the protected setter keeps other code from writing it.
        /// </summary>
        public override int amount { get => state.amount; protected set => state.amount = value; }
        public int maxAmount => state.maxAmount;
        /// <summary>
        /// An amount above the maximum counts as full too: with a maximum of 5, both 5 and 6 are
        /// full and 4 is not.
        /// </summary>
        public bool amountFull => amount >= maxAmount;
    }
}

namespace Client.Player.Pve.Energy.TicketsAutoRecharge
{
    using global::Common.GameplayProtocols.Player.Pve.Energy.TicketsAutoRecharge;

    public interface IModel
    {
        bool active { get; }
        bool timerActive { get; }

        /// <summary>When the next ticket comes; none while no cycle runs.</summary>
        DateTime? endUtc { get; }
    }

    public interface IEvents
    {
        event Action? onBecameAvailable;
        event Action? onStartRechargeCycle;
        event Action? onStopRecharge;
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext recharge) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
    {
        public event Action? onBecameAvailable;
        public event Action? onStartRechargeCycle;
        public event Action? onStopRecharge;

        /// <summary>
        /// True while idle as well as while recharging; timerActive is true only for the latter.
        /// </summary>
        public bool active => recharge.state is not ServerContext.UnavailableState;
        public bool timerActive => endUtc != null;
        /// <summary>
        /// In a state other than recharging the cast gives null and so does the property, which is
        /// what timerActive relies on.
        /// </summary>
        public DateTime? endUtc => (recharge.state as ServerContext.RechargingState)?.endUtc;

        public void BecomeAvailable(ServerContext.IdleState state) => Change(state, onBecameAvailable);

        /// <summary>
        /// Joins both events into one delegate, so the state is written once and the listeners of
        /// onBecameAvailable run before those of onStartRechargeCycle. An event without listeners
        /// is null and adds nothing; if both are, Change raises nothing.
        /// </summary>
        public void BecomeAvailableAndStartRecharge(ServerContext.RechargingState state) => Change(state, onBecameAvailable + onStartRechargeCycle);

        public void StartRechargeCycle(ServerContext.RechargingState state) => Change(state, onStartRechargeCycle);

        public void StopRecharge(ServerContext.IdleState state) => Change(state, onStopRecharge);

        /// <summary>
        /// The state is written first, so that listeners read the new one. The delegate was read
        /// before the call, so a handler added while it runs isn't called for this change.
        /// </summary>
        private void Change(ServerContext.IState state, Action? onChanged)
        {
            recharge.state = state;
            onChanged?.Invoke();
        }
    }
}

namespace Client.Player.Pve.Energy.MatchFreeAdEntry
{
    using global::Common.GameplayProtocols.Player.Pve.Energy.MatchFreeAdEntry;

    public interface IModel
    {
        string placementId { get; }
        bool isReady { get; }
    }

    public interface IController
    {
        IAsyncOperation EnterFreeAdMatch();
        IAsyncOperation ConsumeExcessiveToken();
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext entry) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public string placementId => entry.placementId;
        /// <summary>
        /// Every state but the unready one counts as ready, which would hold for a newly added
        /// state too.
        /// </summary>
        public bool isReady => entry.state is not ServerContext.UnreadyState;

        public IAsyncOperation EnterFreeAdMatch() => _server.EnterMatch();

        public IAsyncOperation ConsumeExcessiveToken() => _server.ConsumeExcessiveToken();

        /// <summary>
        /// Raises no event, so isReady has to be read when it is needed.
        /// </summary>
        void IClient.IReceiver.UpdateState(ServerContext.IState state) => entry.state = state;
    }
}

namespace Client.Player.Pve.Energy.TicketsFullRechargeBuyer
{
    using global::Common.GameplayProtocols.Player.Pve.Energy.TicketsFullRechargeBuyer;

    public interface IModel
    {
        ServerContext.Offer fullRechargeOffer { get; }
    }

    public interface IController
    {
        IAsyncOperation Buy();
    }

    /// <summary>
    /// Receives no pushes, so it isn't a ServerRpcHandler. Buy changes no tickets here; it only
    /// returns the server's operation.
    /// </summary>
    public sealed class PlayerComponent(PlayerContext context, ServerContext state) : IModel, IController
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public ServerContext.Offer fullRechargeOffer => state.fullRechargeOffer;

        public IAsyncOperation Buy() => _server.Buy();
    }
}
