/*
 * Keeps the two currency balances and reports their changes. A shared base class applies a change,
 * sends it to both analytics services and tells the listeners; the two subclasses only say where
 * the amount is stored and under which names it is reported.
 */
using Attributed = Client.Services.TrackWell.Schema;
using Reported = Client.Services.Pushmetry.Analytics.Schema;

namespace Client.Player.Currency
{
    public interface IModel
    {
        long amount { get; }
    }

    public interface IEvents
    {
        /// <summary>With the change, which may be 0.</summary>
        event Action<long>? onAmountChanged;
    }

    /// <summary>Chips and gems alike: only the server changes a balance.</summary>
    public abstract class Balance<TClient>(PlayerContext context, Milestones milestones, string name, string currencyName)
        : ServerRpcHandler<TClient>(context), IModel, IEvents
    {
        public event Action<long>? onAmountChanged;

        /// <summary>
        /// Left to the subclasses because each has a ServerContext type of its own, with no common
        /// base to read the amount from here.
        /// </summary>
        public abstract long amount { get; protected set; }

        /// <summary>
        /// Public because the subclasses declare IClient.IReceiver and leave its method to this
        /// inherited one.
        /// </summary>
        public void Change(long delta)
        {
            // This throws if the balance would fall below zero, and then nothing is stored,
            // reported or raised. With 100 and a delta of -30 the amount becomes 70, reported as
            // 30 spent in one schema and -30 in the other.
            amount = Amounts.Change(name, amount, delta);
            // attribution takes what was spent with its sign
            if (delta > 0)
                milestones.Send(Reported.CreateEarnVirtualCurrencyEvent(currencyName, delta), Attributed.CreateEarnVirtualCurrencyEvent(currencyName, delta));
            else
                milestones.Send(Reported.CreateSpendVirtualCurrencyEvent(currencyName, -delta), Attributed.CreateSpendVirtualCurrencyEvent(currencyName, delta));
            // Raised last, so the amount a listener reads already includes the delta.
            onAmountChanged?.Invoke(delta);
        }
    }
}

namespace Client.Player.SoftCurrency
{
    using global::Common.GameplayProtocols.Player.SoftCurrency;

    public sealed class PlayerComponent(PlayerContext context, ServerContext state, Milestones milestones)
        : Currency.Balance<IClient>(context, milestones, "SoftCurrency", "soft"), IClient.IReceiver
    {
        public override long amount { get => state.amount; protected set => state.amount = value; }
    }
}

namespace Client.Player.HardCurrency
{
    using global::Common.GameplayProtocols.Player.HardCurrency;

    public sealed class PlayerComponent(PlayerContext context, ServerContext state, Milestones milestones)
        : Currency.Balance<IClient>(context, milestones, "HardCurrency", "hard"), IClient.IReceiver
    {
        public override long amount { get => state.amount; protected set => state.amount = value; }
    }
}
