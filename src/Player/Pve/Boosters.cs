/*
 * Gives three boosters, extra hits, ball removal and extra accuracy, a common form. Each has
 * protocol types of its own, so there is one activity class per booster, while a single buyer
 * class reduces each protocol to an offer and a function. Booster.Of bundles the modules of one
 * booster behind shared interfaces, so that its user needn't know which booster it is.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using Wire = Common.GameplayProtocols.Player.Pve.Boosters;

namespace Client.Player.Pve.Boosters
{
    /// <summary>The four modules of a booster that is chosen before a level.</summary>
    public sealed record Booster(
        Activity.IModel activityModel,
        FreePeriod.IModel freePeriodModel,
        FreePeriod.IEvents freePeriodEvents,
        Tickets.IModel ticketsModel,
        Tickets.IEvents ticketsEvents,
        TicketsBuyer.IModel ticketsBuyerModel,
        TicketsBuyer.IController ticketsBuyerController)
    {
        /// <summary>
        /// The type arguments are inferred and don't show in the result. The free period, the
        /// tickets and the buyer are passed twice, as each fills two roles: tickets becomes both
        /// ticketsModel and ticketsEvents. The caller must pass modules of the same booster, since
        /// the activity's interface doesn't tell which one it belongs to.
        /// </summary>
        internal static Booster Of<TFreePeriod, TTickets>(
            Activity.IModel activity, FreePeriod.PlayerComponent<TFreePeriod> freePeriod,
            Tickets.PlayerComponent<TTickets> tickets, TicketsBuyer.PlayerComponent buyer) =>
            new(activity, freePeriod, freePeriod, tickets, tickets, buyer, buyer);
    }
}

namespace Client.Player.Pve.Boosters.Activity
{
    public interface IModel
    {
        bool isLocked { get; }
    }

    public sealed class ExtraHits(PlayerContext context, Wire.ExtraHits.Activity.ServerContext state)
        : ServerRpcHandler<Wire.ExtraHits.Activity.IClient>(context), Wire.ExtraHits.Activity.IClient.IReceiver, IModel
    {
        public bool isLocked => state.isLocked;

        /// <summary>
        /// Called for the server's push and public to meet the receiver interface; IModel leaves it
        /// out. No event follows, so isLocked has to be read when it is needed.
        /// </summary>
        public void Activate() => state.isLocked = false;
    }

    public sealed class BallRemoval(PlayerContext context, Wire.BallRemoval.Activity.ServerContext state)
        : ServerRpcHandler<Wire.BallRemoval.Activity.IClient>(context), Wire.BallRemoval.Activity.IClient.IReceiver, IModel
    {
        public bool isLocked => state.isLocked;

        public void Activate() => state.isLocked = false;
    }

    public sealed class ExtraAccuracy(PlayerContext context, Wire.ExtraAccuracy.Activity.ServerContext state)
        : ServerRpcHandler<Wire.ExtraAccuracy.Activity.IClient>(context), Wire.ExtraAccuracy.Activity.IClient.IReceiver, IModel
    {
        public bool isLocked => state.isLocked;

        public void Activate() => state.isLocked = false;
    }
}

namespace Client.Player.Pve.Boosters.TicketsBuyer
{
    public sealed record Offer(HardCurrencyClientPrice price, IClientGood good);

    public interface IModel
    {
        Offer emptyTicketsOffer { get; }
    }

    public interface IController
    {
        IAsyncOperation<IAppliedGood> BuyEmptyTicketsOffer();
    }

    /// <summary>
    /// Takes a function instead of a sender, because each booster's sender is a type of its own.
    /// The constructors below turn one protocol each into these two arguments, so a further booster
    /// needs only another constructor.
    /// </summary>
    public sealed class PlayerComponent(Offer offer, Func<IAsyncOperation<IAppliedGood>> buy) : IModel, IController
    {
        /// <summary>
        /// BuyEmptyTicketsOffer is handed over as a delegate, not called: the sender is fetched
        /// now, but a request goes out only when someone buys. The price and the good are taken
        /// once, so an offer put into the context later wouldn't show.
        /// </summary>
        public PlayerComponent(PlayerContext context, Wire.ExtraHits.TicketsBuyer.ServerContext state)
            : this(
                new Offer(state.emptyTicketsOffer.price, state.emptyTicketsOffer.good),
                context.GetSender<Wire.ExtraHits.TicketsBuyer.IServer.ISender>().BuyEmptyTicketsOffer)
        {
        }

        public PlayerComponent(PlayerContext context, Wire.BallRemoval.TicketsBuyer.ServerContext state)
            : this(
                new Offer(state.emptyTicketsOffer.price, state.emptyTicketsOffer.good),
                context.GetSender<Wire.BallRemoval.TicketsBuyer.IServer.ISender>().BuyEmptyTicketsOffer)
        {
        }

        public PlayerComponent(PlayerContext context, Wire.ExtraAccuracy.TicketsBuyer.ServerContext state)
            : this(
                new Offer(state.emptyTicketsOffer.price, state.emptyTicketsOffer.good),
                context.GetSender<Wire.ExtraAccuracy.TicketsBuyer.IServer.ISender>().BuyEmptyTicketsOffer)
        {
        }

        public Offer emptyTicketsOffer => offer;

        /// <summary>
        /// Each call runs the delegate again and so sends another request.
        /// </summary>
        public IAsyncOperation<IAppliedGood> BuyEmptyTicketsOffer() => buy();
    }
}
