/*
 * Carries the state of one hard currency offer between server and client. The server pushes
 * changes through IClient, and the client uses IServer to apply the goods of a purchase or to say
 * that the offer was watched. ServerContext holds the current offer, and its class tells the
 * state, so code that reads it must branch on the type.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.HardOffer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Takes a batch and returns nothing, so there is no answer to wait for.
        /// </summary>
        void SetFirstWatchOffer(RpcBatch batch, ServerContext.FirstWatchOffer offerContext);
        void ActivateOffer(RpcBatch batch, ServerContext.ActiveOffer offerContext);
        void DeactivateOffer(RpcBatch batch, ServerContext.InactiveOffer newContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetFirstWatchOffer(ServerContext.FirstWatchOffer offerContext);
        void ActivateOffer(ServerContext.ActiveOffer offerContext);
        void DeactivateOffer(ServerContext.InactiveOffer newContext);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<HardCurrencyAppliedGood> ApplyGoods(string iapKey, string? clientActionId);
        IAsyncOperation SetWatched();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyGoods(RpcResult<HardCurrencyAppliedGood> result, string iapKey, string? clientActionId);
        IEnumerator SetWatched();
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Null when the player has no offer at all, which differs from a locked or inactive one.
    /// </summary>
    public BaseOffer? offer;

    public abstract class BaseOffer
    {
        /// <summary>By which the list of offers to show names this one.</summary>
        public required string showKey;
    }

    public abstract class ConsumableOffer : BaseOffer
    {
        /// <summary>Purchases that are granted as this offer, even when it no longer runs.</summary>
        public required string[] iapKeys;
    }

    /// <summary>
    /// Carries no purchase keys, so no purchase can be matched to it.
    /// </summary>
    public sealed class LockedOffer : BaseOffer;

    public abstract class AvailableOffer : ConsumableOffer
    {
        public int tier;
        /// <summary>
        /// The one purchase that buys this offer, while the inherited iapKeys lists those that
        /// count towards it.
        /// </summary>
        public required string iapKey;
        public required HardCurrencyClientGood reward;
    }

    public sealed class ActiveOffer : AvailableOffer
    {
        /// <summary>
        /// An absolute end, whereas FirstWatchOffer has only a length because its clock hasn't
        /// started yet.
        /// </summary>
        public DateTime expirationUtc;
    }

    public sealed class FirstWatchOffer : AvailableOffer
    {
        /// <summary>Begins when the player first sees the offer.</summary>
        public TimeSpan duration;
    }

    /// <summary>
    /// Keeps the inherited iapKeys, so that a late purchase can still be matched after the tier and
    /// reward are gone.
    /// </summary>
    public sealed class InactiveOffer : ConsumableOffer;
}
