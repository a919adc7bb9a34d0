/*
 * Models a starter pack offer as a set of state types. An offer that awaits its first view holds a
 * duration, SetWatched reports that view, and an active offer holds an expiration time instead.
 * ApplyGoods returns the applied goods, and DisableOffer carries the state that replaces the
 * offer.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.StarterPack;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetFirstWatchOffer(RpcBatch batch, ServerContext.FirstWatchOffer offerContext);
        void SetActiveOffer(RpcBatch batch, ServerContext.ActiveOffer offerContext);
        /// <summary>
        /// Takes the base type, so the replacement can be an expired or an inactive offer.
        /// </summary>
        void DisableOffer(RpcBatch batch, ServerContext.BaseOffer newContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetFirstWatchOffer(ServerContext.FirstWatchOffer offerContext);
        void SetActiveOffer(ServerContext.ActiveOffer offerContext);
        void DisableOffer(ServerContext.BaseOffer newContext);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> ApplyGoods(string? clientActionId);
        IAsyncOperation SetWatched();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyGoods(RpcResult<IAppliedGood[]> result, string? clientActionId);
        IEnumerator SetWatched();
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Null means no offer at all, unlike an InactiveOffer, which still has a show key.
    /// </summary>
    public BaseOffer? offer;

    public abstract class BaseOffer
    {
        /// <summary>By which the list of offers to show names this one.</summary>
        public required string showKey;
    }

    /// <summary>
    /// Adds the purchase key, which an expired offer thus keeps and an inactive one lacks.
    /// </summary>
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
        /// <summary>
        /// An absolute moment, whereas the duration of a FirstWatchOffer is only a length.
        /// </summary>
        public DateTime expirationUtc;
        public required IClientGood[] rewards;
    }

    public sealed class ExpiredOffer : ConsumableOffer;

    public sealed class InactiveOffer : BaseOffer;
}
