using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.StarterPack;

public sealed class ServerContext
{
    public BaseOffer? offer;

    public abstract class BaseOffer
    {
        /// <summary>By which the list of offers to show names this one.</summary>
        public required string showKey;
    }

    public abstract class ConsumableOffer : BaseOffer
    {
        public required string iapKey;
    }

    public sealed class FirstWatchOffer : ConsumableOffer
    {
        /// <summary>Begins when the player first sees the offer.</summary>
        public TimeSpan duration;

        public required IClientGood[] rewards;
    }

    public sealed class ActiveOffer : ConsumableOffer
    {
        public DateTime expirationUtc;
        public required IClientGood[] rewards;
    }

    public sealed class ExpiredOffer : ConsumableOffer;

    public sealed class InactiveOffer : BaseOffer;
}
