/*
 * Defines the calls that client and server exchange about one offer, and the states that offer can
 * be in. Calls to the client each carry a whole BaseOffer subtype instead of single changed
 * fields, so the type of the object tells the receiver which state applies. Calls to the server
 * ask for the goods of a purchase or report that the offer was shown. Each sender method has a
 * receiver method of the same name and payload, and the two must be changed together.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.BankruptcyOffer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void ActivateOffer(RpcBatch batch, ServerContext.ActiveOffer offerContext);
        void DeactivateOffer(RpcBatch batch, ServerContext.InactiveOffer newContext);
        void SetNeedShow(RpcBatch batch, ServerContext.FirstWatchOffer firstWatchOffer);
        /// <summary>
        /// Takes the base type, so any state may arrive here and the receiver has to test for the
        /// concrete class.
        /// </summary>
        void DiscardNeedShow(RpcBatch batch, ServerContext.BaseOffer newContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ActivateOffer(ServerContext.ActiveOffer offerContext);
        void DeactivateOffer(ServerContext.InactiveOffer newContext);
        void SetNeedShow(ServerContext.FirstWatchOffer firstWatchOffer);
        void DiscardNeedShow(ServerContext.BaseOffer newContext);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> ApplyGoods(string iapKey, string? clientActionId);
        IAsyncOperation SetShown();
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// An iterator method cannot return a value or take out parameters, so the applied goods
        /// leave through result.
        /// </summary>
        IEnumerator ApplyGoods(RpcResult<IAppliedGood[]> result, string iapKey, string? clientActionId);
        IEnumerator SetShown();
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Null stands for no offer at all, which differs from a LockedOffer that still has a show key.
    /// </summary>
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
        /// <summary>
        /// One key beside the inherited iapKeys: this is the product of the current offer, while
        /// the array lists what is granted as it.
        /// </summary>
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
        /// <summary>
        /// A fixed instant, unlike FirstWatchOffer.duration, which is only a length. Compare it
        /// with UTC time, since DateTime comparison ignores Kind.
        /// </summary>
        public DateTime expirationUtc;
    }
}
