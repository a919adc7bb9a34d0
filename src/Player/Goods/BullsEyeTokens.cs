/*
 * Keeps the player's free and paid bull's-eye token amounts. The shared base class holds the event
 * and the change step, while each component supplies tokensAmount from its own ServerContext and
 * passes its receiver call on to Change. The two components sit in separate namespaces, and each
 * implements the IClient of its own protocol.
 */
namespace Client.Player.BullsEyeTokens
{
    public interface IModel
    {
        int tokensAmount { get; }
    }

    public interface IEvents
    {
        event Action? onTokensAmountChanged;
    }

    /// <summary>Free and paid attempts at the bull's-eye table alike.</summary>
    public abstract class Tokens<TClient>(PlayerContext context, string name) : ServerRpcHandler<TClient>(context), IModel, IEvents
    {
        public event Action? onTokensAmountChanged;

        /// <summary>
        /// Backed by the server state in each component, so the base class keeps no second copy of
        /// the amount.
        /// </summary>
        public abstract int tokensAmount { get; protected set; }

        protected void Change(int delta)
        {
            // The delta is relative to the current amount. The result is stored before the event,
            // so handlers read the new amount.
            tokensAmount = Amounts.Change(name, tokensAmount, delta);
            onTokensAmountChanged?.Invoke();
        }
    }
}

namespace Client.Player.BullsEyeFreeTokens
{
    using global::Common.GameplayProtocols.Player.BullsEyeFreeTokens;

    public sealed class PlayerComponent(PlayerContext context, ServerContext state)
        : BullsEyeTokens.Tokens<IClient>(context, "BullsEyeFreeTokens"), IClient.IReceiver
    {
        public override int tokensAmount { get => state.tokensAmount; protected set => state.tokensAmount = value; }

        void IClient.IReceiver.ChangeFreeTokensAmount(int delta) => Change(delta);
    }
}

namespace Client.Player.BullsEyePaidTokens
{
    using global::Common.GameplayProtocols.Player.BullsEyePaidTokens;

    public sealed class PlayerComponent(PlayerContext context, ServerContext state)
        : BullsEyeTokens.Tokens<IClient>(context, "BullsEyePaidTokens"), IClient.IReceiver
    {
        public override int tokensAmount { get => state.tokensAmount; protected set => state.tokensAmount = value; }

        void IClient.IReceiver.ChangePaidTokensAmount(int delta) => Change(delta);
    }
}
