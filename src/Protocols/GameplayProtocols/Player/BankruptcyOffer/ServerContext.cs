using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.BankruptcyOffer;

public sealed class ServerContext
{
    public BaseOffer? offer;

    public abstract class BaseOffer
    {
        /// <summary>By which the list of offers to show names this one.</summary>
        public required string showKey;
    }

    public sealed class LockedOffer : BaseOffer;

    public abstract class ConsumableOffer : BaseOffer
    {
        /// <summary>Purchases that are granted as this offer, even when it no longer runs.</summary>
        public required string[] iapKeys;
    }

    public sealed class InactiveOffer : ConsumableOffer;

    public abstract class AvailableOffer : ConsumableOffer
    {
        public required string iapKey;
        public required IClientGood[] rewards;
        public int payabilityTier;
        public int clubIndex;
    }

    public sealed class FirstWatchOffer : AvailableOffer
    {
        /// <summary>Begins when the player first sees the offer.</summary>
        public TimeSpan duration;
    }

    public sealed class ActiveOffer : AvailableOffer
    {
        public DateTime expirationUtc;
    }
}
