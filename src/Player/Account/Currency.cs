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
    public abstract class Balance<TClient>(PlayerContext context, string name) : ServerRpcHandler<TClient>(context), IModel, IEvents
    {
        public event Action<long>? onAmountChanged;

        public abstract long amount { get; protected set; }

        public void Change(long delta)
        {
            amount = Amounts.Change(name, amount, delta);
            onAmountChanged?.Invoke(delta);
        }
    }
}

namespace Client.Player.SoftCurrency
{
    using global::Common.GameplayProtocols.Player.SoftCurrency;

    public sealed class PlayerComponent(PlayerContext context, ServerContext state)
        : Currency.Balance<IClient>(context, "SoftCurrency"), IClient.IReceiver
    {
        public override long amount { get => state.amount; protected set => state.amount = value; }
    }
}

namespace Client.Player.HardCurrency
{
    using global::Common.GameplayProtocols.Player.HardCurrency;

    public sealed class PlayerComponent(PlayerContext context, ServerContext state)
        : Currency.Balance<IClient>(context, "HardCurrency"), IClient.IReceiver
    {
        public override long amount { get => state.amount; protected set => state.amount = value; }
    }
}
